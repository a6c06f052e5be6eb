// The pages on which consultations are booked and held. The way back leads through their own views.
import {useEffect, useRef} from 'react';
import {Keyboard} from 'react-native';
import {useAnalytics} from '@/analytics';
import type {ProductRecord} from '@/api/shop/records';
import {useBackKey} from '@/components/hooks/useBackKey';
import {identityHeaders} from '@/components/WebPage/identityHeaders';
import type {PageMessage} from '@/components/WebPage/messages';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {URL_WEBVIEW} from '@/config/constants/web';
import {pushModal, type ScreenProps} from '@/navigation';
import {isOwnPage} from '@/navigation/addresses';
import {useNavigationButtonPressed} from '@/navigation/hooks';
import {popScreen} from '@/navigation/popScreen';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {open} from '@/platform/opener';
import {askForCallPermissions} from '@/platform/permissions/videoCall';
import type {PageRequest, WebViewHandle} from '@/platform/webView/types';
import {isLink} from '@/utils/validators';
import {CoursePage} from './CoursePage';

const FIRST_VIEWS = ['doctor', 'list'];
const VIEW_BEFORE = new Map([
  ['info', 'time'],
  ['time', 'doctor'],
]);

function mayFollow({url}: PageRequest) {
  if (!isLink(url)) return false;
  if (!isOwnPage(url)) open(url).catch(() => {});
  return isOwnPage(url);
}

export function WebViewTutorSchedule({
  componentId,
  uri,
}: ScreenProps<typeof Screens.WebViewTutorSchedule>) {
  const analytics = useAnalytics();
  const page = useRef<WebViewHandle>(null);
  const firstView = uri === URL_WEBVIEW.bookingTutor ? 'doctor' : 'list';
  /** The view that the page reported last, and the origin of that page. */
  const shown = useRef({view: firstView, origin: ''});

  useEffect(() => {
    if (isOwnPage(uri)) askForCallPermissions().catch(() => {});
  }, [uri]);

  const close = () => void popScreen(componentId);
  const log = (event: string) => logEvent(event, {url: uri, view: shown.current.view});

  function stepBack() {
    const {view, origin} = shown.current;
    if (FIRST_VIEWS.includes(view)) return close();
    if (view !== 'time') Keyboard.dismiss();
    const detail = VIEW_BEFORE.get(view) ?? 'list';
    const isTold = page.current?.runScript(
      `window.dispatchEvent(new CustomEvent('change-screen', {detail: '${detail}'}));`,
      origin,
    );
    if (!isTold) close();
  }
  useBackKey(stepBack);
  useNavigationButtonPressed(({buttonId}) => {
    if (buttonId === 'tutor_go_back') stepBack();
  }, componentId);

  function buySession(product?: ProductRecord) {
    log('buy_tutor_session');
    if (!product?.price || !product.name || !product.id) return;
    const price = product.promotions?.infoBestPrice?.bestPrice || product.price;
    pushModal(Screens.ProductElementPickerModal, {
      data: product,
      addToCartSuccess: ({cart_id, quantity}) => {
        const item = {
          item_id: String(product.id),
          item_name: product.name,
          item_category: String(product.category?.id),
          price,
          quantity,
          affiliation: '',
          location_id: analytics.properties?.().source_screen ?? '',
        };
        logEvent(FIREBASE_LOG_EVENT.addToCart, {
          cart_id,
          value: price,
          currency: 'vnd',
          items: [item],
        });
        openBare(Screens.Cart, {}, 'Giỏ hàng');
      },
    }).catch(() => {});
  }

  function onMessage({type, data, product}: PageMessage, origin: string) {
    switch (type) {
      case 'reloadPage':
        shown.current.view = firstView;
        return page.current?.reload();
      case 'changeTab':
        shown.current.view = firstView;
        return;
      case 'changeBookingScreen':
      case 'changeView':
        if (!data?.view) return;
        shown.current = {view: String(data.view), origin};
        return log('booking_schedule_screen_view');
      case 'buyTutorSession':
        return buySession(product as ProductRecord | undefined);
      case 'bookTutorSuccess':
        return log('booking_schedule_success');
    }
  }

  return (
    <CoursePage
      view={page}
      uri={uri}
      headers={identityHeaders(uri)}
      mayFollow={mayFollow}
      onLoadEnd={() => log('booking_schedule_screen_view')}
      onMessage={onMessage}
      onClose={close}
    />
  );
}
