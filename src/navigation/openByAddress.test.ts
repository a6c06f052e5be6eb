/*
 * Checks how a launch link or a page query leads to a pushed screen or a modal. Each test sets the
 * query, runs `openByAddress` against the fake host and reads the calls recorded there.
 */
import {launchLink, pageQuery} from '@/platform/pageOrigin';
import {Storage} from '@/session/Storage';
import {host, pushed} from './fakeHost';
import {openByAddress} from './openByAddress';

jest.mock('@/platform/navigation', () => require('./fakeHost'));
jest.mock('@/platform/pageOrigin', () => ({
  ...jest.requireActual('@/platform/pageOrigin'),
  pageQuery: jest.fn(),
  launchLink: jest.fn(async () => undefined),
}));
/**
 * The mock below is a plain copy of the settings module, so tests can switch `isLocalService`; it
 * is reset before each test.
 */
const settings = jest.requireMock('@/platform/settings');
jest.mock('@/platform/settings', () => ({...jest.requireActual('@/platform/settings')}));

const open = (query: string) => {
  jest.mocked(pageQuery).mockReturnValue(query);
  return openByAddress();
};

beforeEach(() => {
  jest.clearAllMocks();
  settings.isLocalService = true;
  Storage.currentScreenStackId = 'StackFeed';
});

it('puts a screen on the current stack with its props', async () => {
  await open(`?screen=class_profile&props=${encodeURIComponent('{"classId":5}')}`);
  expect(pushed()).toMatchObject([
    {stackId: 'StackFeed', name: 'class_profile', props: {classId: 5}},
  ]);
});

it('follows a link of the web site', async () => {
  // Applies to one call only; later tests get the default of no link, and so reach the query.
  jest.mocked(launchLink).mockResolvedValueOnce('https://own.vn/post/3001');
  await open('');
  expect(pushed()).toMatchObject([
    {stackId: 'StackFeed', name: 'post_details', props: {postId: '3001'}},
  ]);
});

// Covers the `modal_` prefix, the same prefix in other letter case, and an id that has to be
// listed by name.
it.each(['modal_video', 'Modal_Wheel_Spin_Fail', 'post_report'])(
  'shows %s as a modal',
  async id => {
    await open(`?screen=${id}`);
    expect(host.showModal).toHaveBeenCalledTimes(1);
    expect(host.push).not.toHaveBeenCalled();
  },
);

// `constructor` finds nothing because the query is compared with the screen ids, not used as an
// object key. The broken JSON makes `openWithProps` reject, which `openByAddress` swallows.
it.each([
  '',
  '?screen=',
  '?screen=nowhere',
  '?screen=constructor',
  '?screen=inbox&props={',
  '?props={}',
])('ignores "%s"', async query => {
  await open(query);
  expect(host.push).not.toHaveBeenCalled();
});

it('opens nothing when the service is not on this machine', async () => {
  settings.isLocalService = false;
  await open('?screen=inbox');
  expect(host.push).not.toHaveBeenCalled();
});
