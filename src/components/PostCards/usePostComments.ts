import {useAnalytics} from '@/analytics';
import {type CommentRecord, type NewComment, type PostRecord, sendComment} from '@/api/posts';
import {useSend} from '@/api/useSend';
import {createRecordStates, useRecordState} from '@/components/hooks/useRecordState';
import {fakeANewComment} from '@/utils/helpers/optimistic';

type Comments = {comments: readonly CommentRecord[]; numberComments: number};
type Sending = {id: number; comment: NewComment; parentId?: number};

const commentsOf = createRecordStates<PostRecord, Comments>(
  ['id', 'comments', 'numberComment'],
  ({comments, numberComment}) => ({
    comments: comments ?? [],
    numberComments: numberComment ?? 0,
  }),
);

/** The comments that a card previews. One that is written here leads them at once. */
export function usePostComments(
  post: PostRecord | null | undefined,
  eventName: string,
  traits?: Record<string, unknown>,
  isValidLocation?: boolean,
) {
  const analytics = useAnalytics();
  const [{comments, numberComments}, update] = useRecordState(commentsOf, post);

  const send = useSend({
    mutationKey: ['post', post?.id, 'sendComment'],
    retry: 3,
    mutationFn: ({comment, parentId}: Sending) =>
      sendComment(comment, post?.id ?? 0, parentId, isValidLocation),
    onSuccess: (stored, {id}) => {
      if (stored) {
        update(shown => ({
          ...shown,
          comments: shown.comments.map(comment => (comment.id === id ? stored : comment)),
        }));
      }
      analytics.post?.(eventName, {...traits, action: 'Comment'});
    },
    onError: (_error, {id}) =>
      update(shown => ({
        comments: shown.comments.filter(comment => comment.id !== id),
        numberComments: shown.numberComments - 1,
      })),
  });

  const sendNewComment = (comment: NewComment, parentId?: number) => {
    const id = Date.now();
    const {content, image} = comment;
    const photo = image?.uri ? {image: image.uri, imageRatio: image.ratio} : undefined;
    const placeholder = {...fakeANewComment(id, {content, ...photo}), replies: []};
    update(shown => ({
      comments: [placeholder, ...shown.comments],
      numberComments: shown.numberComments + 1,
    }));
    send({id, comment, parentId});
  };
  return {comments, numberComments, sendNewComment};
}
