// What all web views have in common that show pages of the service: the user is signed in there,
// and stays within the service's pages.
import {useEffect, useRef, useState} from 'react';
import {get} from '@/api';
import {uri as endpoints} from '@/api/uri';
import {PUBLIC_PAGES} from '@/config/constants/web';
import {isLogin} from '@/navigation';
import {isGenuine, isOwnPage, webPageAddress} from '@/navigation/addresses';
import type {PageRequest, PageState, WebViewHandle} from '@/platform/webView/types';
import {forThisUser} from '@/session/owner';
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
    const signIn = webPageAddress(data);
    return status === 1 && signIn && isGenuine(signIn)
      ? endpoints.attachParam(signIn, 'target_url', page)
      : undefined;
  } catch {
    return undefined;
  }
}

const isSignInDue = (page: string) => !Storage.synchronizing && isLogin() && isOwnPage(page);

/** The page itself comes at once; where a sign-in is due, the address that makes it follows. */
const begin = (uri: string) => ({goUrl: uri, ready: !isSignInDue(uri)});

/** Gives the address to load, and the properties that keep a web view to the rules. */
export function useSitePage(address: string) {
  const uri = webPageAddress(address);
  const view = useRef<WebViewHandle>(null);
  const [{goUrl, ready}, setPage] = useState(() => begin(uri));
  const [run] = useState(forThisUser);
  const signsIn = goUrl !== uri;
  /** It counts once: a further load of the page doesn't renew it. */
  const signIn = useRef<'due' | 'begun' | 'done'>('due');
  const shouldStartTrackingPageRequest = useRef(false);

  useEffect(() => {
    if (ready) return;
    let isOpen = true;
    syncBackwardAuth(uri).then(address => {
      if (!isOpen) return;
      setPage({goUrl: address ?? uri, ready: true});
    });
    return () => {
      isOpen = false;
    };
  }, [ready, uri]);

  function handleWebViewNavigationStateChange({url, loading}: PageState) {
    // Android may still tell that the page has loaded which the sign-in takes the place of.
    if (signsIn && loading && signIn.current === 'due') signIn.current = 'begun';
    if (!loading && signIn.current === 'begun') {
      signIn.current = 'done';
      run(async () => {
        Storage.synchronizing = true;
      });
    }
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
      signsIn,
      isPublic: PUBLIC_PAGES.includes(uri),
      shouldLoad: trackingPageRequest,
      onNavigation: handleWebViewNavigationStateChange,
      onLoadFailed() {
        // Android has said before that the page had loaded.
        if (signsIn) Storage.synchronizing = false;
      },
      onRetry() {
        shouldStartTrackingPageRequest.current = false;
        signIn.current = 'due';
        // An address that signs in works once.
        setPage(begin(uri));
      },
    },
  };
}
