import {toldReason} from '@/api/envelope';
import type {NewComment} from '@/api/posts';
import {showToast} from '@/navigation';
import {holdUnsent, keepUnsent} from '@/session/unsent';

/** Should the application be closed while a comment is on its way, the next start gives it back. */
export const holdWhile = <Answer>(sending: Promise<Answer>, comment: NewComment) =>
  comment.form ? sending.finally(holdUnsent(comment.form, comment)) : sending;

/** Tells the writer why a comment was not stored, and gives it back to its form. */
export function tellRefused(comment: NewComment, error?: unknown) {
  if (comment.form) keepUnsent(comment.form, comment);
  showToast({message: toldReason(error, 'Đã xảy ra lỗi, xin hãy thử comment lại sau!')});
}
