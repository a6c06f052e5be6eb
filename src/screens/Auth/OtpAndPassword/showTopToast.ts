import {showToast} from '@/navigation';

/** High enough to leave the field free on a small screen. */
export const showTopToast = (message: string) =>
  showToast({message, position: 'top', positionValue: 32});
