import {settings} from '@/platform/settings';
import {browserStorage} from '../browserStorage';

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

/** True after a logout without a connection: the last user's cookie is still there. */
export const isClearingDue = () => browserStorage.getItem(DUE) !== null;
