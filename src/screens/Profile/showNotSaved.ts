import {showToast} from '@/navigation';

/** Says that a change was not saved, in the service's words when it has given any. */
export const showNotSaved = (message?: string) =>
  showToast({message: message || 'Cập nhật thất bại!'});
