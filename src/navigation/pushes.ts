// Opens screens on a stack; without a stack named, on the one that the user is on.

import {setSourceEvent} from '@/analytics';
import {logUserInfo} from '@/analytics/events';
import type {Id} from '@/api/records';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {EC_WEBVIEW_ACTIONS} from '@/config/constants/web';
import {showAlert} from '@/platform/alert';
import type {ScreenOptions} from '@/platform/navigation/types';
import {settings} from '@/platform/settings';
import {openApart} from '@/platform/webView/openApart';
import {Storage} from '@/session/Storage';
import {standsApart, webPageAddress} from './addresses';
import {component} from './layouts';
import {Navigation} from './Navigation';
import {
  clearStatusBar,
  noBottomTabs,
  noTopBar,
  opShowHeader,
  type TopBarOptions,
  whitePage,
} from './options';
import type {ParamsOf, Traits} from './params';
import {type ScreenId, Screens} from './Screens';

/** Pushes one screen under a title bar; the given top-bar options are laid over its own. */
export function pushSingleScreen<Screen extends ScreenId>(
  stackId: string,
  screenId: Screen,
  title = '',
  props?: ParamsOf<Screen>,
  showTopBar = true,
  topBarOptions?: TopBarOptions,
) {
  // The caller's options are spread last, so they win even over noTopBar: with showTopBar false
  // and a topBarOptions that sets the same key, the caller's value stays. An undefined `shown`
  // spreads to nothing.
  const shown = showTopBar ? undefined : noTopBar;
  const options = {
    layout: whitePage,
    topBar: {...opShowHeader(title), ...shown, ...topBarOptions},
    sideMenu: {left: {enabled: false}},
    bottomTabs: noBottomTabs,
  };
  // The props follow screenName, so a screenName among them replaces the id given here.
  const layout = component(screenId, options, {screenName: screenId, ...props});
  // A push that fails is dropped silently. The function returns nothing, so a caller can neither
  // wait for the screen nor learn that it did not come.
  Navigation.push(stackId, layout).catch(() => {});
}

/**
 * Reads the current stack at the moment of the call, so a caller that waits for something first
 * gets the stack the user is on by then. Unlike pushSingleScreen it hands back the promise of the
 * push, and a rejection is left to whoever holds it.
 */
function pushHere<Screen extends ScreenId>(
  screenId: Screen,
  options: ScreenOptions,
  props: ParamsOf<Screen>,
) {
  return Navigation.push(Storage.currentScreenStackId, component(screenId, options, props));
}

export function pushToPostDetail(
  postId: Id,
  isVideo?: boolean,
  priorityCommentId?: Id,
  analyticsTraits?: Traits,
) {
  // Written as a negated "greater than" so that NaN is stopped too: Number('abc') is NaN, and a
  // plain `<= 0` would let it through. '12' passes, while 0, '' and a missing id open nothing.
  if (!(Number(postId) > 0)) return;
  if (isVideo) {
    return pushToVideoPosts({
      initialItem: {id: postId},
      shouldLoadPost: true,
      analyticsTraits: setSourceEvent(analyticsTraits),
    });
  }
  return pushHere(
    Screens.PostDetail,
    {topBar: noTopBar, bottomTabs: noBottomTabs},
    {postId, priorityCommentId, shouldLoadPost: true, analyticsTraits},
  );
}

export function pushToVideoPosts(props: ParamsOf<typeof Screens.Videos>) {
  return pushHere(
    Screens.Videos,
    {topBar: noTopBar, bottomTabs: noBottomTabs, statusBar: clearStatusBar('light')},
    {...props},
  );
}

export function pushToProductDetail(
  productId: Id,
  props: {analyticsTraits?: Traits; [parameter: string]: unknown} = {},
) {
  // The same test as for posts, but here the user is told, since a tap on a product would
  // otherwise seem to do nothing.
  if (!(Number(productId) > 0)) {
    return showAlert({title: 'Thông báo', message: 'Sản phẩm này không tồn tại!'});
  }
  // The order of the spread matters: a productId within props would replace the first argument,
  // while analyticsTraits comes last so that the result of setSourceEvent replaces the traits the
  // caller passed in.
  return pushHere(
    Screens.ProductDetail,
    {statusBar: clearStatusBar('dark'), bottomTabs: noBottomTabs},
    {productId, ...props, analyticsTraits: setSourceEvent(props.analyticsTraits)},
  );
}

export function pushToUserProfile(
  user: ParamsOf<typeof Screens.UserProfile>['user'],
  updateFollowUser?: (isFollowed?: boolean) => void,
) {
  pushSingleScreen(Storage.currentScreenStackId, Screens.UserProfile, 'Trang cá nhân', {
    user,
    updateFollowUser,
  });
}

export const pushToTopicProfile = (topicId: Id) =>
  pushHere(Screens.TopicProfile, {topBar: noTopBar, bottomTabs: noBottomTabs}, {topicId});

type WebViewScreenId =
  | typeof Screens.BaseWebView
  | typeof Screens.WebViewScreen
  | typeof Screens.WebViewLandingPage
  | typeof Screens.WebViewTutorSchedule
  | typeof Screens.WebViewRegisterTrialCourse;

/** An address that is no web page leaves the web view empty. */
export function showWebview(
  pageUrl: string,
  pageTitle = '',
  screenId: WebViewScreenId = Screens.BaseWebView,
  /** The course that the page sells. */
  course?: {courseId?: Id},
) {
  // Not awaited, and its failure is swallowed, so logging neither delays nor prevents the page. It
  // records the address as given, before webPageAddress has treated it.
  logUserInfo(FIREBASE_LOG_EVENT.webViewOpen, {page_title: pageTitle, page_url: pageUrl}).catch(
    () => {},
  );
  const uri = webPageAddress(pageUrl);
  // Just the general web view gives way to openApart. A caller that names another screen gets that
  // screen whatever the address is.
  if (screenId === Screens.BaseWebView && standsApart(uri)) return openApart(uri);
  pushSingleScreen(Storage.currentScreenStackId, screenId, pageTitle, {uri, ...course});
}

/**
 * The default is worked out at each call, so it follows the value apiHostRoot has then. The bar is
 * hidden, though the title is still handed over with the options.
 */
export function showEcCart(uri = `${settings.apiHostRoot}${EC_WEBVIEW_ACTIONS.showCart}`) {
  const props = {uri: webPageAddress(uri)};
  pushSingleScreen(Storage.currentScreenStackId, Screens.Cart, 'Giỏ hàng', props, false);
}
