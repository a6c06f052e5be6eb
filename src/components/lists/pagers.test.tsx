// The races of a paged list, for the list in a screen's state and for the one in the query cache.
import {QueryClient} from '@tanstack/react-query';
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {memo} from 'react';
import {Text} from 'react-native';
import {type PagingRules, type Place, pagedQuery} from '@/api/paging';
import {aPage, deferred} from '@/testing/builders';
import {renderScreen, renderScreenHook} from '@/testing/renderScreen';
import {PagedList} from './PagedList';
import type {PagedListState} from './pagedListState';
import {usePagedList} from './usePagedList';
import {usePagedQuery} from './usePagedQuery';

type Item = {id: number; name?: string};
type Source = PagingRules<Item> & {key: string; load: (place: Place) => Promise<Item[]>};

const useQueried = ({key, ...source}: Source) =>
  usePagedQuery(pagedQuery({queryKey: [key], ...source}));

/** Does something, and lets the query cache tell its readers. */
const step = (run: () => unknown) =>
  act(async () => {
    run();
    await jest.advanceTimersByTimeAsync(1);
  });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A list with pages of two, whose requests the test answers in any order. */
async function open<List extends PagedListState<Item>>(
  useList: (source: Source) => List,
  rules: PagingRules<Item> = {},
) {
  const requests: (Place & ReturnType<typeof deferred<Item[]>>)[] = [];
  const load = (place: Place) => {
    const request = {...place, ...deferred<Item[]>()};
    requests.push(request);
    return request.promise;
  };
  const {result, rerender} = renderScreenHook(
    (key: string) => useList({key, load, pageSize: 2, ...rules}),
    {initialProps: 'a'},
  );
  await step(() => {});
  return {
    list: () => result.current,
    ids: () => result.current.items.map(({id}) => id),
    asked: (field: keyof Place = 'offset') => requests.map(request => request[field]),
    answer: (nth: number, page: unknown) => step(() => requests[nth]?.resolve(page as Item[])),
    fail: (nth: number) => step(() => requests[nth]?.reject(new Error('offline'))),
    more: () => step(() => result.current.loadMore()),
    refresh: () => step(() => result.current.refresh()),
    retry: () => step(() => result.current.retry()),
    changeKey: (key: string) => step(() => rerender(key)),
  };
}

describe.each<[string, (source: Source) => PagedListState<Item>]>([
  ['usePagedList', usePagedList],
  ['usePagedQuery', useQueried],
])('%s', (_name, useList) => {
  it('runs one load at a time, and shows once what two pages hold', async () => {
    const {list, ids, asked, answer, more} = await open(useList);
    await more();
    expect(list().isLoading).toBe(true);
    await answer(0, aPage(2));
    await more();
    await more();
    expect(list()).toMatchObject({isLoading: false, isLoadingMore: true});
    await answer(1, aPage(2, 2));
    expect([ids(), asked(), asked('page')]).toEqual([
      [1, 2, 3],
      [0, 2],
      [0, 1],
    ]);
  });

  it.each<[PagingRules<Item>, number, number[]]>([
    [{}, 1, [0]],
    [{endsOn: 'emptyPage'}, 1, [0, 2]],
    [{endsOn: 'emptyPage', offsetBy: 'received'}, 1, [0, 1]],
    [{endsOn: 'emptyPage'}, 0, [0]],
    [{endsOn: () => false}, 0, [0, 2]],
  ])('with %j and a page of %i asks for %j', async (rules, count, offsets) => {
    const {list, asked, answer, more} = await open(useList, rules);
    await answer(0, aPage(count));
    await more();
    expect([asked(), list().hasEnded]).toEqual([offsets, offsets.length === 1]);
  });

  it.each(['before', 'after'])('drops a page that comes %s the later refresh', async order => {
    const {list, ids, asked, answer, more, refresh} = await open(useList);
    await answer(0, aPage(2));
    await more();
    await refresh();
    if (order === 'before') await answer(1, aPage(1, 3));
    await more();
    expect(list().isRefreshing).toBe(true);
    await answer(2, aPage(2, 11));
    if (order === 'after') await answer(1, aPage(1, 3));
    await more();
    expect([ids(), asked(), list().isRefreshing]).toEqual([[11, 12], [0, 2, 0, 2], false]);
  });

  it('reads the next page after a refresh that was under way when the end was reached', async () => {
    const {list, ids, asked, answer, fail, more, refresh, retry} = await open(useList);
    await answer(0, aPage(2));
    await refresh();
    await more();
    await fail(1);
    expect([list().hasFailed, asked()]).toEqual([true, [0, 0]]);
    await retry();
    await answer(2, aPage(2));
    await answer(3, aPage(1, 3));
    expect([ids(), asked()]).toEqual([
      [1, 2, 3],
      [0, 0, 0, 2],
    ]);
  });

  it('reads only the first page on a refresh, and goes on although it had ended', async () => {
    const {ids, asked, answer, more, refresh} = await open(useList);
    await answer(0, aPage(2));
    await more();
    await answer(1, aPage(1, 3));
    await refresh();
    await answer(2, aPage(2));
    expect([ids(), asked()]).toEqual([
      [1, 2],
      [0, 2, 0],
    ]);
    await more();
    expect(asked()).toEqual([0, 2, 0, 2]);
  });

  it('asks for a failed page again, and keeps its items through a failed refresh', async () => {
    const {list, ids, asked, answer, fail, more, refresh, retry} = await open(useList);
    await answer(0, null);
    expect(list()).toMatchObject({hasFailed: true, isLoading: false});
    await retry();
    expect(list()).toMatchObject({hasFailed: false, isLoading: true});
    await answer(1, aPage(2));
    await refresh();
    await fail(2);
    expect(list()).toMatchObject({hasFailed: true, isRefreshing: false, items: aPage(2)});
    await more();
    await fail(3);
    await retry();
    await answer(4, aPage(2, 3));
    expect([ids(), asked(), list().hasFailed]).toEqual([[1, 2, 3, 4], [0, 0, 0, 2, 2], false]);
  });

  it('shows nothing of an earlier key, also when the new one fails', async () => {
    const {list, asked, answer, fail, more, changeKey} = await open(useList);
    await answer(0, aPage(2));
    await more();
    await changeKey('b');
    expect(list()).toMatchObject({items: [], isLoading: true});
    await answer(1, aPage(2, 3));
    await fail(2);
    await more();
    expect([list().items, list().hasFailed, asked()]).toEqual([[], true, [0, 2, 0]]);
  });
});

const loadRows = jest.fn(async ({offset}: Place) => aPage(2, offset + 1));
const rowsQuery = pagedQuery({queryKey: ['rows'], pageSize: 2, load: loadRows});
const Rows = memo(function Rows() {
  const list = usePagedQuery(rowsQuery);
  return <Text onPress={list.loadMore}>{list.items.length} rows</Text>;
});

it('reads the next page of a list that is known from before, and read anew', async () => {
  const queryClient = new QueryClient({defaultOptions: {queries: {gcTime: Infinity}}});
  await queryClient.prefetchInfiniteQuery(rowsQuery);
  queryClient.invalidateQueries({refetchType: 'none'});
  renderScreen(<Rows />, {queryClient});
  await step(() => fireEvent.click(screen.getByText('2 rows')));
  await step(() => {});
  screen.getByText('4 rows');
  expect(loadRows.mock.calls.map(([{offset}]) => offset)).toEqual([0, 0, 2]);
});

it('keeps edits that are made while a page loads, and skips nothing after a removal', async () => {
  const {list, asked, answer, more} = await open(usePagedList<Item>);
  await answer(0, aPage(2));
  await more();
  await step(() => {
    list().remove(1);
    list().update('2', {name: 'Lan'});
  });
  await answer(1, aPage(2, 3));
  await more();
  expect(list().items).toEqual([{id: 2, name: 'Lan'}, ...aPage(2, 3)]);
  expect(asked()).toEqual([0, 2, 3]);
});

const Screen = ({load}: Pick<Source, 'load'>) => (
  <PagedList list={usePagedList({load})} renderItem={() => null} />
);

it('tells a failure from an empty list, and tries again', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue([]);
  const {container} = renderScreen(<Screen load={load} />);
  const retry = await screen.findByRole('button', {name: 'Thử lại'});
  expect(container.textContent).not.toContain('Không có nội dung phù hợp');
  fireEvent.click(retry);
  await waitFor(() => expect(container.textContent).toBe('Không có nội dung phù hợp'));
});
