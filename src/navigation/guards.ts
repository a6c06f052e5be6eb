// What only a signed-in user may do.
import {hasSignInEnded} from '@/session/endedSignIn';
import {Storage} from '@/session/Storage';
import {signInAgain} from './signInAgain';

/** Nobody has signed in. Someone whose sign-in has ended is no guest, but can do no more than one. */
export const isGuest = () => !Storage.isLogin || !Storage.user?.id;

export const isLogin = () => !isGuest() && !hasSignInEnded();

export const showLogin = signInAgain;

/** Runs the action of a signed-in user. Anyone else gets the login, and the action is dropped. */
export function requireLogin(action: () => void) {
  if (isLogin()) action();
  else showLogin();
}
