// The five tabs: which stack belongs to which, and how to switch between them.
import {APP_BOTTOM_TAB_INDEX, APP_STACK_ID, TAB_ROOT_ID} from '@/config/constants/navigation';
import {host} from '@/platform/navigation';
import {Storage} from '@/session/Storage';

/** In tab order. */
export const TAB_STACK_IDS: readonly string[] = [
  APP_STACK_ID.feed,
  APP_STACK_ID.ecommerce,
  APP_STACK_ID.study,
  APP_STACK_ID.notify,
  APP_STACK_ID.profile,
];

export const getStackIndexFromStackId = (stackId: string) =>
  Math.max(TAB_STACK_IDS.indexOf(stackId), 0);

export const getStackIdFromStackIndex = (index: number): string =>
  TAB_STACK_IDS[index] ?? APP_STACK_ID.feed;

export function selectTab(index: number) {
  host.mergeOptions(TAB_ROOT_ID, {bottomTabs: {currentTabIndex: index}});
}

/**
 * Selects a tab; what is open on it stays open. A link may have opened the application over the sign-in
 * or the onboarding, which come before the tabs: there it leads back to them.
 */
export function backToTabRoot(index: number = APP_BOTTOM_TAB_INDEX.feed) {
  if (!host.isOpen(APP_STACK_ID.feed)) {
    host.popToRoot(Storage.currentScreenStackId).catch(() => {});
    return;
  }
  Storage.currentScreenStackId = TAB_STACK_IDS[index] ?? Storage.currentScreenStackId;
  selectTab(index);
}

export function setBadge(count: number) {
  if (count > 0) host.mergeOptions(APP_STACK_ID.inbox, {bottomTab: {badge: String(count)}});
}
