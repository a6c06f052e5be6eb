import {showToast} from '@/navigation';

/** Tells the writer that a comment was not stored. */
export const tellRefused = () =>
  showToast({message: 'Đã xảy ra lỗi, xin hãy thử comment lại sau!'});
