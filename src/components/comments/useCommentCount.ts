import {type InfiniteData, useQueryClient} from '@tanstack/react-query';
import {useCallback, useState} from 'react';
import {isVideoList, type PostRecord} from '@/api/posts';

/** Others may have written and deleted since the post was read. */
const sum = (count: number, change: number) => Math.max(count + change, 0);

/** How many comments a post has. The videos that a sheet lies over count with it. */
export function useCommentCount({id, numberComment = 0}: Partial<PostRecord> = {}) {
  const client = useQueryClient();
  const [count, setCount] = useState(numberComment);
  const addToCount = useCallback(
    (change: number) => {
      setCount(shown => sum(shown, change));
      const recount = (post: PostRecord) =>
        post.id === id ? {...post, numberComment: sum(post.numberComment ?? 0, change)} : post;
      client.setQueriesData<InfiniteData<PostRecord[]>>(
        {predicate: isVideoList},
        held => held && {...held, pages: held.pages.map(page => page.map(recount))},
      );
    },
    [client, id],
  );
  return [count, addToCount] as const;
}
