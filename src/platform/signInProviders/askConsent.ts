// On a phone the page opens in a browser session of the system, which the application can't read.
// The answer comes back in an address that opens the application.
import {openAuthSessionAsync} from 'expo-web-browser';
import {expo as application} from '../../../app.json';
import {consentAddress, readConsent} from './consent';
import type {AskConsent} from './types';

const RETURN_ADDRESS = `${application.scheme}://consent`;

export const askConsent: AskConsent = async (provider, query) => {
  const address = consentAddress(provider, {...query, redirect_uri: RETURN_ADDRESS});
  // Without the browser's own session another person can sign in next time.
  const outcome = await openAuthSessionAsync(address, RETURN_ADDRESS, {
    preferEphemeralSession: true,
  });
  if (outcome.type !== 'success') return undefined;
  return readConsent(decodeURIComponent(outcome.url.split('answer=')[1] ?? '{"cancelled":true}'));
};
