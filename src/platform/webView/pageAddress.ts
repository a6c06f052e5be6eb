import {ownSites, settings} from '../settings';

/**
 * The address of a web page as a browser understands it, or nothing: other addresses run script or
 * read the device's files. Systems differ over a text such as "https://a.vn\\@b.vn", so only what
 * comes from here is both judged and loaded. Own pages come encrypted when the web site does.
 */
export function pageAddress(address = ''): string {
  try {
    const {protocol, hostname, href} = new URL(address);
    if (protocol === 'https:') return href;
    if (protocol !== 'http:') return '';
    const isEncrypted = settings.mainWebSite.startsWith('https:') && isOwnHost(hostname);
    return isEncrypted ? href.replace('http:', 'https:') : href;
  } catch {
    return '';
  }
}

/** A phone reads letters that only look like a dot or a slash as part of the host; a browser doesn't. */
const PLAIN = /^[\x21-\x7e]+$/;

/** The host of a web page, or nothing. */
export function webHost(address: string): string | undefined {
  const page = pageAddress(address);
  const host = page && new URL(page).hostname;
  return PLAIN.test(host) ? host : undefined;
}

/** Whether a host is this domain or below it. It is compared as parsed, never as part of a text. */
export const isOn = (domain: string, host = ''): boolean =>
  host === domain || host.endsWith(`.${domain}`);

const hostsOfOwnSites = ownSites.map(site => new URL(site).hostname);

/** The web domain with all below it, and the service's other sites. */
export const isOwnHost = (host = ''): boolean =>
  isOn(settings.webDomain, host) || hostsOfOwnSites.includes(host);

/** True for what a page may load in its place. */
export const isPageAddress = (address: string): boolean =>
  address === 'about:blank' || pageAddress(address) !== '';
