// Where the user may go inside a web view.
import {EC_WEBVIEW_ACTIONS} from '@/config/constants/web';
import {isChatLink, isDocument, isOwnPage} from '@/navigation/addresses';
import {followOutsideLink} from '@/navigation/outsideLinks';
import {open} from '@/platform/opener';
import {settings} from '@/platform/settings';
import {isPageAddress} from '@/platform/webView/pageAddress';
import type {PageRequest, WebViewHandle} from '@/platform/webView/types';
import {shareContent} from '@/utils/helpers/display';
import {isLink} from '@/utils/validators';

type Limits = {
  /** Keeps the user within the service's own pages. */
  toOwnPages: boolean;
};

/** A web view shows neither a document nor a hotline, and no page can dial by itself. */
export const isForSystem = ({url, isTapped}: PageRequest) =>
  isTapped && (isDocument(url) || !isPageAddress(url));

/** True when the view may load the page. Chat and share links do their work outside of it. */
export function mayLoad({url, title, isTapped}: PageRequest, {toOwnPages}: Limits): boolean {
  if (isChatLink(url)) {
    open(url).catch(() => {});
    return false;
  }
  if (!isLink(url)) return false;
  if (toOwnPages && !isOwnPage(url)) {
    if (isTapped) followOutsideLink(url);
    return false;
  }
  if (!url.includes(EC_WEBVIEW_ACTIONS.shareContent)) return true;
  shareContent('Vemalo', title, url, url);
  return false;
}

/** Nothing when the address can't be decoded. */
export function decodeAddress(address: string): string | undefined {
  try {
    return decodeURIComponent(address);
  } catch {
    return;
  }
}

// The application has a home of its own.
const homePages = ['', 'home'].map(path => `${settings.mainWebSite}/${path}`);

/** Leaves documents, error pages and the web site's home page, which a web view doesn't show. */
export function leaveDeadEnd(view: WebViewHandle | null, address: string) {
  const isHome = homePages.includes(address);
  if (isHome || isDocument(address) || address.includes('?errors=true')) view?.stopLoading();
  if (isHome) view?.goBack();
}
