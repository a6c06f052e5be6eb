import {WebPage} from '@/components/WebPage';
import {APPLICATION_NAME_FOR_USER_AGENT} from '@/config/constants/web';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {EmptyPage} from './EmptyPage';
import {LOADING_PAGE} from './loadingPage';
import {useTitledPage} from './useTitledPage';

/** The pages of the shop carry the number of products in the cart. */
const composeInjectedScript = () => `
const count = document.getElementById('js_cart_count');
if (count) send('cartNumber:' + count.value);`;

/** A page of the web site, on which the user is signed in as in the application. */
export function BaseWebView({uri, componentId}: ScreenProps<typeof Screens.BaseWebView>) {
  const {goUrl, rules} = useTitledPage(uri, componentId);
  if (!goUrl) return <EmptyPage />;
  return (
    <WebPage
      {...rules}
      uri={goUrl}
      html={LOADING_PAGE}
      userAgent={APPLICATION_NAME_FOR_USER_AGENT}
      loadedScript={composeInjectedScript()}
    />
  );
}
