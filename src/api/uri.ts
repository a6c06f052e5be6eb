import {API_BASE} from './config';
import type {Id} from './records';
import {pathOf} from './requestUrl';

const attachBase = (path: string) => API_BASE + path;

/** Complete addresses of a few endpoints. */
export const uri = {
  attachBase,
  attachParam: (address: string | undefined, key: string, value: string | number) =>
    address
      ? `${address}${address.includes('?') ? '&' : '?'}${key}=${encodeURIComponent(value)}`
      : undefined,
  postLikes: (postId: Id) => attachBase(pathOf`v1/posts/${postId}/like`),
  postComments: (postId: Id) => attachBase(pathOf`v1/posts/${postId}/comment`),
  deletePost: (postId: Id) => attachBase(pathOf`posts/${postId}`),
  userAuths: () => attachBase('users/auths'),
  appleUserAuths: () => attachBase('apple_validate'),
  /** Hands the sign-in over to the web site, for the pages shown inside the application. */
  vemaloBackwardAuths: () => attachBase('sso/backward'),
  registerFcmToken: () => attachBase('fcmTokens'),
};
