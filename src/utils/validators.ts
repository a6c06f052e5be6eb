// Small tests of values, and two functions that take a text apart.
import {settings} from '@/platform/settings';

/** True for whatever holds nothing: also 0, false, a blank text and a record without fields. */
export function isNullOrEmpty(value: unknown): boolean {
  if (!value) return true;
  if (Array.isArray(value)) return value.length === 0;
  if (typeof value === 'number') return false;
  if (typeof value === 'object') return Object.keys(value).length === 0;
  return String(value).trim() === '';
}

/** An object that is no list. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const WEB_ADDRESS =
  /^https?:\/\/(www\.)?[a-z0-9]+([-.][a-z0-9]+)*\.[a-z]{2,5}(:[0-9]{1,5})?(\/.*)?$/m;

/** Those of the configured addresses. */
export const ownHosts = new Set(
  Object.values(settings)
    .map(String)
    .filter(value => /^https?:/.test(value))
    .map(address => new URL(address).host),
);

/** A service under test may stand on an address that the pattern refuses, such as localhost. */
function isOnOwnHost(text: string): boolean {
  if (!/^https?:\/\/.+$/.test(text)) return false;
  try {
    return ownHosts.has(new URL(text).host);
  } catch {
    return false;
  }
}

/** True when a line of the text is a web address. */
export function isLink(text: unknown): text is string {
  return typeof text === 'string' && (WEB_ADDRESS.test(text) || isOnOwnHost(text));
}

const VIETNAMESE_MOBILE = /((0|\+84)(9[0-46-9]|8[1-9]|3[2-9]|7[06-9]|5[25689]|09))+[0-9]{7}\b/;

/** True when the text ends a word with a Vietnamese mobile number. */
export function isPhoneNumber(value: string | number): boolean {
  const text = String(value);
  return text.length >= 9 && VIETNAMESE_MOBILE.test(text);
}

/** A typed or copied phone number as it is sent: without blanks, dots and dashes, and with a 0 for +84. */
export const plainPhone = (text: string) =>
  text.replace(/[\s.\u200b-\u206f-]/g, '').replace(/^\+84/, '0');

/** Room for all that stands between the digits of a copied number. */
export const LONGEST_PHONE_TEXT = 24;

const assetKind = (type: unknown) => (typeof type === 'string' ? type.split('/')[0] : undefined);

export const isImageAsset = (type: unknown) => ['image', 'photo'].includes(assetKind(type) ?? '');
export const isVideoAsset = (type: unknown) => assetKind(type) === 'video';

/** The words of an answer, one blank apart, without punctuation. */
export function wordsOnly(
  text: string,
  options?: {toLowerCase?: boolean; toUpperCase?: boolean},
): string {
  let words = text.normalize();
  if (options?.toLowerCase) words = words.toLowerCase();
  if (options?.toUpperCase) words = words.toUpperCase();
  return words
    .replace(/[\^.?:!,@#$%&*()_+\-=/|\\><~{}[\];"`]/g, ' ')
    .trim()
    .replace(/\s+/g, ' ');
}

const YOUTUBE_PAGE = 'https://www.youtube.com/watch?v=';

export const extractYoutubeVideoId = (url: string) =>
  url.startsWith(YOUTUBE_PAGE) ? url.slice(YOUTUBE_PAGE.length) : '';
