/*
 * Exercises the navigation module through its public entry, with the fake host recording
 * operations and raising events. The listeners are installed once and act on the shared `Storage`,
 * so each test starts signed in and on the feed stack. From there the tests follow pushes, modals,
 * the sign-in guard, tab changes, screen views and the way back, checking both the host calls and
 * the stack that `Storage` names.
 */
import {showAlert} from '@/platform/alert';
import type {ScreenLayout} from '@/platform/navigation/types';
import {Storage} from '@/session/Storage';
import {
  addLayoutProcessors,
  addOptionsProcessors,
  backToTabRoot,
  component,
  followSignIn,
  isLogin,
  Navigation,
  pushModal,
  pushSingleScreen,
  pushToPostDetail,
  pushToProductDetail,
  requireLogin,
  setBadge,
  stack,
} from '.';
import {host, pushed, raise} from './fakeHost';
import {goBack} from './goBack';
import {Screens} from './Screens';

jest.mock('@/platform/navigation', () => require('./fakeHost'));
jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));
jest.mock('@/platform/analytics', () => ({
  logEvent: jest.fn(async () => {}),
  logScreenView: jest.fn(async () => {}),
}));
const {logScreenView} = jest.requireMock('@/platform/analytics');

/**
 * `isLogin` needs both the flag and a user id, so the two helpers change them together.
 */
const signIn = () => Object.assign(Storage, {isLogin: true, user: {id: 1}});
const signOut = () => Object.assign(Storage, {isLogin: false, user: {}});

// Installed only once because the fake host keeps its listeners between tests. Repeating this
// before each test would make every event run several copies of the same handlers.
beforeAll(() => {
  addLayoutProcessors();
  addOptionsProcessors();
  followSignIn();
});

// `clearAllMocks` comes after `dismissModals`, so host calls made by this clean-up don't count in
// the test.
beforeEach(() => {
  Navigation.dismissModals();
  jest.clearAllMocks();
  signIn();
  Storage.currentScreenStackId = 'StackFeed';
});

describe('pushing', () => {
  // The mocks are declared without parameters, hence the cast to read the layout that was passed
  // as the second argument.
  const optionsOf = (call = 0) =>
    (host.push.mock.calls as unknown as [string, ScreenLayout][])[call]?.[1].options;

  // The first push is held open by keeping its `resolve`. Meanwhile the second must not reach the
  // host, but gets the first one's result, `chat-1`. Once that has arrived, the same screen can be
  // pushed again, which makes two host calls.
  it('shows one screen for a double tap, and the next one once it has arrived', async () => {
    let arrive = (_id: string) => {};
    host.push.mockImplementationOnce(() => new Promise(resolve => (arrive = resolve)));
    const first = Navigation.push('StackFeed', Screens.Chat);
    const second = Navigation.push('StackFeed', Screens.Chat);
    expect(host.push).toHaveBeenCalledTimes(1);

    arrive('chat-1');
    expect(await first).toBe('chat-1');
    expect(await second).toBe('chat-1');
    await Navigation.push('StackFeed', Screens.Chat);
    expect(host.push).toHaveBeenCalledTimes(2);
  });

  // A rejected push must release the double-tap guard as well, or the screen could not be opened
  // again.
  it('opens a screen again after a push that was refused', async () => {
    host.push.mockRejectedValueOnce(new Error('refused'));
    await expect(Navigation.push('StackFeed', Screens.Chat)).rejects.toThrow('refused');
    await Navigation.push('StackFeed', Screens.Chat);
    expect(host.push).toHaveBeenCalledTimes(2);
  });

  it('shows a title and a way back, which the caller can replace', async () => {
    pushSingleScreen('StackFeed', Screens.Suggestion, 'Gợi ý', {type: 1});
    expect(pushed()).toEqual([
      {stackId: 'StackFeed', name: 'suggestion', title: 'Gợi ý', hasTopBar: true, props: {type: 1}},
    ]);
    expect(optionsOf()?.topBar).toMatchObject({height: 50, leftButtons: [{id: '_GOBACK'}]});

    // The last argument is laid over the usual top bar: the empty list takes the back button away.
    // In the next push, `false` hides the bar and sets its height to 0.
    pushSingleScreen('StackFeed', Screens.Explore, '', {}, true, {leftButtons: []});
    expect(optionsOf(1)?.topBar?.leftButtons).toEqual([]);

    pushSingleScreen('StackFeed', Screens.ClassPlan, '', {courseId: 9}, false);
    expect(optionsOf(2)?.topBar).toMatchObject({height: 0, visible: false});
  });

  it('opens a video post in the video feed, and no post without an id', () => {
    pushToPostDetail(5, true, undefined, {position: 3});
    expect(pushed()).toMatchObject([
      {name: 'video_post', props: {initialItem: {id: 5}, analyticsTraits: {source_position: 3}}},
    ]);
    // An id of 0 counts as no id, so the host still has only the push of the video.
    pushToPostDetail(0);
    expect(host.push).toHaveBeenCalledTimes(1);
  });

  it('says that a product without an id does not exist', () => {
    pushToProductDetail(0);
    expect(showAlert).toHaveBeenCalledWith({
      title: 'Thông báo',
      message: 'Sản phẩm này không tồn tại!',
    });
    expect(host.push).not.toHaveBeenCalled();
  });
});

// The id belongs to the screen inside the stack. The given `topBar` replaces the usual group,
// while `modalPresentationStyle` remains from the defaults.
it('shows a modal under its screen id, by which it is dismissed', async () => {
  await pushModal(Screens.ImageViewModal, {images: []}, {topBar: {visible: true}});
  expect(host.showModal).toHaveBeenCalledWith(
    expect.objectContaining({
      kind: 'stack',
      children: [
        expect.objectContaining({
          id: 'modal_image_view',
          name: 'modal_image_view',
          props: {images: []},
          options: expect.objectContaining({
            topBar: {visible: true},
            modalPresentationStyle: 'overCurrentContext',
          }),
        }),
      ],
    }),
  );
});

// A finished layout comes back as the same object, so the shared props reach `Inbox`, which is
// given by id, but not `cart`.
it('builds a stack from ids and from layouts', () => {
  const cart = component(Screens.Cart, {popGesture: false});
  expect(component(cart)).toBe(cart);
  expect(stack(cart).children).toEqual([cart]);
  expect(stack([Screens.Inbox, cart], 'id', {}, {tab: 1}).children).toEqual([
    component(Screens.Inbox, undefined, {tab: 1}),
    cart,
  ]);
});

describe('the sign-in guard', () => {
  it.each([
    [true, {id: 1}, true],
    [true, {}, false],
    [true, undefined, false],
    [false, {id: 1}, false],
  ])('with the flag %p and the user %p it says %p', (flag, user, expected) => {
    Object.assign(Storage, {isLogin: flag, user});
    expect(isLogin()).toBe(expected);
  });

  it('runs the action, or shows the login and drops it, each time anew', () => {
    const action = jest.fn();
    requireLogin(action);
    expect(action).toHaveBeenCalledTimes(1);

    signOut();
    requireLogin(action);
    expect(action).toHaveBeenCalledTimes(1);
    expect(Storage.currentScreenStackId).toBe('StackLogin');

    // Closing the login brings back the stack that was current before it. The next guarded action
    // then shows the login again, which makes two modals in all.
    raise('modalDismissed', {componentId: 'StackLogin', componentName: 'login'});
    expect(Storage.currentScreenStackId).toBe('StackFeed');
    requireLogin(action);
    expect(host.showModal).toHaveBeenCalledTimes(2);
  });
});

it('keeps the current stack in step with the tab that the program selects', () => {
  backToTabRoot(2);
  expect(Storage.currentScreenStackId).toBe('StackStudy');
  // There is no tab 7, so the stack of tab 2 stays current.
  backToTabRoot(7);
  expect(Storage.currentScreenStackId).toBe('StackStudy');
});

it('leads back to the sign-in when a link was opened over it', () => {
  // Makes the host answer once that the component asked about is not open, as when the login has
  // taken the place of the tabs.
  host.isOpen.mockReturnValueOnce(false);
  Storage.currentScreenStackId = 'StackLogin';
  backToTabRoot(1);
  expect(host.popToRoot).toHaveBeenCalledWith('StackLogin');
  expect(Storage.currentScreenStackId).toBe('StackLogin');
});

it('sets no badge for nothing', () => {
  setBadge(0);
  expect(host.mergeOptions).not.toHaveBeenCalled();
});

// Tabs 0 to 2 open without a sign-in, while 3 and 4 need one. Index 9 has no stack id, so the
// handler keeps the current `StackFeed`.
describe('a selected tab', () => {
  it.each([
    [0, signOut, 'StackFeed'],
    [1, signOut, 'StackECommere'],
    [2, signOut, 'StackStudy'],
    [3, signIn, 'StackNotify'],
    [4, signIn, 'StackProfile'],
    [9, signIn, 'StackFeed'],
  ])('%i becomes the current stack', (selectedTabIndex, sign, stackId) => {
    sign();
    raise('tabSelected', {selectedTabIndex, unselectedTabIndex: 0});
    expect(Storage.currentScreenStackId).toBe(stackId);
    expect(host.setRoot).not.toHaveBeenCalled();
  });

  it.each([3, 4])('%i shows the login to a user who is signed out', selectedTabIndex => {
    signOut();
    // The user comes from tab 1. The handler names that tab's stack as current before it shows the
    // login, then selects tab 1 again in the host.
    raise('tabSelected', {selectedTabIndex, unselectedTabIndex: 1});
    expect(host.showModal).toHaveBeenCalledTimes(1);
    expect(host.mergeOptions).toHaveBeenCalledWith('bottom-tabs-root', {
      bottomTabs: {currentTabIndex: 1},
    });
    // The host reports that change too; the login stays the current stack.
    raise('tabSelected', {selectedTabIndex: 1, unselectedTabIndex: selectedTabIndex});
    expect(Storage.currentScreenStackId).toBe('StackLogin');
  });
});

// The user's own profile is recorded under the general profile id. The two screens that log their
// own tabs, and components that are not screens, leave both the stored id and the log untouched.
it.each([
  ['post_details', 'Component', 'post_details'],
  ['user_account_home', 'Component', 'user_profile'],
  ['account_list_following', 'Component', undefined],
  ['suggestion', 'Component', undefined],
  ['a_title', 'TopBarTitle', undefined],
])('records that %s (%s) came into view as %s', (componentName, componentType, recorded) => {
  Storage.currentScreenId = 'before';
  raise('appeared', {componentId: 'c1', componentName, componentType, props: {}});
  expect(Storage.currentScreenId).toBe(recorded ?? 'before');
  expect(logScreenView.mock.calls).toEqual(
    recorded ? [[{screen_name: recorded, screen_class: recorded}]] : [],
  );
});

it('goes back at the back button, and at no other', () => {
  raise('buttonPressed', {componentId: 'c1', buttonId: 'button_setting'});
  expect(host.pop).not.toHaveBeenCalled();
  raise('buttonPressed', {componentId: 'c1', buttonId: '_GOBACK'});
  expect(host.pop).toHaveBeenCalledWith('c1');
});

// All three ways of closing are refused once, so `goBack` runs through its whole loop. Only then
// does `isOpen` decide whether the application starts again, which shows as a call of `setRoot`.
it.each([
  ['leads home from the first screen of a root', true, 1],
  ['does nothing for a screen that is gone', false, 0],
])('the way back %s', async (_name, isOpen, starts) => {
  for (const close of [host.pop, host.dismissModal, host.dismissOverlay])
    close.mockRejectedValueOnce(new Error('refused'));
  host.isOpen.mockReturnValueOnce(isOpen);
  await goBack('component-1');
  expect(host.setRoot).toHaveBeenCalledTimes(starts);
});
