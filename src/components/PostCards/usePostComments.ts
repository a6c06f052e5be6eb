import type {QueryClient} from '@tanstack/react-query';
import {useAnalytics} from '@/analytics';
import {
  type CommentRecord,
  changePost,
  type NewComment,
  type PostRecord,
  patchPost,
  sendComment,
  usePostCard,
} from '@/api/posts';
import {useSend} from '@/api/useSend';
import {tellRefused} from '@/components/comments/tellRefused';
import {fakeANewComment} from '@/utils/helpers/optimistic';

type Sending = {id: number; comment: NewComment; parentId?: number};

const NONE: CommentRecord[] = [];

function placeholderOf({id, comment: {content, image}}: Sending): CommentRecord {
  const photo = image?.uri ? {image: image.uri, imageRatio: image.ratio} : undefined;
  return {...fakeANewComment(id, {content, ...photo}), replies: []};
}

/** Puts the stored comment, if there is one, in place of its placeholder. A fetch may have done so. */
const settle = (client: QueryClient, postId: number, fakeId: number, stored?: CommentRecord) =>
  patchPost(client, postId, post => {
    const held = post.comments ?? [];
    const others = held.filter(({id}) => id !== fakeId);
    const isNew = stored && !others.some(({id}) => id === stored.id);
    const comments = isNew ? [stored, ...others] : others;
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
    mutationFn: ({comment, parentId}: Sending) =>
      sendComment(comment, post.id, parentId, isValidLocation),
    onMutate: (sending, {client}) =>
      changePost(client, record, ({comments, numberComment}) => ({
        comments: [placeholderOf(sending), ...(comments ?? [])],
        numberComment: (numberComment ?? 0) + 1,
      })),
    onSuccess: (stored, {id}, _saved, {client}) => {
      if (stored) settle(client, post.id, id, stored);
      analytics.post?.(eventName, {...traits, action: 'Comment'});
    },
    onError: (error, {id, comment}, _saved, {client}) => {
      settle(client, post.id, id);
      tellRefused(comment, error);
    },
  });

  return {
    comments: post.comments ?? NONE,
    numberComments: post.numberComment ?? 0,
    sendNewComment: (comment: NewComment, parentId?: number) =>
      send({id: Date.now(), comment, parentId}),
  };
}
