import {toldReason} from '@/api/envelope';
import type {NewComment} from '@/api/posts';
import {showToast} from '@/navigation';
import {keepUnsent} from '@/session/unsent';

/** Tells the writer why a comment was not stored, and gives it back to its form. */
export function tellRefused(comment: NewComment, error?: unknown) {
  if (comment.form) keepUnsent(comment.form, comment);
  showToast({message: toldReason(error, 'Đã xảy ra lỗi, xin hãy thử comment lại sau!')});
}
