import {isLocalService} from '@/platform/settings';

/** `?gallery` in the address shows the element kit in place of the application; a phone has none. */
export const isGalleryAsked = () =>
  isLocalService && new URLSearchParams(globalThis.location?.search).has('gallery');
