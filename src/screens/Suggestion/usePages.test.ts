/*
 * Drives the paging hook with a fake `request` that only records what it is asked. The tests
 * answer by hand, so they choose when and in which order pages arrive or fail.
 */
import {act, renderHook} from '@testing-library/react';
import {type PageRequest, usePages} from './usePages';

const LIMIT = 20;

function open() {
  const requests: PageRequest[] = [];
  // Both flags stay false, so only `noMoreData` can hold back a request in these tests.
  const options = {
    limit: LIMIT,
    isRefresh: false,
    isLoadMore: false,
    request: (page: PageRequest) => void requests.push(page),
  };
  const {result} = renderHook(() => usePages(options));
  return {
    pages: () => result.current,
    asked: () =>
      requests.map(({offset, isRefresh, isLoadMore}) => {
        const kind = isRefresh ? 'refresh' : isLoadMore ? 'more' : 'first';
        return `${kind} ${offset}`;
      }),
    // Answers the newest request, whereas `fail` takes an index and can reach an overtaken one.
    bring: (length: number) =>
      act(() => requests.at(-1)?.onSuccess(Array.from({length}, () => ({})))),
    fail: (index: number) => act(() => requests[index]?.onError()),
  };
}

it('asks for page after page until one is short, and again after a pull', () => {
  const {pages, asked, bring} = open();
  bring(LIMIT);
  act(() => pages().onEndReached());
  bring(LIMIT);
  act(() => pages().onEndReached());
  bring(0);
  expect(pages().noMoreData).toBe(true);
  // The empty page has ended the list, so this asks for nothing and three requests remain.
  act(() => pages().onEndReached());
  expect(asked()).toEqual(['first 0', 'more 20', 'more 40']);

  act(() => pages().refreshList());
  bring(LIMIT);
  expect(pages().noMoreData).toBe(false);
  act(() => pages().onEndReached());
  expect(asked().slice(3)).toEqual(['refresh 0', 'more 20']);
});

it('ends with a page that fails, unless a pull has overtaken it', () => {
  const {pages, bring, fail} = open();
  bring(LIMIT);
  act(() => pages().onEndReached());
  fail(1);
  expect(pages().noMoreData).toBe(true);

  act(() => pages().refreshList());
  bring(LIMIT);
  act(() => pages().onEndReached());
  act(() => pages().refreshList());
  bring(LIMIT);
  // Request 3 was followed by the pull's request 4, so its late failure is ignored.
  fail(3);
  expect(pages().noMoreData).toBe(false);
});
