import {QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook} from '@testing-library/react';
import type {PropsWithChildren} from 'react';
import {type PostRecord, usePostCard} from '@/api/posts';
import {request} from '@/api/request';
import {useLikePost} from './useLikePost';

const mockPost = jest.fn();
jest.mock('@/api/request', () => ({request: jest.fn()}));
jest.mock('@/analytics', () => ({
  ...jest.requireActual('@/analytics'),
  useAnalytics: () => ({post: mockPost}),
}));

const client = new QueryClient();
const wrapper = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

beforeEach(() => {
  jest.useFakeTimers();
  client.clear();
  jest.mocked(request).mockReset().mockRejectedValue('Bad Gateway');
});
afterEach(() => jest.useRealTimers());

it.each([
  ['goes back on a post of the cache', usePostCard, [true, 5]],
  ['stays on a post of a list', (post: PostRecord) => ({post}), [false, 4]],
])('what the service never heard of %s', async (_name, usePost, end) => {
  const record = {id: 7, isLikePost: 1, numberLike: 5};
  const {result} = renderHook(() => useLikePost(usePost(record).post, 'post_like'), {wrapper});
  const shown = () => [result.current.isLiked, result.current.numberLiked];
  act(() => result.current.toggleLiked());
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(shown()).toEqual([false, 4]);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(shown()).toEqual(end);
  expect(jest.mocked(request).mock.calls.map(([, , body]) => body)).toEqual(
    Array(4).fill({isLike: 0}),
  );
});

it('counts as done with any answer, and is reported as what it was', async () => {
  jest.mocked(request).mockResolvedValue({status: 0});
  const post = {id: 7, isLikePost: 1, numberLike: 5, title: 'Con', user: {id: 2, name: 'Lan'}};
  const {result} = renderHook(() => useLikePost(post, 'post_like', {position: 1}), {wrapper});
  act(() => result.current.toggleLiked());
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect([result.current.isLiked, result.current.numberLiked]).toEqual([false, 4]);
  expect(mockPost.mock.calls).toEqual([
    [
      'post_like',
      {
        position: 1,
        action: 'Dislike post',
        ad_id: 'undefined',
        post_id: '7',
        ad_type: 'undefined',
        content_title: 'Con',
        author_name: 'Lan',
        author_id: '2',
        content_topic: 'undefined',
      },
    ],
  ]);
});
