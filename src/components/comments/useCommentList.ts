import {useLayoutEffect, useMemo, useRef, useState} from 'react';
import type {CommentRecord, NewComment} from '@/api/posts';
import {requireLogin, showToast} from '@/navigation';
import {useUserActions} from '@/store/users/useUserActions';
import {
  addPage,
  addUnsent,
  confirmSent,
  newestIdIn,
  putBack,
  removeComment,
  setLiked,
  unsentComment,
} from './edits';
import {sendLike} from './sendLike';
import {holdWhile, tellRefused} from './tellRefused';

type Send = (comment: NewComment, parentId: number) => Promise<Stored | null | undefined>;
/** `infoPoint` holds the points that the comment has earned. */
type Stored = CommentRecord & {infoPoint?: {point?: number}};
type ParentId = number | null;
type Removal = {onKept?: () => void; onGone?: () => void};

/**
 * The comments of a screen that keeps them itself, and what its user does with them. Until their list
 * has come, only `previewed`, the post's own, tells which comments there were before.
 */
export function useCommentList(
  postId: number,
  start: CommentRecord[] = [],
  previewed?: CommentRecord[] | null,
) {
  const [comments, setComments] = useState(start);
  const userActions = useUserActions();
  const shown = useRef(comments);
  useLayoutEffect(() => {
    shown.current = comments;
  });

  const actions = useMemo(
    () => ({
      /** A page may repeat what was written here meanwhile. */
      addPage: (page: CommentRecord[], parentId: ParentId = null) =>
        setComments(held => addPage(held, page, parentId)),

      /** Shows the comment at once; resolves with whether the service has taken it. */
      async write(comment: NewComment, parentId: number, send: Send): Promise<boolean> {
        const sent = {comment, fakeId: Date.now(), parentCommentId: parentId};
        setComments(held => addUnsent(held, sent));
        let failure: unknown;
        const newestId = newestIdIn([...(previewed ?? []), ...shown.current]);
        const sending = holdWhile(send({...comment, newestId}, parentId), comment);
        const stored = await sending.catch(error => {
          failure = error;
          return null;
        });
        const id = stored?.id ?? 0;
        if (id > 0) {
          const point = (!parentId && stored?.infoPoint?.point) || 0;
          const written = {...unsentComment(sent), id, point, isDisabled: false};
          setComments(held => confirmSent(held, sent, written));
          return true;
        }
        setComments(held => removeComment(held, sent.fakeId, parentId));
        tellRefused(comment, failure);
        return false;
      },

      toggleLiked: (
        {id, isLike}: CommentRecord,
        parentId: ParentId = null,
        onSettled?: () => void,
      ) =>
        requireLogin(() => {
          const next = isLike === 1 ? 0 : 1;
          const show = (like: number) => setComments(held => setLiked(held, id, like, parentId));
          const send = () =>
            new Promise<void>((resolve, reject) => {
              userActions.likeComment(id, postId, next, isStored =>
                isStored ? resolve() : reject(),
              );
            });
          show(next);
          sendLike(id, next, send, stored => {
            show(stored);
            onSettled?.();
          });
        }),

      /** Takes the comment away at once, and puts it back when the service keeps it. */
      remove(commentId: number, parentId: ParentId = null, {onKept, onGone}: Removal = {}) {
        let before: CommentRecord[] = [];
        setComments(held => {
          before = held;
          return removeComment(held, commentId, parentId);
        });
        const onError = () => {
          setComments(held => putBack(held, before, commentId, parentId));
          showToast({message: 'Đã xảy ra lỗi khi xóa bình luận!'});
          onKept?.();
        };
        userActions.deleteComment(commentId, onGone, onError, {postId, parentId});
      },
    }),
    [postId, previewed, userActions],
  );
  return {comments, actions};
}

export type CommentListActions = ReturnType<typeof useCommentList>['actions'];
