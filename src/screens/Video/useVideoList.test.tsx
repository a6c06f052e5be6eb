import {act, waitFor} from '@testing-library/react';
import {fetchPostVideos} from '@/api/posts';
import {renderScreenHook} from '@/testing/renderScreen';
import {useVideoList} from './useVideoList';

jest.mock('@/api/posts', () => ({
  ...jest.requireActual('@/api/posts'),
  fetchPostVideos: jest.fn(),
}));

const videos = [{url: 'https://a.vn/1.mp4'}];

const answers = (...pages: number[][]) => {
  for (const ids of pages) {
    const page = ids.map(id => ({id, title: `${id}`, videos}));
    jest.mocked(fetchPostVideos).mockResolvedValueOnce(page);
  }
};
const offsets = () => jest.mocked(fetchPostVideos).mock.calls.map(([, offset]) => offset);

function open(shouldLoadPost: boolean, id = '7') {
  const item = {id};
  const {result} = renderScreenHook(() => useVideoList(item, shouldLoadPost));
  return {list: result, ids: () => result.current.posts.map(({id}) => id)};
}

beforeEach(() => jest.mocked(fetchPostVideos).mockReset());

it('shows the opened post at once, then it and others, each once', async () => {
  answers([7, 8, 9], [7, 9, 10], [7]);
  const {list, ids} = open(true);
  expect(list.current).toMatchObject({isLoading: false, posts: [{id: 7}]});
  // The end of a list of one is reached at once, while the first page is still being read.
  act(() => list.current.loadNext());
  await waitFor(() => expect(ids()).toEqual([7, 8, 9]));
  expect(list.current.posts[0]?.title).toBe('7');

  act(() => list.current.loadNext());
  await waitFor(() => expect(ids()).toEqual([7, 8, 9, 10]));
  act(() => list.current.loadNext());
  await waitFor(() => expect(offsets()).toEqual([0, 20, 40]));
  expect(ids()).toEqual([7, 8, 9, 10]);
});

it('keeps the videos where they were when the list is read again', async () => {
  answers([7, 8, 9], [7, 10, 9, 8]);
  const {list, ids} = open(false);
  await waitFor(() => expect(ids()).toEqual([7, 8, 9]));
  act(() => void list.current.retry());
  await waitFor(() => expect(ids()).toHaveLength(4));
  expect(ids()).toEqual([7, 8, 9, 10]);
});

it('waits for the first page when it is told to, and shows what it has when that fails', async () => {
  jest.mocked(fetchPostVideos).mockRejectedValueOnce(new Error('offline'));
  const {list, ids} = open(false);
  expect(list.current.isLoading).toBe(true);
  await waitFor(() => expect(list.current.isLoading).toBe(false));
  expect(ids()).toEqual([7]);
});

it('has failed when the opened post came without its film, and leaves out others without one', async () => {
  jest
    .mocked(fetchPostVideos)
    .mockResolvedValueOnce([{id: 7, videos: [{url: null}]}, {id: 8}, {id: 9, videos}]);
  const {list, ids} = open(false);
  await waitFor(() => expect(list.current.hasFailed).toBe(true));
  expect(ids()).toEqual([7, 9]);
});

it('holds an empty post when the opened one is gone, or is none', async () => {
  answers([]);
  const {list} = open(false);
  await waitFor(() => expect(list.current.posts).toEqual([{}]));
  expect(open(true, '').list.current).toMatchObject({isLoading: false, posts: [{}]});
});
