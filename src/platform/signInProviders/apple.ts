import {AppleAuthenticationScope, isAvailableAsync, signInAsync} from 'expo-apple-authentication';
import type {AppleSignIn} from './types';

export const apple: AppleSignIn = {
  isSupported: isAvailableAsync,
  signIn: () =>
    signInAsync({
      requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
    }),
};
