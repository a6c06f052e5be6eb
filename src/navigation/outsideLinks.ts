// Links that come with content or with the remote configuration, and open outside the application.
import {open} from '@/platform/opener';

const ALLOWED = /^(https?|mailto|tel|zalo):/i;

/** Only web pages, mail, calls and the messaging service may be reached that way. */
export const isOutsideLink = (link: unknown): link is string =>
  typeof link === 'string' && ALLOWED.test(link.trim());

/** Any other link, and one that the device can't open, does nothing. */
export function followOutsideLink(link?: string | null) {
  if (isOutsideLink(link)) open(link.trim()).catch(() => {});
}
