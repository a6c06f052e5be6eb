// A sign-in that the service doesn't take any more. Who it was is still known, and all that she has
// open stays open until she has signed in again.
import {useSyncExternalStore} from 'react';
import {Storage} from './Storage';

let endedToken = '';
let tell = () => {};

export const hasSignInEnded = () => endedToken !== '' && endedToken === Storage.accessToken;

/** Calls back once for each sign-in that ends. */
export function onSignInEnded(listener: () => void) {
  tell = listener;
}

export function signInEnded(token: string) {
  // She may have signed in again, or out, meanwhile.
  if (token !== Storage.accessToken || hasSignInEnded()) return;
  endedToken = token;
  tell();
}

const returns = new Set<() => void>();

/** Calls back when someone has signed in while screens were open. Returns the way to stop. */
export function onSignedInAgain(listener: () => void) {
  returns.add(listener);
  return () => {
    returns.delete(listener);
  };
}

let signIns = 0;

export function signedInAgain() {
  // The service may have given her the same token again.
  endedToken = '';
  signIns += 1;
  for (const listener of returns) listener();
}

/**
 * Changes when someone has signed in while screens were open. As a key or a dependency, it has what a
 * guest was shown read again, for the user whom she turns out to be.
 */
export const useSignIns = () => useSyncExternalStore(onSignedInAgain, () => signIns);
