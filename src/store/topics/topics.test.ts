/*
 * Tests the topics through a real store, with the two functions that send requests mocked. Each
 * test dispatches an action or a thunk, lets the pending promises settle, and then checks the
 * addresses asked for, the callbacks or the `topicFeature` slice. The first tests cover a topic's
 * highlighted posts, its tab with sponsored posts and its profile. The last ones cover the paged
 * list of featured topics, where the order in which answers arrive matters.
 */
import {get} from '@/api/client';
import {request} from '@/api/request';
import {initializeStore} from '@/store';
import {getTopicProfileInfo, getTopicProfileTabData, loadDataTopicHighlight} from './actions';
import {loadTopicFeatureData} from './featuredTopics';

jest.mock('@/api/request', () => ({request: jest.fn()}));
// Only `get` is replaced; the other exports of the client stay real.
jest.mock('@/api/client', () => ({...jest.requireActual('@/api/client'), get: jest.fn()}));

const settle = () => new Promise(resolve => setTimeout(resolve));
/**
 * Cuts everything up to the last `/api/`, so the expectations don't depend on the host.
 */
const pathOf = (address: string) => address.replace(/^.*\/api\//, '');
const asked = (client: typeof get | typeof request) =>
  jest.mocked(client).mock.calls.map(([address]) => pathOf(address));

let store = initializeStore();
beforeEach(() => {
  jest.resetAllMocks();
  store = initializeStore();
});

// Course 0 counts as no course: it gives the same path as undefined. A real course adds `getAds=1`
// along with its id.
it.each([
  [undefined, 'clubs/7/postHightLight?offset=0&limit=30'],
  [0, 'clubs/7/postHightLight?offset=0&limit=30'],
  [31, 'clubs/7/postHightLight?offset=0&limit=30&courseId=31&getAds=1'],
])('asks for the posts that a topic puts forward, course %s', async (courseId, path) => {
  // The answer has no `data`, and the callback must still get an empty list.
  jest.mocked(request).mockResolvedValue({status: 1});
  const onSuccess = jest.fn();
  store.dispatch(loadDataTopicHighlight(7, 0, 30, onSuccess, undefined, courseId));
  await settle();
  expect(asked(request)).toEqual([path]);
  expect(onSuccess).toHaveBeenCalledWith([]);
});

describe('the posts of a topic tab', () => {
  const posts = [{id: 1}, {id: 2}, {id: 3}, {id: 4}];
  const load = async (ads: unknown) => {
    // Posts and sponsored posts come through the same mock, told apart by `/ads/` in the address.
    // The status 0 on the sponsored ones is deliberate: they are used all the same.
    jest
      .mocked(request)
      .mockImplementation(async address =>
        address.includes('/ads/') ? {status: 0, data: ads} : {status: 1, data: posts},
      );
    const callbackSuccess = jest.fn();
    const filters = {sort: 'new'};
    const tab = {topicId: 7, relative: 'child', filters, offset: 0, limit: 10, callbackSuccess};
    store.dispatch(getTopicProfileTabData.request(tab));
    await settle();
    return callbackSuccess.mock.calls[0][0].map(({id}: {id: number}) => id);
  };

  it('holds sponsored ones in their places', async () => {
    const ads = [
      {position: 3, post: {id: 90}},
      {position: 40, post: {id: 91}},
    ];
    // Position 3 puts 90 behind the first three posts. Position 40 lies beyond the four posts, so
    // 91 goes to the end.
    expect(await load(ads)).toEqual([1, 2, 3, 90, 4, 91]);
    expect(asked(request)).toEqual([
      'topics/7/child/post?offset=0&limit=10&sort=new',
      'ads/topics/7?offset=0&limit=20',
    ]);
  });

  it('comes without them when they can not be read', async () => {
    expect(await load(undefined)).toEqual([1, 2, 3, 4]);
  });
});

it('reads a topic together with its filters, whatever the status of those', async () => {
  // The answers are used up in the order of the calls: the topic first, then its filters. Filters
  // without data reach the callback as null and don't turn the success into a failure.
  jest
    .mocked(get)
    .mockResolvedValueOnce({status: 1, data: {id: 7}})
    .mockResolvedValueOnce({status: 0});
  const callbackSuccess = jest.fn();
  store.dispatch(getTopicProfileInfo.request({topicId: 7, callbackSuccess}));
  await settle();
  expect(asked(get)).toEqual(['clubs/7', 'topics/7/parent/filter']);
  expect(callbackSuccess).toHaveBeenCalledWith({id: 7}, null);
});

describe('the featured topics', () => {
  const shown = () => store.getState().topicFeature;

  it('drops the next page that a refresh has overtaken, and tells who asked for it', async () => {
    // Holds the resolvers in the order of asking, so that the test can answer the second request
    // before the first.
    const answers: ((data: unknown[]) => void)[] = [];
    jest.mocked(get).mockImplementation(
      () =>
        new Promise(resolve => {
          answers.push(data => resolve({status: 1, data}));
        }),
    );
    const onMore = jest.fn();
    const onMoreFailed = jest.fn();
    store.dispatch(loadTopicFeatureData(20, 20, false, true, onMore, onMoreFailed));
    store.dispatch(loadTopicFeatureData(0, 20, true));
    // Each start action sets its own flag and leaves the other alone, so both are true while both
    // requests are open.
    expect(shown()).toMatchObject({isLoadMore: true, isRefresh: true});
    answers[1]?.([{id: 1}]);
    await settle();
    // This page belongs to request 1 while the latest is 2, so it is not stored, and its asker
    // gets `onError` instead of `onSuccess`.
    answers[0]?.([{id: 21}]);
    await settle();
    expect(shown()).toEqual({
      isLoading: false,
      isRefresh: false,
      isLoadMore: false,
      topicFeatureData: [{id: 1}],
    });
    expect([onMore.mock.calls.length, onMoreFailed.mock.calls.length]).toEqual([0, 1]);
  });

  it('keeps what it has when a page can not be read', async () => {
    jest.mocked(get).mockResolvedValueOnce({status: 1, data: [{id: 1}]});
    await store.dispatch(loadTopicFeatureData());
    // `readPage` turns the rejection into a missing answer and dispatches the error, which resets
    // the flags but not the items.
    jest.mocked(get).mockRejectedValueOnce(undefined);
    await store.dispatch(loadTopicFeatureData(20, 20, false, true));
    expect(shown()).toMatchObject({isLoadMore: false, topicFeatureData: [{id: 1}]});
  });
});
