import {FastStorage} from './FastStorage';
import {
  clearQueryCache,
  keepQueryCacheSaved,
  queryClient,
  queryClientPersister,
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

it('writes at most once a second, and then the newest state', () => {
  const write = jest.spyOn(FastStorage, 'set');
  for (const value of ['one', 'two', 'three']) {
    queryClient.setQueryData(['feed'], value);
    jest.advanceTimersByTime(300);
  }
  expect(write).not.toHaveBeenCalled();
  jest.advanceTimersByTime(100);
  expect(write).toHaveBeenCalledTimes(1);
  expect(savedText()).toContain('three');
  jest.advanceTimersByTime(5000);
  expect(write).toHaveBeenCalledTimes(1);
});

it('leaves nothing of the user behind when it is cleared, also a second later', () => {
  queryClient.setQueryData(['feed'], 'first post');
  jest.advanceTimersByTime(1500);
  expect(savedText()).toContain('first post');
  queryClient.setQueryData(['feed'], 'second post');
  clearQueryCache();
  expect(savedText()).not.toContain('post');
  jest.advanceTimersByTime(1500);
  expect(savedText()).not.toContain('post');
});

it('goes on when the store is full, and saves the next change', () => {
  jest.spyOn(FastStorage, 'set').mockImplementationOnce(() => {
    throw new Error('full');
  });
  queryClient.setQueryData(['feed'], 'lost');
  jest.advanceTimersByTime(1000);
  queryClient.setQueryData(['feed'], 'kept');
  jest.advanceTimersByTime(1000);
  expect(savedText()).toContain('kept');
});

it('brings back neither an older value nor a removed entry when another screen mounts', async () => {
  queryClient.setQueryData(['feed'], 'old');
  queryClient.setQueryData(['cart'], 'gone');
  jest.advanceTimersByTime(1000);
  queryClient.setQueryData(['feed'], 'new', {updatedAt: Date.now() + 1});
  queryClient.removeQueries({queryKey: ['cart']});
  await restoreQueryCache();
  expect(queryClient.getQueryData(['feed'])).toBe('new');
  expect(queryClient.getQueryData(['cart'])).toBeUndefined();
});

it('saves nothing that is older than a day', () => {
  queryClient.setQueryData(['last week'], 'old post', {updatedAt: Date.now() - 86_400_000});
  queryClient.setQueryData(['feed'], 'new post', {updatedAt: Date.now() - 80_000_000});
  jest.advanceTimersByTime(1000);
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
