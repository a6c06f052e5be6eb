// What the routers of links have in common: tests on a link's path, and the ids in it.
import {getUrlObjectId} from '@/utils/url';

/** True for a path that holds one of the patterns. */
export const contains =
  (...patterns: string[]) =>
  ({path}: {path: string}) =>
    patterns.some(pattern => path.includes(pattern));

/** The segment's text, not a number; nothing when no segment is a number above 0. */
export const firstNumericSegment = (path: string) =>
  path.split('/').find(segment => Number(segment) > 0);

// Campaign names in a query hold slashes and numbers too.
const withoutQuery = (link: string) => link.replace(/[?#].*$/s, '');

/** The number at the end of "…/show/123.html", or 0. */
export const pageId = (link: string) => getUrlObjectId(withoutQuery(link));

/** The web site's own id of a product, at the end of "…/ten-san-pham-1234.html", or 0. */
export const webProductId = (link: string) => getUrlObjectId(withoutQuery(link), '-', '');
