import {useMemo, useState} from 'react';
import type {CommentRecord, NewComment} from '@/api/posts';
import {requireLogin, showToast} from '@/navigation';
import {useUserActions} from '@/store/users/useUserActions';
import {composeNewComment, removeOldComment} from '@/utils/helpers/optimistic';
import {tellRefused} from './tellRefused';

type Send = (comment: NewComment, parentId: number) => Promise<Stored | null | undefined>;
/** `infoPoint` holds the points that the comment has earned. */
type Stored = CommentRecord & {infoPoint?: {point?: number}};
type ParentId = number | null;

/** A copy in which that comment's replies may be changed in place. */
const copyOf = (comments: CommentRecord[], parentId: ParentId) =>
  comments.map(comment =>
    comment.id === parentId ? {...comment, replies: [...(comment.replies ?? [])]} : comment,
  );

const join = (held: CommentRecord[], page: CommentRecord[]) => {
  const ids = new Set(held.map(({id}) => id));
  return [...held, ...page.filter(({id}) => !ids.has(id))];
};

/** Replies stand oldest first: what was written here stays behind the pages that come later. */
function joinReplies(held: CommentRecord[], page: CommentRecord[]) {
  const written = held.filter(({isDisabled}) => isDisabled !== undefined);
  const loaded = held.filter(({isDisabled}) => isDisabled === undefined);
  const ids = new Set(written.map(({id}) => id));
  return [
    ...join(
      loaded,
      page.filter(({id}) => !ids.has(id)),
    ),
    ...written,
  ];
}

/** Changes the fields of one comment, or of one reply to `parentId`. */
function changed(
  comments: CommentRecord[],
  commentId: number,
  parentId: ParentId,
  fields: Partial<CommentRecord>,
): CommentRecord[] {
  const change = (list: CommentRecord[]) =>
    list.map(comment => (comment.id === commentId ? {...comment, ...fields} : comment));
  if (!parentId) return change(comments);
  return comments.map(comment =>
    comment.id === parentId ? {...comment, replies: change(comment.replies ?? [])} : comment,
  );
}

/** Gives a comment, or a reply to `parentId`, the place that it had before. */
function putBack(
  comments: CommentRecord[],
  before: CommentRecord[],
  commentId: number,
  parentId: ParentId,
): CommentRecord[] {
  if (parentId) {
    const repliesIn = (list: CommentRecord[]) =>
      list.find(({id}) => id === parentId)?.replies ?? [];
    const replies = putBack(repliesIn(comments), repliesIn(before), commentId, null);
    return changed(comments, parentId, null, {replies});
  }
  const index = before.findIndex(({id}) => id === commentId);
  const others = comments.filter(({id}) => id !== commentId);
  return [...others.slice(0, index), ...before.slice(index, index + 1), ...others.slice(index)];
}

/** The comments of a screen that keeps them itself, and what its user does with them. */
export function useCommentList(postId: number, start: CommentRecord[] = []) {
  const [comments, setComments] = useState(start);
  const userActions = useUserActions();

  const actions = useMemo(
    () => ({
      /** A page may repeat what was written here meanwhile. */
      addPage: (page: CommentRecord[], parentId: ParentId = null) =>
        setComments(held =>
          parentId
            ? held.map(comment =>
                comment.id === parentId
                  ? {...comment, replies: joinReplies(comment.replies ?? [], page)}
                  : comment,
              )
            : join(held, page),
        ),

      /** Shows the comment at once; resolves with whether the service has taken it. */
      async write(comment: NewComment, parentId: number, send: Send): Promise<boolean> {
        const fakeId = Date.now();
        const {content, image} = comment;
        const photo = image?.uri ? {image: image.uri, imageRatio: image.ratio} : undefined;
        setComments(held =>
          composeNewComment(
            {content, ...photo},
            parentId,
            copyOf(held, parentId),
            parentId > 0,
            fakeId,
          ),
        );
        let failure: unknown;
        const stored = await send(comment, parentId).catch(error => {
          failure = error;
          return null;
        });
        const id = stored?.id ?? 0;
        if (id > 0) {
          const point = (!parentId && stored?.infoPoint?.point) || 0;
          setComments(held => changed(held, fakeId, parentId, {id, point, isDisabled: false}));
          return true;
        }
        setComments(held => {
          const numberReply = (held.find(({id}) => id === parentId)?.numberReply ?? 1) - 1;
          const others = removeOldComment(fakeId, parentId, copyOf(held, parentId));
          return changed(others, parentId, null, {numberReply});
        });
        tellRefused(comment, failure);
        return false;
      },

      toggleLiked: ({id, isLike, numberLike}: CommentRecord, parentId: ParentId = null) =>
        requireLogin(() => {
          const next = isLike === 1 ? 0 : 1;
          const count = (numberLike ?? 0) + (next === 1 ? 1 : -1);
          setComments(held => changed(held, id, parentId, {isLike: next, numberLike: count}));
          userActions.likeComment(id, postId, next, isStored => {
            if (!isStored) setComments(held => changed(held, id, parentId, {isLike, numberLike}));
          });
        }),

      /** Takes the comment away at once, and puts it back when the service keeps it. */
      remove(commentId: number, parentId: ParentId = null, onKept?: () => void) {
        let before: CommentRecord[] = [];
        setComments(held => {
          before = held;
          return removeOldComment(commentId, parentId, copyOf(held, parentId));
        });
        userActions.deleteComment(commentId, undefined, () => {
          setComments(held => putBack(held, before, commentId, parentId));
          showToast({message: 'Đã xảy ra lỗi khi xóa bình luận!'});
          onKept?.();
        });
      },
    }),
    [postId, userActions],
  );
  return {comments, actions};
}

export type CommentListActions = ReturnType<typeof useCommentList>['actions'];
