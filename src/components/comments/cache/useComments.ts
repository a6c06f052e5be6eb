import {keepPreviousData, useInfiniteQuery, useQueryClient} from '@tanstack/react-query';
import {useEffect, useMemo, useState} from 'react';
import {getPostContent, useAnalytics} from '@/analytics';
import {logPostEvent} from '@/analytics/events';
import {type CommentOrder, type NewComment, type PostRecord, sendComment} from '@/api/posts';
import {useSend} from '@/api/useSend';
import {FIREBASE_LOG_EVENT} from '@/config/constants';
import {newestIdIn, type SentComment} from '../edits';
import {holdWhile, tellRefused} from '../tellRefused';
import {confirmSentComment, endSending, showSentComment, takeBackComment} from './changes';
import {cachedComments, joinPages, threadQuery} from './thread';

/** In the background the newest comments are loaded again after ten minutes. */
const NEWEST_STALE_TIME = 600_000;

const traitsOf = (post: PostRecord) => ({
  post_id: String(post.id),
  ads_id: String(post.ads?.id),
  ads_type: String(post.ads?.type),
  ...getPostContent(post),
});

/** The comment thread of a post. The priority comment, if there is one, comes first. */
export function useComments(
  post: PostRecord | undefined,
  priorityCommentId?: number | null,
  eventName: string = FIREBASE_LOG_EVENT.postEngage,
  analyticsEventTraits?: Record<string, unknown>,
  isValidLocationToAnswerStudentQuestion?: boolean,
) {
  const client = useQueryClient();
  const analytics = useAnalytics();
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

  const send = useSend({
    mutationFn({comment, parentCommentId}: SentComment) {
      const seen = {...comment, newestId: newestIdIn(cachedComments(client, postId).flat())};
      return holdWhile(
        sendComment(seen, postId, parentCommentId, isValidLocationToAnswerStudentQuestion),
        comment,
      );
    },
    onMutate: sent => showSentComment(client, postId, sent),
    onSuccess(stored, sent) {
      endSending(sent);
      if (!post) return;
      const isReply = !!sent.parentCommentId;
      analytics.post?.(eventName, {
        ...analyticsEventTraits,
        action: isReply ? 'Reply comment' : 'Comment',
        ...traitsOf(post),
      });
      if (!stored) return;
      confirmSentComment(client, postId, sent, stored);
      const {commentReply, postComment} = FIREBASE_LOG_EVENT;
      logPostEvent(isReply ? commentReply : postComment, post);
    },
    onError(error, sent) {
      endSending(sent);
      takeBackComment(client, postId, sent);
      tellRefused(sent.comment, error);
    },
  });

  return {
    comments: useMemo(() => data && joinPages(data), [data]),
    /** It counts all comments of the post, replies included. */
    numberComments: post?.numberComment ?? 0,
    isLoading: isPending && postId > 0,
    isFetching,
    hasFailed: isError && !isFetching,
    isFetchingNextPage,
    hasNextPage,
    fetchNextPage: query.fetchNextPage,
    refetch: query.refetch,
    filter,
    setFilter,
    /** Shows the comment at once; a reply names its top-level comment. */
    sendNewComment: (comment: NewComment, parentCommentId?: number | null) =>
      send({comment, fakeId: Date.now(), parentCommentId}),
  };
}
