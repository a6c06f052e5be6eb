// Whose address is it? Hosts are compared as parsed, never as part of a text.
import {ownSites, settings} from '@/platform/settings';
import {pageAddress} from '@/platform/webView/pageAddress';

/** A phone reads letters that only look like a dot or a slash as part of the host; a browser doesn't. */
const PLAIN = /^[\x21-\x7e]+$/;

function webHost(address: string) {
  const page = pageAddress(address);
  const host = page && new URL(page).hostname;
  return PLAIN.test(host) ? host : undefined;
}

const isOn = (domain: string, host = '') => host === domain || host.endsWith(`.${domain}`);

/** A link to the service's web domain, or to one below it, opens inside the application. */
export const isOwnLink = (link: string) => isOn(settings.webDomain, webHost(link));

const chatDomain = webHost(settings.chatLink) ?? '';

/** A link of the messaging service, whose own application opens it. */
export const isChatLink = (link: string) => isOn(chatDomain, webHost(link));

const ownPageHosts = ownSites.map(webHost);

/** Web views share the user's sign-in: a link that anyone may write opens them on own pages only. */
export const isOwnPage = (address: string) =>
  isOwnLink(address) || ownPageHosts.some(host => host && host === webHost(address));

export {pageAddress as webPageAddress};
