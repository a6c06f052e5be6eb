// What all web views have in common that show pages of the service: the user is signed in there,
// and stays within the service's pages.
import {useEffect, useRef, useState} from 'react';
import {get} from '@/api';
import {uri as endpoints} from '@/api/uri';
import {PUBLIC_PAGES} from '@/config/constants/web';
import {isLogin} from '@/navigation';
import {isGenuine, isOwnPage, webPageAddress} from '@/navigation/addresses';
import type {PageRequest, PageState, WebViewHandle} from '@/platform/webView/types';
import {Storage} from '@/session/Storage';
import {decodeAddress, leaveDeadEnd, mayLoad} from './rules';

/**
 * Asks for the address that signs the web site in and then leads to the page. It works once, and
 * what it does lasts until the user signs out.
 */
async function syncBackwardAuth(page: string): Promise<string | undefined> {
  try {
    const {status, data} = await get<{status: number; data?: string}>(
      endpoints.vemaloBackwardAuths(),
    );
    return status === 1 && data && isGenuine(data)
      ? endpoints.attachParam(data, 'target_url', page)
      : undefined;
  } catch {
    return undefined;
  }
}

const isSignInDue = (page: string) => !Storage.synchronizing && isLogin() && isOwnPage(page);

/** Gives the address to load, and the properties that keep a web view to the rules. */
export function useSitePage(address: string) {
  const uri = webPageAddress(address);
  const view = useRef<WebViewHandle>(null);
  const [{goUrl, ready}, setPage] = useState(() => ({goUrl: uri, ready: !isSignInDue(uri)}));
  const shouldStartTrackingPageRequest = useRef(false);

  useEffect(() => {
    if (ready) return;
    let isOpen = true;
    syncBackwardAuth(uri).then(address => {
      if (!isOpen) return;
      if (address) Storage.synchronizing = true;
      setPage({goUrl: address ?? uri, ready: true});
    });
    return () => {
      isOpen = false;
    };
  }, [ready, uri]);

  function handleWebViewNavigationStateChange({url, loading}: PageState) {
    if (ready && !loading && url === uri) shouldStartTrackingPageRequest.current = true;
    leaveDeadEnd(view.current, decodeAddress(url) ?? url);
  }

  // The first page, and the redirects that lead to it, pass freely.
  const trackingPageRequest = (request: PageRequest) =>
    !shouldStartTrackingPageRequest.current || mayLoad(request, {toOwnPages: true});

  return {
    goUrl,
    rules: {
      ref: view,
      signsIn: goUrl !== uri,
      isPublic: PUBLIC_PAGES.includes(uri),
      shouldLoad: trackingPageRequest,
      onNavigation: handleWebViewNavigationStateChange,
    },
  };
}
