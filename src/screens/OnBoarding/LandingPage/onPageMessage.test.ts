/*
 * Sends page messages through the real `onPageMessage` and looks at what comes out: dispatched
 * actions, logged events and calls to the faked navigation host. No store runs behind `dispatch`,
 * so a trial stays open until a test answers it through the callbacks in its payload. The two
 * arrays and `Storage` are shared by the tests and are set anew before each.
 */
import {host} from '@/navigation/fakeHost';
import {logEvent} from '@/platform/analytics';
import type {ScreenLayout, TabsLayout} from '@/platform/navigation/types';
import {Storage} from '@/session/Storage';
import {requestCourseTrial} from '@/store/courses/actions';
import {logOnBoardingSuccessStatus} from '@/store/onBoarding';
import {type LandingPage, onPageMessage} from './onPageMessage';

// The factory calls `require` because Jest lifts `jest.mock` above the imports, where an imported
// name can't be used yet.
jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/analytics');
jest.mock('@/api/survey/requests', () => ({sendOnBoardingOTP: async () => ({})}));
jest.mock('@/api/pushToken', () => ({refreshFCMToken: jest.fn()}));

type Trial = ReturnType<typeof requestCourseTrial.request>['payload'];

/**
 * Trial requests are kept apart from other actions, since their payloads hold the callbacks with
 * which a test plays the service.
 */
const trials: Trial[] = [];
const other: unknown[] = [];

const aPage = (fields: Partial<LandingPage> = {}): LandingPage => ({
  componentId: 'landing',
  courseId: 31,
  courseType: 2,
  user: {name: 'Mẹ Lan', phone: '0912345678'},
  dispatch: ((action: {type: string; payload: Trial}) => {
    if (requestCourseTrial.request.match(action)) trials.push(action.payload);
    else other.push(action);
  }) as LandingPage['dispatch'],
  log: jest.fn(async () => {}),
  close: jest.fn(),
  runScript: jest.fn(),
  ...fields,
});

/**
 * A timer fires only after the promise callbacks already queued, and those they queue in turn,
 * have run. The handlers return before their work is done, so the tests wait here before they
 * look.
 */
const settle = () => new Promise(resolve => setTimeout(resolve));

// The arrays are emptied in place, because the `dispatch` of `aPage` pushes into these very
// objects.
beforeEach(() => {
  jest.clearAllMocks();
  trials.length = 0;
  other.length = 0;
  Object.assign(Storage, {user: {id: 42}, isLogin: true, currentScreenStackId: 'StackStudy'});
});

// Name and phone become fields of their own. The rest is joined into the message: the user's own
// words first without a label, then `url` and `weeks` with theirs, while the empty `goal` is
// dropped.
it('puts what the user wrote into words, in the order of the page', async () => {
  const data = {
    url: 'https://a.vn/b?c=1',
    name: 'Lan',
    phone: '0987654321',
    message: 'Gọi buổi tối',
    goal: '',
    weeks: 12,
  };
  onPageMessage({type: 'submitOnBoarding', data}, aPage());
  expect(trials).toMatchObject([
    {
      name: 'Lan',
      phone: '0987654321',
      message: 'Gọi buổi tối. url: https://a.vn/b?c=1. weeks: 12',
      disableLead: undefined,
    },
  ]);
  expect(other).toEqual([logOnBoardingSuccessStatus()]);
  // The answer ends the request, so that no busy box is left for the next test.
  trials[0]?.callbackSuccess?.({});
  await settle();
});

// Types 2 and 4 with different ids show both sides of the choice by id. The row without a type
// expects no screen at all, neither pushed nor in a new root.
it.each([
  [1, 31, 'course_content', ''],
  [5, 7, 'course_content', ''],
  [2, 31, 'course_onboarding', 'KHÓA HỌC THAI GIÁO'],
  [4, 41, 'daily_practice_course_listing', ''],
  [undefined, 31, undefined, ''],
])('opens a course of type %s with id %s in %s', async (courseType, courseId, screen, title) => {
  // The trial is refused on purpose: the course must open even so. `at(-1)` picks the latest
  // request, as this runs twice in each case.
  const open = async () => {
    onPageMessage({type: 'navigateToCourseDetail', data: {}}, aPage({courseType, courseId}));
    await settle();
    trials.at(-1)?.callbackError?.('refused');
    await settle();
  };
  const describe = (layout?: ScreenLayout) =>
    layout && [layout.name, layout.options?.topBar?.title?.text ?? '', layout.props];
  const expected = screen && [screen, title, expect.objectContaining({courseId, courseType})];

  await open();
  const [, pushed] = (host.push.mock.calls as unknown[][])[0] ?? [];
  expect(describe(pushed as ScreenLayout | undefined)).toEqual(expected);

  // The second round starts within the onboarding, where the course comes in a new root rather
  // than by a push.
  Storage.currentScreenStackId = 'OnBoarding';
  await open();
  const [root] = (host.setRoot.mock.calls as unknown[][])[0] ?? [];
  // The tab at index 2 is the study tab. Its first child is the tab's own root, and the course
  // lies over it as the second.
  const study = (root as TabsLayout | undefined)?.children[2];
  expect(describe(study?.children[1])).toEqual(expected);
  expect(host.dismissModal).toHaveBeenCalledTimes(2);
});

// Only the second trial is answered, yet both boxes must go. The first message also asked to open
// its course; as its request was replaced rather than answered, nothing may be pushed.
it('takes every busy box away when a second request replaces the first', async () => {
  const page = aPage();
  onPageMessage({type: 'navigateToCourseDetail', data: {}}, page);
  onPageMessage({type: 'submitOnBoarding', data: {}}, page);
  trials[1]?.callbackSuccess?.({product: {id: 1}});
  await settle();
  expect(host.showModal).toHaveBeenCalledTimes(2);
  expect(host.dismissModal).toHaveBeenCalledTimes(2);
  expect(host.push).not.toHaveBeenCalled();
});

// The product's id stays the number 12, while the course's id 31 and the status 1 are logged as
// text.
it('reports a trial with the id of its product as a number', async () => {
  onPageMessage({type: 'submitOnBoarding', data: {}}, aPage());
  trials[0]?.callbackSuccess?.({product: {id: 12}, status: {status: 1}});
  await settle();
  expect(logEvent).toHaveBeenCalledWith(
    'trial_submit',
    expect.objectContaining({product_id: 12, course_id: '31', status: '1'}),
  );
});

// A reason that is a string is shown as it stands. An `Error` isn't meant for the user, so the
// general words take its place.
it.each([
  ['the reason that the service gave', 'Số điện thoại không hợp lệ', 'Số điện thoại không hợp lệ'],
  ['its own words when there is none', new Error('No course'), 'Đăng ký học thử thất bại!'],
])('tells of a failed trial with %s', async (_case, reason, message) => {
  onPageMessage({type: 'submitOnBoarding', data: {}}, aPage());
  trials[0]?.callbackError?.(reason);
  await settle();
  const [toast] = (host.showOverlay.mock.calls as unknown[][])[0] ?? [];
  expect(toast).toMatchObject({name: 'toast', props: {message}});
});

// Asking for a code also requests a trial on the side. Its refusal must not show, as the user is
// waiting for the code.
it('says nothing of a trial that failed when only a code was asked for', async () => {
  const data = {action: 'sendOtp', param1: '0912345678'};
  onPageMessage({type: 'genericOnBoarding', data}, aPage());
  trials[0]?.callbackError?.('Hết lượt học thử');
  await settle();
  expect(host.showOverlay).not.toHaveBeenCalled();
});

it('ignores messages that lack their data, and any it does not know', async () => {
  const page = aPage();
  // `constructor` is a name that every plain object inherits, so a handler looked up by type in an
  // object would wrongly find one.
  const types =
    'finishOnBoarding skipOnBoarding gotoCourseTab navigateToCourseDetail submitOnBoarding pressNextOnBoarding genericOnBoarding constructor';
  for (const type of types.split(' ')) onPageMessage({type}, page);
  await settle();
  expect([...trials, ...other]).toEqual([]);
  expect(page.log).not.toHaveBeenCalled();
});

// Neither message brings a `url`, and the link can't be opened here, so both end the onboarding
// with a new root.
it('ends the onboarding with a page that sends nothing but its last message', async () => {
  const data = {deeplink: 'intent://x'};
  for (const type of ['pressNextThankYouPage', 'handleDeeplink'])
    onPageMessage({type, data}, aPage());
  await settle();
  expect(other).toEqual([logOnBoardingSuccessStatus(), logOnBoardingSuccessStatus()]);
  expect(host.setRoot).toHaveBeenCalledTimes(2);
});
