import {settings} from '@/config/settings';

/** The cookie is out of reach for scripts, so the web site itself takes it back. */
export async function clearWebSession(): Promise<void> {
  await fetch(`${settings.apiHostRoot}sso`, {method: 'DELETE', credentials: 'include'});
}
