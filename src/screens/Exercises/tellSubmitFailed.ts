/*
 * Tells the user through a toast that handing in failed.
 */
import {showToast} from '@/navigation';

export const tellSubmitFailed = () =>
  showToast({message: 'Nộp bài thất bại! Vui lòng thử lại sau'});
