// What happens to a list of comments, wherever it is kept. A `parentId` names the top-level comment
// whose replies are meant; without one it is the list itself.
import {withoutRepeats} from '@/api/paging';
import type {CommentRecord, NewComment} from '@/api/posts';
import {fakeANewComment} from '@/utils/helpers/optimistic';

type Comments = CommentRecord[];
type ParentId = number | null | undefined;

/** A comment on its way to the service. */
export type SentComment = {
  comment: NewComment;
  /** Its id until it is stored. */
  fakeId: number;
  parentCommentId?: ParentId;
};

/** The service sends only the first replies of a comment, and tells how many there are. */
export const countReplies = ({numberReply, replies}: CommentRecord) =>
  Math.max(numberReply ?? 0, replies?.length ?? 0);

/** The count of a comment follows its replies. */
function change(comments: Comments, parentId: ParentId, edit: (list: Comments) => Comments) {
  if (!parentId) return edit(comments);
  return comments.map(comment => {
    if (comment.id !== parentId) return comment;
    const held = comment.replies ?? [];
    const replies = edit(held);
    return {
      ...comment,
      replies,
      numberReply: countReplies(comment) + replies.length - held.length,
    };
  });
}

const listIn = (comments: Comments, parentId: ParentId): Comments =>
  parentId ? (comments.find(({id}) => id === parentId)?.replies ?? []) : comments;

export const findComment = (comments: Comments, commentId: number, parentId?: ParentId) =>
  listIn(comments, parentId).find(({id}) => id === commentId);

/** What is stored later has a higher id. */
export const newestIdIn = (comments: Comments) =>
  Math.max(
    0,
    ...comments
      .flatMap(comment => [comment, ...(comment.replies ?? [])])
      .map(({id, isDisabled}) => (isDisabled ? 0 : id)),
  );

/** What stands for a comment until it is stored. */
export function unsentComment({comment, fakeId, parentCommentId}: SentComment): CommentRecord {
  const {content, image} = comment;
  const photo = image?.uri ? {image: image.uri, imageRatio: image.ratio} : undefined;
  const unsent = fakeANewComment(fakeId, {content, ...photo});
  return parentCommentId ? unsent : {...unsent, replies: []};
}

/** A new comment comes first, a new reply last. */
export const addUnsent = (comments: Comments, sent: SentComment) =>
  change(comments, sent.parentCommentId, list =>
    sent.parentCommentId ? [...list, unsentComment(sent)] : [unsentComment(sent), ...list],
  );

export const removeComment = (comments: Comments, commentId: number, parentId?: ParentId) =>
  change(comments, parentId, list => list.filter(({id}) => id !== commentId));

/** Puts the stored comment in place of the unsent one. The list may have been read again meanwhile. */
export const confirmSent = (
  comments: Comments,
  {fakeId, parentCommentId}: SentComment,
  stored: CommentRecord,
) =>
  findComment(comments, stored.id, parentCommentId)
    ? removeComment(comments, fakeId, parentCommentId)
    : change(comments, parentCommentId, list =>
        list.map(comment => (comment.id === fakeId ? stored : comment)),
      );

/** Gives a comment the place that it had before. */
export const putBack = (
  comments: Comments,
  before: Comments,
  commentId: number,
  parentId?: ParentId,
) =>
  change(comments, parentId, list => {
    const old = listIn(before, parentId);
    const index = old.findIndex(({id}) => id === commentId);
    if (index < 0) return list;
    const others = list.filter(({id}) => id !== commentId);
    return [...others.slice(0, index), ...old.slice(index, index + 1), ...others.slice(index)];
  });

export const setLiked = (
  comments: Comments,
  commentId: number,
  isLike: number,
  parentId?: ParentId,
) =>
  change(comments, parentId, list =>
    list.map(comment =>
      comment.id === commentId && (comment.isLike ?? 0) !== isLike
        ? {
            ...comment,
            isLike,
            numberLike: Math.max((comment.numberLike ?? 0) + (isLike ? 1 : -1), 0),
          }
        : comment,
    ),
  );

const isWrittenHere = ({isDisabled}: CommentRecord) => isDisabled !== undefined;

/** Replies stand oldest first: what was written here stays behind the pages that come later. */
function addReplies(held: Comments, page: Comments) {
  const written = held.filter(isWrittenHere);
  const others = page.filter(({id}) => !written.some(one => one.id === id));
  return withoutRepeats([
    ...held.filter(comment => !isWrittenHere(comment)),
    ...others,
    ...written,
  ]);
}

/** Adds the next page, which may repeat what is held. It changes no count. */
export const addPage = (comments: Comments, page: Comments, parentId?: ParentId) =>
  parentId
    ? comments.map(comment =>
        comment.id === parentId
          ? {...comment, replies: addReplies(comment.replies ?? [], page)}
          : comment,
      )
    : withoutRepeats([...comments, ...page]);
