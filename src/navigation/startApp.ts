// The root of a signed-in user: five tabs, each with a stack of its own.
import {refreshFCMToken} from '@/api/pushToken';
import {APP_BOTTOM_TAB_INDEX, TAB_ROOT_ID} from '@/config/constants/navigation';
import {host} from '@/platform/navigation';
import type {ScreenLayout, ScreenOptions} from '@/platform/navigation/types';
import {Storage} from '@/session/Storage';
import {Colors} from '@/theme/Colors';
import {component, stack} from './layouts';
import {clearStatusBar, noTopBar} from './options';
import {askOnceToNotify} from './push/askOnceToNotify';
import {getStackComponentByNotificationOpened} from './push/getStackComponentByNotificationOpened';
import {NotificationServices} from './push/NotificationServices';
import {type ScreenId, Screens} from './Screens';
import {getStackIdFromStackIndex} from './tabs';

type Tab = {
  screen: ScreenId;
  props?: Record<string, unknown>;
  screenOptions?: ScreenOptions;
  bottomTab: ScreenOptions['bottomTab'];
  stackOptions: ScreenOptions;
};

const noSideMenu = {sideMenu: {left: {enabled: false}}};
const noPopGesture = {popGesture: false};

/** In tab order. Texts and icons belong to the host's own tab bar, which stays hidden. */
const TABS: Tab[] = [
  {
    screen: Screens.Feed,
    bottomTab: {
      text: 'Trang chủ',
      testID: 'feedTab',
      icon: require('@assets/tabs/Icons/home.png'),
      selectedIcon: require('@assets/tabs/Icons/selected_home.png'),
    },
    stackOptions: {...noSideMenu, ...noPopGesture},
  },
  {
    screen: Screens.Shopping,
    screenOptions: {statusBar: clearStatusBar('dark')},
    bottomTab: {
      text: 'Mua sắm',
      testID: 'ecommerceTab',
      icon: require('@assets/tabs/Icons/ecommerce.png'),
      selectedIcon: require('@assets/tabs/Icons/selected_ecommerce.png'),
    },
    stackOptions: noPopGesture,
  },
  {
    screen: Screens.CourseV2,
    props: {isTabRoot: true},
    bottomTab: {
      text: 'Học tập',
      testID: 'ClassTab',
      icon: require('@assets/tabs/Icons/class.png'),
      selectedIcon: require('@assets/tabs/Icons/selected_class.png'),
    },
    stackOptions: {...noSideMenu, ...noPopGesture},
  },
  {
    screen: Screens.Notify,
    bottomTab: {
      text: 'Thông báo',
      testID: 'notifiTab',
      icon: require('@assets/tabs/Icons/bell.png'),
      selectedIcon: require('@assets/tabs/Icons/selected_bell.png'),
    },
    stackOptions: noSideMenu,
  },
  {
    screen: Screens.UserSetting,
    bottomTab: {
      text: 'Cá nhân',
      testID: 'profileTab',
      icon: require('@assets/tabs/Icons/user.png'),
      selectedIcon: require('@assets/tabs/Icons/selected_user.png'),
    },
    stackOptions: {...noSideMenu, ...noPopGesture},
  },
];

function tabStack(tab: Tab, index: number, above: ScreenLayout[]) {
  const props = tab.screen === Screens.UserSetting ? {user: Storage.user} : tab.props;
  const first = component(tab.screen, {topBar: noTopBar, ...tab.screenOptions}, props);
  return stack([first, ...above], getStackIdFromStackIndex(index), {
    ...tab.stackOptions,
    bottomTab: {selectedTextColor: Colors.primaryA700, ...tab.bottomTab},
  });
}

/** The screen of the notification that launched the application, if it leads to one. */
function launchScreen(): ScreenLayout[] {
  try {
    const data = NotificationServices.initialNotificationOpened?.data;
    const screen = getStackComponentByNotificationOpened(data);
    return screen ? [screen] : [];
  } catch {
    // A malformed notification must not keep the application from starting.
    return [];
  }
}

/** The extra screens go on top of the chosen tab; the personal tab takes none. */
export async function startApp(
  extraScreens: ScreenLayout[] = [],
  tabIndex: number = APP_BOTTOM_TAB_INDEX.feed,
) {
  Storage.currentScreenStackId = getStackIdFromStackIndex(tabIndex);

  const stacks = TABS.map((tab, index) => {
    const launched = index === APP_BOTTOM_TAB_INDEX.feed ? launchScreen() : [];
    const takesExtra = index === tabIndex && index !== APP_BOTTOM_TAB_INDEX.profile;
    return tabStack(tab, index, takesExtra ? [...launched, ...extraScreens] : launched);
  });

  try {
    await host.setRoot({
      kind: 'tabs',
      id: TAB_ROOT_ID,
      children: stacks,
      options: {
        bottomTabs: {visible: false, currentTabIndex: tabIndex, animateTabSelection: false},
      },
    });
  } catch {
    return;
  }
  // The launching notification has had its turn. While it is held, taps on others are ignored.
  NotificationServices.initialNotificationOpened = undefined;
  refreshFCMToken();
  if (Storage.isLogin) askOnceToNotify().catch(() => {});
}
