// Takes web addresses apart.

/** The parameters of a query, decoded. Throws on a malformed percent-escape. */
export function getQueryParams(query: string): Record<string, string> {
  const pieces = query.replaceAll('+', ' ').matchAll(/[?&]?([^=]+)=([^&]*)/gy);
  return Object.fromEntries(
    Array.from(pieces, ([, name = '', value = '']) => [
      decodeURIComponent(name),
      decodeURIComponent(value),
    ]),
  );
}

/** An address without a scheme has a path and a query, but no host. */
function parse(address: string) {
  if (/^[a-z][a-z\d+.-]*:/i.test(address)) {
    const {protocol, host, hostname, port, pathname, search, hash} = new URL(address);
    return {protocol, host, hostname, port, pathname, search, hash, origin: `${protocol}//${host}`};
  }
  const {pathname, search, hash} = new URL(address, 'http://none');
  return {protocol: '', host: '', hostname: '', port: '', pathname, search, hash, origin: ''};
}

/**
 * The parts of an address. Its `pathname` has neither the leading "/" nor ".html", so the page
 * "/about.html" is "about".
 */
export function pareUrl(url: string) {
  const {search, ...parts} = parse(url);
  return {
    ...parts,
    pathname: parts.pathname.replace('.html', '').slice(1),
    query: search,
    params: getQueryParams(search),
  };
}

/** The number between the last separator and the ending ("…/show/123.html" is 123), or 0. */
export function getUrlObjectId(url: string, separator = '/', ending = '.html'): number {
  try {
    const before = url.lastIndexOf(separator);
    const start = before < 0 ? 0 : before + separator.length;
    const end = ending ? Math.max(url.indexOf(ending), 0) : url.length;
    return Number.parseInt(url.substring(start, end), 10) || 0;
  } catch {
    return 0;
  }
}

/** Host and path alone: names a page without what its link was tracked by. */
export function getUrlWithoutQueryParams(url: string): string {
  const {hostname, pathname} = parse(url);
  return hostname + pathname;
}
