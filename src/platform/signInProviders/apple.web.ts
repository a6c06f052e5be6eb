/*
 * Fits the account from the consent page into the shape of Apple's answer; its access token serves
 * as identity token and also as the fresh authorisation.
 */
import {askConsent} from './askConsent';
import {type AppleSignIn, ProviderError} from './types';

export const apple: AppleSignIn = {
  isSupported: async () => true,
  async signIn() {
    const account = await askConsent('apple', {scope: 'email name'});
    if (!account) throw new ProviderError('ERR_REQUEST_CANCELED');
    // The first word is the family name: "A B C" gives "A" and "B C".
    const [familyName = null, ...givenNames] = account.name.split(' ');
    return {
      identityToken: account.accessToken,
      user: account.id,
      email: account.mail,
      fullName: {familyName, givenName: givenNames.join(' ')},
    };
  },
  refreshAuthorization: async () => (await apple.signIn()).identityToken,
};
