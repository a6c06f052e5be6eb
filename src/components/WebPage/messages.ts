// What a page tells the application: JSON texts that name what they want by their `type`.
import {isOwnPage} from '@/navigation/addresses';
import {getUrlWithoutQueryParams} from '@/utils/url';
import {isRecord} from '@/utils/validators';

export type PageData = Record<string, unknown>;
export type PageMessage = PageData & {type: string; data?: PageData};

/** Nothing when the text is no message; `data` is left out when it is no record. */
export function readPageMessage(text: string): PageMessage | undefined {
  try {
    const message: unknown = JSON.parse(text);
    if (!isRecord(message) || typeof message.type !== 'string') return;
    const {type, data} = message;
    return {...message, type, data: isRecord(data) ? data : undefined};
  } catch {
    return;
  }
}

const hostOf = (address: string) => {
  try {
    return new URL(address).host;
  } catch {
    return '';
  }
};

/**
 * Pages of the service may speak, and those on the host of the page that was opened, unless they come
 * without the encryption that it had.
 */
export function isTrustedSender(origin: string, uri: string): boolean {
  const host = hostOf(origin);
  const isAsSafe = origin.startsWith('https:') || uri.startsWith('http:');
  return host !== '' && ((host === hostOf(uri) && isAsSafe) || isOwnPage(origin));
}

/** The host and path of an address that a page names, for analytics; empty when it names none. */
export function pageName(address: unknown): string {
  if (typeof address !== 'string' || address === '') return '';
  try {
    return getUrlWithoutQueryParams(address);
  } catch {
    return '';
  }
}
