// Whose address is it?
import {settings} from '@/platform/settings';
import {canHoldForeignPages} from '@/platform/webView/openApart';
import {isOn, isOwnHost, pageAddress, webHost} from '@/platform/webView/pageAddress';

/** A link to the service's web domain, or to one below it, opens inside the application. */
export const isOwnLink = (link: string) => isOn(settings.webDomain, webHost(link));

const chatDomain = webHost(settings.chatLink) ?? '';

/** A link of the messaging service, whose own application opens it. */
export const isChatLink = (link: string) => isOn(chatDomain, webHost(link));

/** Enough for a link that opens a screen of the application, not for one that shows its page. */
export const isOnOwnSite = (address: string) => isOwnHost(webHost(address));

/** What travels unencrypted may come from anybody on the way, unless the web site itself does so. */
export const isGenuine = (address: string) =>
  ['https:', new URL(settings.mainWebSite).protocol].includes(new URL(address).protocol);

/** Web views share the user's sign-in: a link that anyone may write opens them on own pages only. */
export const isOwnPage = (address: string) => isOnOwnSite(address) && isGenuine(address);

/** True for a foreign page which the device's web view would let listen. */
export const standsApart = (uri: string) => uri !== '' && !canHoldForeignPages && !isOwnPage(uri);

/** No web view shows it: the system does. */
export const isDocument = (address: string) => address.includes('.pdf');

export {pageAddress as webPageAddress};
