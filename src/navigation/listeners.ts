// Keep the session record in step with what the user does in the navigation host.
// Installed once at start-up, before there is a root.
import {APP_BOTTOM_TAB_INDEX, APP_STACK_ID} from '@/config/constants/navigation';
import {logScreenView} from '@/platform/analytics';
import {host} from '@/platform/navigation';
import {Storage} from '@/session/Storage';
import {isLogin, showLogin} from './guards';
import {BACK_BUTTON_ID} from './options';
import {popScreen} from './popScreen';
import {Screens} from './Screens';
import {getStackIdFromStackIndex, selectTab, TAB_STACK_IDS} from './tabs';

export function addOptionsProcessors() {
  host.onButtonPressed(({buttonId, componentId}) => {
    if (buttonId === BACK_BUTTON_ID) popScreen(componentId);
  });
}

const TABS_OF_SIGNED_IN_USERS: number[] = [
  APP_BOTTOM_TAB_INDEX.notification,
  APP_BOTTOM_TAB_INDEX.profile,
];

/** These two log a view of their own for each of their tabs. */
const SCREENS_WITHOUT_VIEW: string[] = [Screens.ProfileListFollow, Screens.Suggestion];

export function addLayoutProcessors() {
  host.onTabSelected(({selectedTabIndex, unselectedTabIndex}) => {
    // Once the login is the root, the tabs are on their way out and have no say any more.
    if (Storage.currentScreenStackId === APP_STACK_ID.login) return;
    if (TABS_OF_SIGNED_IN_USERS.includes(selectedTabIndex) && !isLogin()) {
      // A tab bar may have named the new tab already.
      Storage.currentScreenStackId = getStackIdFromStackIndex(unselectedTabIndex);
      showLogin();
      selectTab(unselectedTabIndex);
    } else {
      Storage.currentScreenStackId =
        TAB_STACK_IDS[selectedTabIndex] ?? Storage.currentScreenStackId;
    }
  });

  host.onScreenAppeared(({componentName, componentType}) => {
    if (componentType !== 'Component' || SCREENS_WITHOUT_VIEW.includes(componentName)) return;
    const name = componentName === Screens.MyProfile ? Screens.UserProfile : componentName;
    Storage.currentScreenId = name;
    logScreenView({screen_name: name, screen_class: name});
  });
}
