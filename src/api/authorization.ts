import {hasSignInEnded} from '@/session/endedSignIn';
import {Storage} from '@/session/Storage';

function isBelow(address: string, root: string): boolean {
  try {
    const {origin, pathname} = new URL(address);
    const base = new URL(root);
    return origin === base.origin && pathname.startsWith(base.pathname);
  } catch {
    return false;
  }
}

/**
 * The header that signs a request in. Only addresses below the given root may see the token. One that
 * has ended would only keep her from what everybody may see, and from signing in again.
 */
export const authorizationFor = (address: string, root: string): {Authorization?: string} =>
  Storage.accessToken && !hasSignInEnded() && isBelow(address, root)
    ? {Authorization: `Bearer ${Storage.accessToken}`}
    : {};
