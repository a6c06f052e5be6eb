import {settings} from '@/platform/settings';
import {browserStorage} from '../browserStorage';
import {isOn, webHost} from './pageAddress';

const DUE = 'WEB_SESSION_TO_CLEAR';
/** In milliseconds: an answer that came later would sign out the next user. */
const PATIENCE = 5000;

/** The cookie is out of reach for scripts, so the web site itself takes it back. */
export async function clearWebSession(): Promise<void> {
  browserStorage.setItem(DUE, 'yes');
  const {ok} = await fetch(`${settings.apiHostRoot}sso`, {
    method: 'DELETE',
    credentials: 'include',
    signal: AbortSignal.timeout(PATIENCE),
  });
  if (!ok) throw new Error('The web site has not signed the user out');
  browserStorage.removeItem(DUE);
}

/** A page that signs another user in has put her cookie in the place of the last one's. */
export const webSessionReplaced = () => browserStorage.removeItem(DUE);

/** Only these pages get the cookie of the web session. */
const isOnWebSite = (address: string) =>
  [new URL(settings.apiHostRoot).hostname, settings.webDomain].some(domain =>
    isOn(domain, webHost(address)),
  );

/**
 * Whether a page would be shown to its last user, who has signed out. Not every service takes the
 * cookie back, and without a connection none does.
 */
export async function isLeftSignedIn(address: string): Promise<boolean> {
  if (browserStorage.getItem(DUE) === null || !isOnWebSite(address)) return false;
  return clearWebSession().then(
    () => false,
    () => true,
  );
}
