/*
 * Renders the whole banner card and follows taps on its pictures and its button to where they
 * lead. Navigation, analytics and the opener are faked, so each case compares the pushed screens,
 * the addresses opened outside and the logged events. The login state and the current stack come
 * from the shared `Storage`, which is set again before each test.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import type {FeedBanner} from '@/api/feed/records';
import {CONTENT_TYPES} from '@/config/constants/content';
import {host, pushed} from '@/navigation/fakeHost';
import {leaveSignIn} from '@/navigation/signInAgain';
import {logEvent} from '@/platform/analytics';
import {open} from '@/platform/opener';
import {Storage} from '@/session/Storage';
import {BannerCard} from '.';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/analytics', () => ({logEvent: jest.fn(async () => {})}));
jest.mock('@/platform/opener', () => ({
  canOpen: jest.fn(async () => true),
  open: jest.fn(async () => {}),
}));

const page = 'https://a.vn/x';
const banner = (id: number, fields: Partial<FeedBanner> = {}): FeedBanner => ({id, ...fields});
const show = (...banners: FeedBanner[]) =>
  render(<BannerCard banners={banners} position="2" />).container;
/**
 * Places for `at()`: the pictures are rendered before the button, so the first control is a
 * picture and the last is the button.
 */
const [PICTURE, BUTTON] = [0, -1];
const controlAt = (place: number) => screen.getAllByRole('button').at(place) as Element;
const logged = () => jest.mocked(logEvent).mock.calls.map(([name]) => name);

beforeEach(() => {
  jest.clearAllMocks();
  // `openTarget` pushes the editor onto the stack named here.
  Object.assign(Storage, {isLogin: true, user: {id: 1}, currentScreenStackId: 'StackFeed'});
});

// The last title that isn't empty wins, so ['A', '', ''] gives 'A'; the standing invitation
// appears only when there is none.
it.each([
  [['A', '', 'C'], 'C'],
  [['A', '', ''], 'A'],
  [['', ''], 'ĐẶT CÂU HỎI CÙNG CHUYÊN GIA'],
])('titles %j give the button "%s"', (titles, expected) => {
  show(...titles.map((title, id) => banner(id, {title})));
  expect(controlAt(BUTTON).textContent).toBe(expected);
});

it('shows nothing at all without banners', () => {
  expect(show().innerHTML).toBe('');
});

// A picture uses its own banner's fields. The button takes the type of the last banner and the
// last address found: type 100 from the second banner with the address of the first opens the page
// outside.
it.each([
  ['picture in the application', PICTURE, [{endPointType: 11, endPointUrl: page}], 'web_view'],
  ['picture without address', PICTURE, [{endPointType: 11}], 'editor_home'],
  ['picture of another type', PICTURE, [{endPointType: 3, endPointUrl: page}], 'editor_home'],
  ['picture outside', PICTURE, [{endPointType: 100, endPointUrl: page}], undefined],
  [
    'button: the last type, the last address',
    BUTTON,
    [{endPointType: 11, endPointUrl: page}, {endPointType: 100}],
    undefined,
  ],
  ['button without address', BUTTON, [{endPointType: 100}], 'editor_home'],
])('%s', async (_case, control, banners, screenId) => {
  show(...banners.map((fields, id) => banner(id, fields)));
  const pressed = controlAt(control);
  fireEvent.click(pressed);
  // The second tap must neither open nor log anything more.
  fireEvent.click(pressed);
  await act(async () => {});
  expect(pushed().map(({name}) => name)).toEqual(screenId ? [screenId] : []);
  expect(jest.mocked(open).mock.calls).toEqual(screenId ? [] : [[page]]);
  expect(logged()).toEqual([
    'vml_ad_click',
    ...(screenId === 'editor_home' ? ['editor_open'] : []),
    ...(screenId === 'web_view' ? ['webview_open'] : []),
  ]);
});

// The button passes its title on to `openTarget`, which asks for a question only when there is
// none.
it.each([
  [undefined, CONTENT_TYPES.question],
  ['Chia sẻ cùng các mẹ', undefined],
])('a banner with the title %j opens the editor for posts of type %j', (title, contentType) => {
  show(banner(1, {title}));
  fireEvent.click(controlAt(BUTTON));
  expect(pushed()[0]?.props.contentType).toBe(contentType);
});

// Both the report and the opening wait inside `requireLogin`, so a guest's tap reaches neither.
it('leads a guest to the login and reports nothing', () => {
  Storage.isLogin = false;
  show(banner(1));
  fireEvent.click(controlAt(PICTURE));
  // Leaves the first sign-in, so that the tap on the button can bring up a second modal.
  leaveSignIn();
  fireEvent.click(controlAt(BUTTON));
  expect(host.showModal).toHaveBeenCalledTimes(2);
  expect([logged(), pushed()]).toEqual([[], []]);
});
