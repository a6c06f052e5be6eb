import {keepPreviousData, useInfiniteQuery, useQueryClient} from '@tanstack/react-query';
import {useEffect, useMemo, useState} from 'react';
import type {CommentOrder, PostRecord} from '@/api/posts';
import {joinPages, threadQuery} from './thread';

/** In the background the newest comments are loaded again after ten minutes. */
const NEWEST_STALE_TIME = 600_000;

/** The comment thread of a post. The priority comment, if there is one, comes first. */
export function useComments(post: PostRecord | undefined, priorityCommentId?: number | null) {
  const client = useQueryClient();
  const [filter, setFilter] = useState<CommentOrder>('highlight');
  const postId = Number(post?.id) || 0;

  const {data, isPending, isFetching, isError, isFetchingNextPage, hasNextPage, ...query} =
    useInfiniteQuery({
      ...threadQuery(postId, filter, priorityCommentId),
      enabled: postId > 0,
      refetchOnMount: 'always',
      // Only the order may change under a list that stays on view.
      placeholderData: (previous, query) =>
        query?.queryKey[1] === postId ? keepPreviousData(previous) : undefined,
    });

  // biome-ignore lint/correctness/useExhaustiveDependencies: looks again whenever the list changes
  useEffect(() => {
    if (!postId) return;
    const newest = threadQuery(postId, 'newest', priorityCommentId);
    client.prefetchInfiniteQuery({...newest, staleTime: NEWEST_STALE_TIME});
  }, [client, postId, priorityCommentId, data]);

  return {
    comments: useMemo(() => data && joinPages(data), [data]),
    /** It counts all comments of the post, replies included. */
    numberComments: post?.numberComment ?? 0,
    isLoading: isPending && postId > 0,
    isFetching,
    hasFailed: isError && !isFetching,
    /** Nothing has come yet: the list holds at most what she has written. */
    isUnread: query.dataUpdatedAt === 0 && !query.isPlaceholderData,
    isFetchingNextPage,
    hasNextPage,
    fetchNextPage: query.fetchNextPage,
    refetch: query.refetch,
    filter,
    setFilter,
  };
}
