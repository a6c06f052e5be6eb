import {useQueryClient} from '@tanstack/react-query';
import {getPostContent, useAnalytics} from '@/analytics';
import {logPostEvent} from '@/analytics/events';
import {type NewComment, type PostRecord, sendComment} from '@/api/posts';
import {useSend} from '@/api/useSend';
import {FIREBASE_LOG_EVENT} from '@/config/constants';
import {newestIdIn, type SentComment} from '../edits';
import {holdWhile, tellRefused} from '../tellRefused';
import {confirmSentComment, endSending, showSentComment, takeBackComment} from './changes';
import {cachedComments, readAgain} from './thread';

const traitsOf = (post: PostRecord) => ({
  post_id: String(post.id),
  ads_id: String(post.ads?.id),
  ads_type: String(post.ads?.type),
  ...getPostContent(post),
});

/**
 * Sends a comment to the thread of a post, which need not be drawn yet, and shows it there at once. A
 * reply names its top-level comment.
 */
export function useSendComment(
  post: PostRecord,
  analyticsEventTraits?: Record<string, unknown>,
  isValidLocationToAnswerStudentQuestion?: boolean,
) {
  const client = useQueryClient();
  const analytics = useAnalytics();
  const postId = Number(post.id);
  const send = useSend({
    mutationFn({comment, parentCommentId}: SentComment) {
      // Until the thread has come, only the post tells which comments there were before.
      const before = [...(post.comments ?? []), ...cachedComments(client, postId).flat()];
      const seen = {...comment, newestId: newestIdIn(before)};
      return holdWhile(
        sendComment(seen, postId, parentCommentId, isValidLocationToAnswerStudentQuestion),
        comment,
      );
    },
    onMutate: sent => showSentComment(client, postId, sent),
    onSuccess(stored, sent) {
      endSending(sent);
      const isReply = !!sent.parentCommentId;
      analytics.post?.(FIREBASE_LOG_EVENT.postEngage, {
        ...analyticsEventTraits,
        action: isReply ? 'Reply comment' : 'Comment',
        ...traitsOf(post),
      });
      // It was taken, but only a fetch tells under which id.
      if (!stored) return readAgain(client, postId);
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

  return (comment: NewComment, parentCommentId?: number | null) =>
    send({comment, fakeId: Date.now(), parentCommentId});
}
