/*
 * Signs in through the system's own Apple dialog, asking for the mail address and the name.
 */
import {AppleAuthenticationScope, isAvailableAsync, signInAsync} from 'expo-apple-authentication';
import type {AppleSignIn} from './types';

const signIn = () =>
  signInAsync({
    requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
  });

export const apple: AppleSignIn = {
  isSupported: isAvailableAsync,
  signIn,
  // Runs the whole sign-in again and keeps just its code.
  refreshAuthorization: async () => (await signIn()).authorizationCode,
};
