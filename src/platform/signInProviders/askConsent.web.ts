/*
 * Opens the consent page in a popup and resolves with the account it posts back, or with nothing
 * when the person declines or closes the window.
 */
import {consentAddress, readConsent} from './consent';
import {type AskConsent, type ConsentedAccount, ProviderError} from './types';

/** A closed window reports nothing by itself. */
const CLOSED_CHECK = 300;

export const askConsent: AskConsent = (provider, query) =>
  new Promise((resolve, reject) => {
    const address = consentAddress(provider, query);
    const page = window.open(address, `consent-${provider}`, 'popup,width=420,height=640');
    if (!page) return reject(new ProviderError('popup_blocked'));

    function finish(account?: ConsentedAccount) {
      // `closedCheck` is declared further down, which works because `finish` runs only from a
      // later tick or message.
      clearInterval(closedCheck);
      window.removeEventListener('message', onMessage);
      page?.close();
      resolve(account);
    }
    function onMessage({source, origin, data}: MessageEvent) {
      // Any window may post messages here, so both the sender and its origin must match.
      if (source === page && origin === new URL(address).origin) finish(readConsent(data));
    }
    const closedCheck = setInterval(() => page.closed && finish(), CLOSED_CHECK);
    window.addEventListener('message', onMessage);
  });
