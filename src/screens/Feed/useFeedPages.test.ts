/*
 * Tests when `useFeedPages` asks for a further page and what it does when the family changes. Both
 * reads are mocks, and the offsets handed to `readPage` show whether the feed went on. The cases
 * rest on a page size of 20.
 */
import {act, renderHook, waitFor} from '@testing-library/react';
import type {FeedRow} from '@/api/feed/records';
import {publish} from '@/session/bus';
import {deferred} from '@/testing/builders';
import {useFeedPages} from './useFeedPages';

const rows = (first: number, count: number) =>
  Array.from({length: count}, (_, index) => ({type: 'normalPost', id: first + index}) as FeedRow);

const readTop = jest.fn<Promise<FeedRow[]>, unknown[]>();
const readPage = jest.fn<Promise<FeedRow[]>, [number]>();
/**
 * An empty async `act` lets promises that are already settled run on and applies the state they
 * set.
 */
const settle = () => act(async () => {});

async function open(options: {goesOnWhenEmpty?: boolean} = {}) {
  const {result} = renderHook(() => useFeedPages({readTop, readPage, ...options}));
  await settle();
  // `feed` is a function because `result.current` is replaced at each render; a copy taken here
  // would grow stale.
  return {
    feed: () => result.current,
    more: () => act(async () => result.current.loadMore()),
  };
}
const offsets = () => readPage.mock.calls.map(([offset]) => offset);

beforeEach(() => {
  // The reset removes the mocks' answers along with their calls, so the top has to be given its 20
  // rows again.
  jest.resetAllMocks();
  readTop.mockResolvedValue(rows(1, 20));
});

// A short page ends the feed but an empty one doesn't: 19 rows leave it at offset 20 with 20 + 19
// = 39 items, while after 0 rows offset 40 is still asked for.
it.each([
  ['20 rows', 20, [20, 40]],
  ['19 rows', 19, [20]],
  ['nothing', 0, [20, 40]],
])('knows after a page of %s whether to go on', async (_case, count, expected) => {
  readPage.mockImplementation(async offset => rows(offset + 1, count));
  const {more, feed} = await open();
  await more();
  await more();
  expect(offsets()).toEqual(expected);
  expect(feed().items).toHaveLength(20 + count * expected.length);
});

it('goes on after an empty first page only where it may', async () => {
  readTop.mockResolvedValue([]);
  readPage.mockResolvedValue([]);
  await (await open()).more();
  expect(offsets()).toEqual([]);
  await (await open({goesOnWhenEmpty: true})).more();
  // The offset is 20 although no row is held: it counts pages, not rows.
  expect(offsets()).toEqual([20]);
});

it('is read from its top when the family changes', async () => {
  const {feed} = await open();
  // Holds the reload open, so that the old rows can be seen next to `isLoading` before the new
  // ones replace them.
  const top = deferred<FeedRow[]>();
  readTop.mockReturnValue(top.promise);
  await act(async () => publish('PREGNANT_UPDATED'));
  await waitFor(() => expect(feed()).toMatchObject({isLoading: true, items: rows(1, 20)}));
  await act(async () => top.resolve(rows(100, 20)));
  expect(feed()).toMatchObject({isLoading: false, items: rows(100, 20)});
});
