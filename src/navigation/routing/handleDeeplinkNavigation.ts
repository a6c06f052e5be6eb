// Routes a link tapped in a post or a survey: own links to a screen, any other to the system.
import {getOneProductIdFromVemaloProductId} from '@/api/shop/productRequests';
import {APP_BOTTOM_TAB_INDEX, APP_STACK_ID, BUTTON_SETTING} from '@/config/constants/navigation';
import {EC_WEBVIEW_ACTIONS as PATHS} from '@/config/constants/web';
import {Storage} from '@/session/Storage';
import {pareUrl} from '@/utils/url';
import {isOwnLink} from '../addresses';
import {requireLogin} from '../guards';
import {Navigation} from '../Navigation';
import {Screens} from '../Screens';
import {selectTab} from '../tabs';
import {unlessMoved} from '../unlessMoved';
import {contains, firstNumericSegment, webProductId} from './links';
import {openAnyPage, openBare, openOutside, openTitled} from './open';

const settingIcon = require('@assets/icons/profile/setting.png');

/** The path begins with a "/" and has no ".html". */
type Link = {url: string; path: string; params: Record<string, string>};
type Opening = () => void;
/** `find` gives nothing for a link that leads nowhere. */
type Route = {
  test: (link: Link) => boolean;
  find: (link: Link) => Opening | undefined | Promise<Opening | undefined>;
};

const withSlash = (pattern: string) => (pattern.startsWith('/') ? pattern : `/${pattern}`);
const equals =
  (...patterns: string[]) =>
  ({path}: Link) =>
    patterns.some(pattern => path === withSlash(pattern));

/** To the tab; when it is in front already, back to its first screen. */
const toTab = (stackId: string, tabIndex: number) => () => {
  if (Storage.currentScreenStackId === stackId) Navigation.popToRoot(stackId).catch(() => {});
  else selectTab(tabIndex);
};

/** Opens what the first number in the path names; without one the link leads nowhere. */
const byId =
  (open: (id: string) => void) =>
  ({path}: Link) => {
    const id = firstNumericSegment(path);
    return id ? () => open(id) : undefined;
  };

async function findProduct({url}: Link) {
  const id = Number(await unlessMoved(getOneProductIdFromVemaloProductId(webProductId(url))));
  return id ? () => openTitled(Screens.ProductDetail, '', {productId: id}) : undefined;
}

/** A guest has none, and gets the sign-in. */
export const openOwnProfile = () =>
  requireLogin(() => {
    const settings = {id: BUTTON_SETTING, icon: settingIcon, accessibilityLabel: 'Cài đặt'};
    const props = {user: {id: Storage.user?.id}};
    openTitled(Screens.MyProfile, 'Trang cá nhân', props, {rightButtons: [settings]});
  });

const isPersonalCourseTab = (link: Link) =>
  equals(PATHS.userPersonal)(link) && link.params.tab === 'course';

/** The first match acts. */
const routes: Route[] = [
  {
    test: equals(PATHS.backToHome, PATHS.feed),
    find: () => toTab(APP_STACK_ID.feed, APP_BOTTOM_TAB_INDEX.feed),
  },
  {
    test: equals(PATHS.productHome, PATHS.shop),
    find: () => toTab(APP_STACK_ID.ecommerce, APP_BOTTOM_TAB_INDEX.ecommerce),
  },
  {test: contains(PATHS.productDetail), find: findProduct},
  {
    test: link => contains(PATHS.showUserCourse)(link) || isPersonalCourseTab(link),
    find: () => () => openTitled(Screens.CourseV2, 'Khóa học của tôi'),
  },
  {test: equals(PATHS.userProfile, PATHS.userPersonal), find: () => openOwnProfile},
  {
    test: contains(PATHS.account, PATHS.userProfile),
    find: byId(id => openTitled(Screens.UserProfile, 'Trang cá nhân', {user: {id}})),
  },
  {
    test: contains(PATHS.practices),
    find: byId(id => openBare(Screens.DailyPracticeDetail, {practiceId: id})),
  },
  {test: contains('post'), find: byId(id => openBare(Screens.PostDetail, {postId: id}))},
  {test: contains('topics'), find: byId(id => openBare(Screens.TopicProfile, {topicId: id}))},
  {
    test: () => true,
    find:
      ({url}) =>
      () =>
        openAnyPage(url),
  },
];

export async function handleDeeplinkNavigation(url: string) {
  if (!isOwnLink(url)) return openOutside(url);
  try {
    const {pathname, params} = pareUrl(url);
    const link = {url, path: `/${pathname}`, params};
    const open = await routes.find(route => route.test(link))?.find(link);
    if (!open) return;
    Navigation.dismissModals();
    open();
  } catch {
    // A malformed link, or a product that can't be looked up, leads nowhere.
  }
}
