import {InfiniteQueryObserver, QueryObserver, skipToken} from '@tanstack/react-query';
import {FastStorage} from './FastStorage';
import {
  clearQueryCache,
  keepQueryCacheSaved,
  queryClient,
  queryClientPersister,
  readAgainInTime,
  restoreQueryCache,
} from './queryCache';

const savedText = () =>
  FastStorage.getAllKeys()
    .map(key => FastStorage.getString(key))
    .join();

let stopSaving: () => void;

beforeEach(() => {
  jest.useFakeTimers();
  clearQueryCache();
  stopSaving = keepQueryCacheSaved();
});

afterEach(() => {
  stopSaving();
  jest.restoreAllMocks();
});

it.each([
  ['comes back the same evening', '2026-12-26T23:30', 1],
  ['comes back the next morning', '2026-12-27T07:30', 2],
])('reads what is on screen as often as needed when she %s', async (_case, time, reads) => {
  jest.setSystemTime(new Date('2026-12-26T22:30'));
  readAgainInTime();
  queryClient.mount();
  const read = jest.fn(async () => 'today');
  const observer = new QueryObserver(queryClient, {queryKey: ['day'], queryFn: read});
  const close = observer.subscribe(() => {});
  await jest.advanceTimersByTimeAsync(10);
  jest.setSystemTime(new Date(time));
  document.dispatchEvent(new Event('visibilitychange'));
  await jest.advanceTimersByTimeAsync(10);
  expect(read).toHaveBeenCalledTimes(reads);
  close();
  queryClient.unmount();
});

it('writes once things are quiet, and then the newest state', () => {
  const write = jest.spyOn(FastStorage, 'set');
  for (const value of ['one', 'two', 'three']) {
    queryClient.setQueryData(['feed'], value);
    jest.advanceTimersByTime(2000);
  }
  expect(write).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  expect(write).toHaveBeenCalledTimes(1);
  expect(savedText()).toContain('three');
  jest.advanceTimersByTime(5000);
  expect(write).toHaveBeenCalledTimes(1);
});

it.each<[string, typeof skipToken | undefined]>([
  ['is read', undefined],
  ['was handed in', skipToken],
])('saves what is shown, as it %s, and the newest of the rest, up to its limit', (_, queryFn) => {
  const feed = new QueryObserver(queryClient, {queryKey: ['feed'], queryFn, initialData: 'a post'});
  const close = feed.subscribe(() => {});
  for (let product = 1; product <= 20; product += 1) {
    jest.advanceTimersByTime(1000);
    queryClient.setQueryData(['product', product], `<${product}>${'x'.repeat(90_000)}`);
  }
  jest.advanceTimersByTime(3000);
  expect(savedText().match(/<\d+>|a post/g)).toEqual([
    'a post',
    '<16>',
    '<17>',
    '<18>',
    '<19>',
    '<20>',
  ]);
  close();
});

it('leaves out only the one answer that is too large', () => {
  queryClient.setQueryData(['feed'], 'a post');
  jest.advanceTimersByTime(1000);
  queryClient.setQueryData(['course'], `a course${'x'.repeat(600_000)}`);
  jest.advanceTimersByTime(3000);
  expect(savedText().match(/a course|a post/g)).toEqual(['a post']);
});

it('saves the first page of a long list, and writes nothing for further ones', async () => {
  const write = jest.spyOn(FastStorage, 'set');
  const list = new InfiniteQueryObserver(queryClient, {
    queryKey: ['products'],
    queryFn: ({pageParam}) => [`page ${pageParam}`],
    initialPageParam: 1,
    getNextPageParam: (_page, pages) => pages.length + 1,
    meta: {savesFirstPageOnly: true},
  });
  for (const _ of [1, 2, 3]) {
    await list.fetchNextPage();
    jest.advanceTimersByTime(3500);
  }
  expect(write).toHaveBeenCalledTimes(1);

  queryClient.setQueryData(['feed'], 'a post');
  jest.advanceTimersByTime(3500);
  expect(savedText().match(/page \d|a post/g)).toEqual(['page 1', 'a post']);
  expect(list.getCurrentResult().data?.pages).toHaveLength(3);
});

it('saves nothing that holds a comment on its way, until that is stored', () => {
  const thread = (isDisabled: boolean) => ({pages: [{comments: [{content: 'Chào', isDisabled}]}]});
  queryClient.setQueryData(['comments'], thread(true));
  jest.advanceTimersByTime(3500);
  expect(savedText()).not.toContain('Chào');
  queryClient.setQueryData(['comments'], thread(false));
  jest.advanceTimersByTime(3500);
  expect(savedText()).toContain('Chào');
});

it('leaves nothing of the user behind when it is cleared, also a while later', () => {
  queryClient.setQueryData(['feed'], 'first post');
  jest.advanceTimersByTime(3500);
  expect(savedText()).toContain('first post');
  queryClient.setQueryData(['feed'], 'second post');
  clearQueryCache();
  expect(savedText()).not.toContain('post');
  jest.advanceTimersByTime(3500);
  expect(savedText()).not.toContain('post');
});

it('goes on when the store is full, and saves the next change', () => {
  jest.spyOn(FastStorage, 'set').mockImplementationOnce(() => {
    throw new Error('full');
  });
  queryClient.setQueryData(['feed'], 'lost');
  jest.advanceTimersByTime(3000);
  queryClient.setQueryData(['feed'], 'kept');
  jest.advanceTimersByTime(3000);
  expect(savedText()).toContain('kept');
});

it('brings back in the next run what was saved, changed and unchanged entries alike', async () => {
  queryClient.setQueryData(['feed'], ['Chào "mẹ"']);
  queryClient.setQueryData(['cart'], 'old');
  queryClient.setQueryData(['orders'], 'gone');
  jest.advanceTimersByTime(3000);
  queryClient.setQueryData(['cart'], 'new');
  jest.advanceTimersByTime(3000);
  queryClient.removeQueries({queryKey: ['orders']});
  jest.advanceTimersByTime(3000);

  queryClient.clear();
  await restoreQueryCache();
  expect(queryClient.getQueriesData({})).toEqual([
    [['feed'], ['Chào "mẹ"']],
    [['cart'], 'new'],
  ]);
});

it('saves nothing that is older than a day', () => {
  queryClient.setQueryData(['last week'], 'old post', {updatedAt: Date.now() - 86_400_000});
  queryClient.setQueryData(['feed'], 'new post', {updatedAt: Date.now() - 80_000_000});
  jest.advanceTimersByTime(3000);
  expect(savedText()).toContain('new post');
  expect(savedText()).not.toContain('old post');
});

it('discards an unreadable copy', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  queryClientPersister.removeClient();
  FastStorage.set('SERVER_DATA_CACHE', '{');
  await restoreQueryCache();
  expect(savedText()).toBe('');
});
