// What only a signed-in user may do.
import {Storage} from '@/session/Storage';
import {startLogin} from './roots';

export const isLogin = () => Storage.isLogin && Boolean(Storage.user?.id);

export function showLogin() {
  startLogin();
}

/** Runs the action of a signed-in user. Anyone else gets the login, and the action is dropped. */
export function requireLogin(action: () => void) {
  if (isLogin()) action();
  else showLogin();
}
