import {type InfiniteData, useQueryClient} from '@tanstack/react-query';
import {useCallback, useState} from 'react';
import {changePost, isVideoList, type PostRecord} from '@/api/posts';

/** Others may have written and deleted since the post was read. */
const sum = (count: number, change: number) => Math.max(count + change, 0);

/** How many comments a post has. The videos and cards that a sheet lies over count with it. */
export function useCommentCount(post: Partial<PostRecord> = {}) {
  const {id, numberComment} = post;
  const client = useQueryClient();
  const [count, setCount] = useState(numberComment ?? 0);
  const addToCount = useCallback(
    (change: number) => {
      setCount(shown => sum(shown, change));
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
  return [count, addToCount] as const;
}
