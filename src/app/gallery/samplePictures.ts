import {settings} from '@/platform/settings';

/** The address of a picture that the browser application brings along. */
const addressOf = (picture: {uri?: string}) => `${settings.mainWebSite}${picture.uri}`;

export const samplePictures = {
  avatar: addressOf(require('@assets/icons/app/ic_default_user.webp')),
  wide: addressOf(require('@assets/imgs/empty/empty-course.webp')),
  tall: addressOf(require('@assets/imgs/empty/empty-product.webp')),
};
