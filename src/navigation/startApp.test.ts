/*
 * Starts the application on a fake host and checks the root it sets: which tab is selected and
 * which screens lie on each stack. Launching notifications are placed in `NotificationServices`
 * beforehand, since `startApp` reads them from there while it builds the home tab. The push token
 * is faked too, to show that it is registered only after the root is set.
 */
import {refreshFCMToken} from '@/api/pushToken';
import type {ScreenLayout, TabsLayout} from '@/platform/navigation/types';
import {Storage} from '@/session/Storage';
import {host} from './fakeHost';
import {component} from './layouts';
import {NotificationServices} from './push';
import {Screens} from './Screens';
import {startApp} from './startApp';

jest.mock('@/platform/navigation', () => require('./fakeHost'));
jest.mock('@/api/pushToken', () => ({refreshFCMToken: jest.fn(async () => {})}));

const orders = component(Screens.OrderList);

/** The stacks of the tab root by id, each with the screens on it. */
function shownStacks() {
  const [root] = host.setRoot.mock.lastCall as unknown as [TabsLayout];
  return {
    selected: root.options?.bottomTabs?.currentTabIndex,
    stacks: root.children.map(({id, children}) => [
      id,
      ...children.map(({name}: ScreenLayout) => name),
    ]),
  };
}

// `startApp` drops the notification only once the root is set, so a leftover could reach the next
// test.
beforeEach(() => {
  jest.clearAllMocks();
  NotificationServices.initialNotificationOpened = undefined;
});

const launchedBy = (url: string) => {
  NotificationServices.initialNotificationOpened = {
    userInteraction: true,
    foreground: false,
    data: {url},
    finish() {},
  };
};

const tabs = [
  ['StackFeed', 'feed_zuzider'],
  ['StackECommere', 'ec_home'],
  ['StackStudy', 'course_v2'],
  ['StackNotify', 'notif_home'],
  ['StackProfile', 'account_setting'],
];
/**
 * Copies the changed row and leaves `tabs` as it is: index 2 gives 'StackStudy', 'course_v2' and
 * then the new name on top.
 */
const withOnTop = (index: number, name: string) =>
  tabs.map((stack, i) => (i === index ? [...stack, name] : stack));

it('shows the five tabs and then registers the push token', async () => {
  await startApp();
  expect(shownStacks()).toEqual({selected: 0, stacks: tabs});
  expect(Storage.currentScreenStackId).toBe('StackFeed');
  expect(refreshFCMToken).toHaveBeenCalled();
});

// The personal tab is selected like the others, but the extra screen is dropped there.
it.each([
  [0, 'StackFeed', withOnTop(0, 'ec_my_orders')],
  [2, 'StackStudy', withOnTop(2, 'ec_my_orders')],
  [4, 'StackProfile', tabs],
])('puts extra screens on tab %i, which is selected', async (index, stackId, stacks) => {
  await startApp([orders], index);
  expect(shownStacks()).toEqual({selected: index, stacks});
  expect(Storage.currentScreenStackId).toBe(stackId);
});

it('puts the screen of the launching notification on the home tab', async () => {
  launchedBy('https://own.vn/?action=chat&conversation_id=9&action_user=12');
  await startApp();
  expect(shownStacks().stacks).toEqual(withOnTop(0, 'chat_conversation'));
});

// In the first address `50%25` decodes to `50%`, which would throw if decoded again; the second
// holds a bare `%`. Whether reading fails or finds no screen, the plain tabs must appear.
it.each(['https://own.vn/?action=chat&t=50%25', 'https://own.vn/%', '://'])(
  'starts all the same when the launching notification is broken: %s',
  async url => {
    launchedBy(url);
    await startApp();
    expect(shownStacks().stacks).toEqual(tabs);
  },
);

it('registers no token when the root can not be set', async () => {
  // The refusal holds for one call. `startApp` catches it and returns early, so the await below
  // does not throw.
  host.setRoot.mockRejectedValueOnce(new Error('refused'));
  await startApp();
  expect(refreshFCMToken).not.toHaveBeenCalled();
});
