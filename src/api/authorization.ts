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

/** The header that signs a request in. Only addresses below the given root may see the token. */
export const authorizationFor = (address: string, root: string): {Authorization?: string} =>
  Storage.accessToken && isBelow(address, root)
    ? {Authorization: `Bearer ${Storage.accessToken}`}
    : {};
