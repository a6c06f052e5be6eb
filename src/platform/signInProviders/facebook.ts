/*
 * Keeps the last consent in memory only: `logIn` fills it, `currentAccessToken` reads it and
 * `logOut` clears it, so a restart forgets it.
 */
import {settings} from '@/platform/settings';
import {askConsent} from './askConsent';

/** `userID` holds digits: more than a number can. */
type AccessToken = {userID: string; accessToken: string};

let current: AccessToken | undefined;

export const facebook = {
  async logIn(permissions: string[]): Promise<{isCancelled: boolean}> {
    const account = await askConsent('facebook', {
      client_id: settings.facebookAppId,
      scope: permissions.join(),
    });
    // A declined request stores undefined, which also drops the token of an earlier login.
    current = account && {userID: account.id, accessToken: account.accessToken};
    return {isCancelled: !account};
  },

  async logOut(): Promise<void> {
    current = undefined;
  },

  currentAccessToken: async (): Promise<AccessToken | undefined> => current,
};
