import {type InfiniteData, useQueryClient} from '@tanstack/react-query';
import {useCallback, useState} from 'react';
import {changePost, isVideoList, type PostRecord} from '@/api/posts';

/** Others may have written and deleted since the post was read. */
const sum = (count: number, change: number) => Math.max(count + change, 0);

/** The heading over the comments of a post, and the way to count one more or less. */
export function useCommentCount(post: Partial<PostRecord> = {}) {
  const {id, numberComment} = post;
  const client = useQueryClient();
  // A link brings a post without its count.
  const [count, setCount] = useState(numberComment ?? undefined);
  const addToCount = useCallback(
    (change: number) => {
      setCount(shown => (shown !== undefined ? sum(shown, change) : shown));
      const recount = (one: PostRecord) =>
        one.id === id ? {...one, numberComment: sum(one.numberComment ?? 0, change)} : one;
      // A link brings nothing but the id, which is no post to show.
      if (post.user) changePost(client, post as PostRecord, recount);
      client.setQueriesData<InfiniteData<PostRecord[]>>(
        {predicate: isVideoList},
        held => held && {...held, pages: held.pages.map(page => page.map(recount))},
      );
    },
    [client, id, post],
  );
  return [count === undefined ? 'Bình luận' : `Bình luận (${count})`, addToCount] as const;
}
