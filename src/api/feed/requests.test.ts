/*
 * Checks how a page of the feed is put together from three reads: posts, sponsored posts and
 * banners. `serve` decides what each read is answered with, and `asked` tells which addresses were
 * requested. The cases cover the order of the rows, what happens when a read fails, and the
 * advertising settings that are loaded once.
 */
import {fetchAndActivate, getText} from '@/platform/remoteConfig';
import {Storage} from '@/session/Storage';
import {request} from '../request';
import {fetchFeedPosts, fetchFeedPostsWithoutAds, requestCourseAdConfigs} from './requests';

jest.mock('../request', () => ({request: jest.fn()}));
jest.mock('@/platform/remoteConfig', () => ({
  setFetchSettings: jest.fn(async () => {}),
  setDefaults: jest.fn(async () => {}),
  fetchAndActivate: jest.fn(async () => {}),
  getText: jest.fn(),
}));

const PATH = 'v1/feed/discoveryV2';
const posts = (...ids: number[]) => ids.map(id => ({id}));
const ad = (position: number, id: number) => ({position, post: {id, ads: {id: 1}}});

type Served = {posts?: unknown; ads?: unknown; banners?: unknown; status?: number};

/** What each read is answered with; an error is a failed read. */
function serve({posts, ads = [], banners = [], status = 1}: Served) {
  // The banner pattern has to be tried first, because "feeds/ads/banner" matches the pattern for
  // sponsored posts too.
  jest.mocked(request).mockImplementation(async address => {
    const data = /ads\/banner/.test(address) ? banners : /feeds\/ads/.test(address) ? ads : posts;
    if (data instanceof Error) throw data;
    return {status, data};
  });
}
const asked = () =>
  jest.mocked(request).mock.calls.map(([address]) => address.replace(/^.*\/api\//, ''));

// This clears the recorded calls but not the implementations, so a case has to call `serve` for
// answers of its own.
beforeEach(() => jest.clearAllMocks());

it('asks for banners on the first page only, and for nothing without a path', async () => {
  serve({posts: []});
  expect(await fetchFeedPosts(0, '')).toEqual([]);
  expect(asked()).toEqual([]);
  await fetchFeedPosts(0, PATH);
  expect(asked()).toEqual([
    `${PATH}?skipAds=1&offset=0&limit=20&tab=1`,
    'feeds/ads?offset=0&limit=20',
    'feeds/ads/banner',
  ]);
  jest.clearAllMocks();
  await fetchFeedPosts(20, PATH);
  await fetchFeedPosts(undefined, PATH);
  expect(asked().filter(address => address.includes('banner'))).toEqual([]);
  // Each of the two pages asks for posts and then for ads, so index 2 is the posts request of the
  // page without an offset, which starts at 0.
  expect(asked()[2]).toContain('offset=0');
});

// Two ads for position 1 are inserted in turn, so 8 pushes 7 back. At offset 20, position 21 is
// index 1 of the page, and position 4 is moved up to index 0. Post 3, put in front as an ad, loses
// its later place.
it.each([
  ['in the order of the answer', 0, [ad(1, 7), ad(1, 8)], [1, 8, 7, 2, 3]],
  ['past the end', 0, [ad(50, 7)], [1, 2, 3, 7]],
  ['once, where it stands first', 0, [ad(0, 3)], [3, 1, 2]],
  ['counted from the start of the feed', 20, [ad(21, 7)], [1, 7, 2, 3]],
  ['no earlier than the page', 20, [ad(4, 7)], [7, 1, 2, 3]],
])('puts a sponsored post %s', async (_where, offset, ads, expected) => {
  serve({posts: posts(1, 2, 3), ads});
  expect((await fetchFeedPosts(offset, PATH)).map(({id}) => id)).toEqual(expected);
});

// Banner 11 has no position and gets 2. Rows go in by rising position: 2 first, then 5, which
// counts the row already added, then 90, which lands at the end. The other way round, the row at 2
// would push the one at 5 to index 6.
it('gathers banners by position, each group at that index of the finished page', async () => {
  serve({
    posts: posts(1, 2, 3, 4, 5),
    banners: [{id: 10, position: 5}, {id: 11}, {id: 12, position: 5}, {id: 13, position: 90}],
  });
  const page = await fetchFeedPosts(0, PATH);
  expect(page.map(({id}) => id)).toEqual([1, 2, '2', 3, 4, '5', 5, '90']);
  expect(page[2]).toMatchObject({
    type: 'adBanner',
    data: {id: '2', banners: [{id: 11, position: 2}]},
  });
  expect(page[5]).toMatchObject({data: {banners: [{id: 10}, {id: 12}]}});
});

// An empty list of videos makes a normal post. The second post with id 2 has no videos and is
// dropped, so the row keeps the type of the first.
it('tells videos from other posts and gives each a background', async () => {
  serve({posts: [{id: 1, videos: []}, {id: 2, videos: [{}]}, {id: 2}]});
  expect(await fetchFeedPostsWithoutAds(0, PATH)).toEqual([
    {
      type: 'normalPost',
      id: 1,
      data: expect.objectContaining({colorBackground: expect.any(String)}),
    },
    {type: 'videoPost', id: 2, data: expect.anything()},
  ]);
  expect(asked()).toEqual([`${PATH}?skipAds=1&offset=0&limit=20&tab=2`]);
});

it.each<[string, Served]>([
  ['nothing', {ads: null, banners: null}],
  ['an error', {ads: new Error('502'), banners: new Error('502')}],
])('stands with %s between its posts', async (_what, between) => {
  serve({posts: posts(1), ...between});
  expect(await fetchFeedPosts(0, PATH)).toHaveLength(1);
});

// The last case has an accepted answer without posts; it fails only because an ad came with it.
it.each<[string, Served]>([
  ['refused', {posts: null, status: 0}],
  ['lost', {posts: new Error('502')}],
  ['missing beside their ads', {posts: null, ads: [ad(0, 7)]}],
])('fails when its posts are %s', async (_how, served) => {
  serve(served);
  await expect(fetchFeedPosts(0, PATH)).rejects.toThrow();
});

// "null" can be parsed but is no record, and "{broken" can't be parsed; both end in the built-in
// settings.
it.each([
  ['{"enableOnIOS":true}', {enableOnIOS: true}],
  ['null', {enableOnAndroid: true, enableOnIOS: false}],
  ['{broken', {enableOnAndroid: true, enableOnIOS: false}],
])('keeps the course ads of %s for the run', async (text, expected) => {
  // Settings left by an earlier case would make the call return before it fetches anything.
  Storage.courseRegisterAdConfig = null;
  jest.mocked(getText).mockReturnValue(text);
  await requestCourseAdConfigs();
  await requestCourseAdConfigs();
  expect(Storage.courseRegisterAdConfig).toMatchObject(expected);
  expect(fetchAndActivate).toHaveBeenCalledTimes(1);
});
