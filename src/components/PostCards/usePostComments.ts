import type {QueryClient} from '@tanstack/react-query';
import {useAnalytics} from '@/analytics';
import {
  type CommentRecord,
  changePost,
  type NewComment,
  type PostRecord,
  patchPost,
  postKeys,
  restartFetches,
  sendComment,
  usePostCard,
} from '@/api/posts';
import {useSend} from '@/api/useSend';
import {commentKeys} from '@/components/comments/cache/keys';
import {
  addUnsent,
  confirmSent,
  findComment,
  newestIdIn,
  removeComment,
  type SentComment,
} from '@/components/comments/edits';
import {holdWhile, tellRefused} from '@/components/comments/tellRefused';

/** A card shows a reply among the comments, so that its `parentCommentId` stays empty. */
type Sending = SentComment & {answeredId?: number};

const NONE: CommentRecord[] = [];

/** Puts the stored comment, if there is one, in place of the unsent one. A fetch may have done so. */
const settle = (client: QueryClient, postId: number, sent: SentComment, stored?: CommentRecord) =>
  patchPost(client, postId, post => {
    const held = post.comments ?? [];
    const settled = stored ? confirmSent(held, sent, stored) : removeComment(held, sent.fakeId);
    const isMissing = stored && !findComment(settled, stored.id);
    const comments = isMissing ? [stored, ...settled] : settled;
    return {comments, numberComment: (post.numberComment ?? 0) + comments.length - held.length};
  });

/** The comments that a card previews. One that is written here leads them at once. */
export function usePostComments(
  record: PostRecord,
  eventName: string,
  traits?: Record<string, unknown>,
  isValidLocation?: boolean,
) {
  const analytics = useAnalytics();
  const {post} = usePostCard(record);

  const send = useSend({
    mutationKey: ['post', post.id, 'sendComment'],
    mutationFn({comment, answeredId}: Sending) {
      const seen = {...comment, newestId: newestIdIn(post.comments ?? [])};
      return holdWhile(sendComment(seen, post.id, answeredId, isValidLocation), comment);
    },
    onMutate: (sent, {client}) =>
      changePost(client, record, ({comments, numberComment}) => ({
        comments: addUnsent(comments ?? [], sent),
        numberComment: (numberComment ?? 0) + 1,
      })),
    onSuccess: (stored, sent, _saved, {client}) => {
      if (stored) settle(client, post.id, sent, stored);
      // She may have opened the post before it was stored. What is being read of its comments may lack this
      // one, so they are read again afterwards.
      restartFetches(client, postKeys.detail(post.id));
      const thread = commentKeys.all(post.id);
      restartFetches(client, thread).then(() => client.invalidateQueries({queryKey: thread}));
      analytics.post?.(eventName, {...traits, action: 'Comment'});
    },
    onError: (error, sent, _saved, {client}) => {
      settle(client, post.id, sent);
      tellRefused(sent.comment, error);
    },
  });

  return {
    comments: post.comments ?? NONE,
    numberComments: post.numberComment ?? 0,
    sendNewComment: (comment: NewComment, answeredId?: number) =>
      send({fakeId: Date.now(), comment, answeredId}),
  };
}
