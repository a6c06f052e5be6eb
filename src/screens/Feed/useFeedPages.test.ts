import {act, renderHook} from '@testing-library/react';
import type {FeedRow} from '@/api/feed/records';
import {publish} from '@/session/bus';
import {useFeedPages} from './useFeedPages';

const rows = (first: number, count: number) =>
  Array.from({length: count}, (_, index) => ({type: 'normalPost', id: first + index}) as FeedRow);

const readTop = jest.fn<Promise<FeedRow[]>, unknown[]>();
const readPage = jest.fn<Promise<FeedRow[]>, [number]>();
const settle = () => act(async () => {});

async function open(options: {goesOnWhenEmpty?: boolean} = {}) {
  const {result} = renderHook(() => useFeedPages({readTop, readPage, ...options}));
  await settle();
  return {
    feed: () => result.current,
    more: () => act(() => result.current.loadMore()),
    refresh: () => act(async () => result.current.refresh()),
  };
}
const offsets = () => readPage.mock.calls.map(([offset]) => offset);

beforeEach(() => {
  jest.resetAllMocks();
  readTop.mockResolvedValue(rows(1, 20));
});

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
  expect(feed().rows).toHaveLength(20 + count * expected.length);
});

it('stops at a failure, until it is read from the top again', async () => {
  readTop.mockRejectedValueOnce(new Error('offline'));
  const {more, refresh, feed} = await open();
  expect(feed()).toMatchObject({rows: undefined, activity: undefined});
  await more();
  expect(offsets()).toEqual([]);

  await refresh();
  readPage.mockRejectedValue(new Error('offline'));
  await more();
  await more();
  expect(offsets()).toEqual([20]);
  expect(feed().rows).toHaveLength(20);

  readTop.mockRejectedValueOnce(new Error('offline'));
  await refresh();
  expect(feed().rows).toBeNull();
});

it('goes on after an empty first page only where it may', async () => {
  readTop.mockResolvedValue([]);
  readPage.mockResolvedValue([]);
  await (await open()).more();
  expect(offsets()).toEqual([]);
  await (await open({goesOnWhenEmpty: true})).more();
  expect(offsets()).toEqual([20]);
});

it('drops what was asked for before the latest start', async () => {
  let answerPage = (_page: FeedRow[]) => {};
  readPage.mockReturnValue(
    new Promise(resolve => {
      answerPage = resolve;
    }),
  );
  const {more, feed} = await open();
  act(() => void feed().loadMore());
  const starts: ((page: FeedRow[]) => void)[] = [];
  readTop.mockImplementation(() => new Promise(resolve => starts.push(resolve)));
  act(() => void feed().refresh());
  act(() => publish('PREGNANT_UPDATED'));
  await act(async () => {
    answerPage(rows(21, 5));
    starts[1]?.(rows(100, 20));
    starts[0]?.(rows(200, 20));
  });
  await settle();
  expect(feed().rows?.map(({id}) => id)).toEqual(rows(100, 20).map(({id}) => id));
  readPage.mockResolvedValue([]);
  await more();
  expect(offsets()).toEqual([20, 20]);
});
