// The page on which a person picks an account. The local service has one that stands in for those
// of the providers.
import {settings} from '@/platform/settings';
import type {ConsentedAccount, Provider} from './types';

export const consentAddress = (provider: Provider, query: Record<string, string> = {}): string =>
  `${settings.apiHostRoot}consent/${provider}?${new URLSearchParams(query)}`;

/** The page answers with an account, or says that the person declined. */
export function readConsent(answer: string): ConsentedAccount | undefined {
  const {cancelled, ...account} = JSON.parse(answer);
  return cancelled ? undefined : account;
}
