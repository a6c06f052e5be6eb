/*
 * Tests what is told to analytics: which posts count as seen, and how posts and users are turned
 * into texts. `logEvent` is a mock whose recorded calls are the evidence, while the bus is the
 * real one. The user is set before each test because `impressionOf` takes it from `Storage`.
 */
import {renderHook} from '@testing-library/react';
import type {PostRow} from '@/api/feed/records';
import {logEvent} from '@/platform/analytics';
import {subscribe} from '@/session/bus';
import {Storage} from '@/session/Storage';
import type {DisplayedRow} from './displayedRows';
import {impressionOf} from './impressionOf';
import {userProperties} from './useAnalyticsIdentity';
import {useImpressions} from './useImpressions';

jest.mock('@/platform/analytics', () => ({logEvent: jest.fn(async () => {})}));

const post = (id: number, data: Partial<PostRow['data']> = {}): PostRow => ({
  type: 'normalPost',
  id,
  data: {id, colorBackground: '#fff', ...data},
});
/**
 * Ids of the reported posts in order of reporting, as texts, since `impressionOf` turns them into
 * strings.
 */
const logged = () => jest.mocked(logEvent).mock.calls.map(([, params]) => params?.post_id);

beforeEach(() => {
  jest.clearAllMocks();
  Storage.user = {id: 1};
});

it('reports the upper of the posts in view, once until it is told to forget', () => {
  const rows: DisplayedRow[] = [
    {id: 999999, type: 'feedCourse', data: {configFeedCourse: 'A'}},
    {...post(5), type: 'videoPost'},
    post(6),
    post(7),
  ];
  const heard = jest.fn();
  subscribe('FEED_COURSE_IMPRESSION', heard);
  const {result} = renderHook(() => useImpressions({tabName: 'Cộng đồng', rowsAbove: 1}));
  // Plays the part of the list by calling the handler directly, so the thresholds for visible
  // share and viewing time have no say here.
  const see = (...indexes: number[]) => {
    const viewableItems = indexes.map(index => ({
      index,
      item: rows[index] as DisplayedRow,
      isViewable: true,
      key: '',
      timestamp: 0,
    }));
    result.current.pairs[0]?.onViewableItemsChanged?.({viewableItems, changed: viewableItems});
  };

  // The card is announced on the bus, but the video post is passed over, so nothing is logged.
  see(0, 1);
  // Handed over out of order: sorted it is 0, 2, 3, and the first normal post is 6. Post 7 isn't
  // reported although it is in view.
  see(3, 0, 2);
  // Post 6 is still the upper one and known already, so the handler stops there and doesn't move
  // on to 7.
  see(2, 3);
  expect([heard.mock.calls.length, logged()]).toEqual([2, ['6']]);
  see(3);
  result.current.forget();
  see(2);
  expect(logged()).toEqual(['6', '7', '6']);
  // Post 6 is row 2, and one row stands above the posts: 2 - 1 = 1.
  expect(logEvent).toHaveBeenCalledWith(
    'post_impression',
    expect.objectContaining({post_position: '1'}),
  );
});

it('tells missing values of a post apart', () => {
  const place = {tabName: 'T', position: 3};
  const bare = impressionOf(post(5), place);
  expect(bare).toMatchObject({ad_id: 'null', ad_type: 'null', author_name: 'undefined'});
  expect(bare).not.toHaveProperty('item_id');
  // The empty list of images has length 0 and so falls through to the video.
  const ad = {ads: {id: 3, type: 5}, products: [{id: 1}, {id: 2}], videos: [{}], images: []};
  expect(impressionOf(post(5, ad), place)).toMatchObject({
    is_ad: 'true',
    ad_type: 'Banner',
    item_id: '1,2',
    post_attachement: 'video',
  });
});

it('describes a user by texts, "0" where nothing is known', () => {
  const {user_id, ...unknown} = userProperties({id: 7});
  expect(user_id).toBe('7');
  expect(new Set(Object.values(unknown))).toEqual(new Set(['0']));
  // Months count from 0, so this is 9 March, in seconds as `dateOf` expects. Noon UTC keeps the
  // local date the same in time zones less than twelve hours away. The due date is read day first:
  // 8 July.
  const family = {
    children: [{info: {birthdate: Date.UTC(2024, 2, 9, 12) / 1000}}],
    pregnant: {dueDate: '08-07-2027'},
  } as Parameters<typeof userProperties>[1];
  expect(userProperties({id: 7, phone: '0912'}, family)).toMatchObject({
    user_phone: '0912',
    baby_info: '2024/03/09',
    has_baby: '1',
    is_pregnant: '1',
    pregnant_info: '2027/07/08',
  });
});
