/*
 * Runs useLikePost with the request, the sign-in guard and the analytics mocked, and checks what
 * is shown, sent and reported. The hooks get one QueryClient, which is emptied before each test.
 * Time is faked, so the waits between attempts pass as soon as a test advances the clock.
 */
import {QueryClient} from '@tanstack/react-query';
import {act} from '@testing-library/react';
import type {PostRecord} from '@/api/posts';
import {request} from '@/api/request';
import {requireLogin} from '@/navigation/guards';
import {renderScreenHook} from '@/testing/renderScreen';
import {useLikePost} from './useLikePost';

/**
 * Jest lets a lifted factory refer to this variable because its name starts with mock. It is read
 * when the hook renders, by which time it has been set.
 */
const mockPost = jest.fn();
jest.mock('@/api/request', () => ({request: jest.fn()}));
jest.mock('@/navigation/guards', () => ({requireLogin: jest.fn(run => run())}));
jest.mock('@/analytics', () => ({
  ...jest.requireActual('@/analytics'),
  useAnalytics: () => ({post: mockPost}),
}));

const client = new QueryClient();

beforeEach(() => {
  jest.useFakeTimers();
  client.clear();
  mockPost.mockClear();
  // The reset also drops what an earlier test made the request answer; from here it fails unless a
  // test says otherwise.
  jest.mocked(request).mockReset().mockRejectedValue('Bad Gateway');
});
afterEach(() => jest.useRealTimers());

/** The same post in two lists. */
function renderTwoCards() {
  // Two separate objects with one id, so the second card cannot follow the first through a shared
  // record.
  const [one, other] = [1, 2].map(() => ({id: 7, isLikePost: 1, numberLike: 5})) as [
    PostRecord,
    PostRecord,
  ];
  const {result} = renderScreenHook(
    () => [useLikePost(one, 'post_like'), useLikePost(other, 'post_like')],
    {queryClient: client},
  );
  return {
    tap: () => act(async () => result.current[0]?.toggleLiked()),
    shown: () => result.current.map(({isLiked, numberLiked}) => `${isLiked} ${numberLiked}`),
  };
}

// A rejected request is tried four times in all, while an answer with status 0 is final after one.
// Either way 5 likes become 4 at once and are 5 again after the minute on the clock.
it.each([
  ['fails four times', () => Promise.reject('Bad Gateway'), 4],
  ['is refused', () => new Promise(resolve => setTimeout(resolve, 50, {status: 0})), 1],
])('shows everywhere at once, and is taken back when it %s', async (_case, answer, calls) => {
  jest.mocked(request).mockImplementation(answer);
  const {tap, shown} = renderTwoCards();
  await tap();
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(shown()).toEqual(['false 4', 'false 4']);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(shown()).toEqual(['true 5', 'true 5']);
  expect(jest.mocked(request).mock.calls.map(([, , body]) => body)).toEqual(
    Array(calls).fill({isLike: 0}),
  );
  expect(mockPost).not.toHaveBeenCalled();
});

it('sends and shows nothing for a guest', async () => {
  jest.mocked(requireLogin).mockImplementationOnce(() => {});
  const {tap, shown} = renderTwoCards();
  await tap();
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(shown()).toEqual(['true 5', 'true 5']);
  expect(request).not.toHaveBeenCalled();
});

// The post was liked, so the tap is a dislike. It has no ads, and String turns the missing id and
// type into the text 'undefined'.
it('is reported as what it was', async () => {
  jest.mocked(request).mockResolvedValue({status: 1});
  const post = {id: 7, isLikePost: 1, numberLike: 5, title: 'Con', user: {id: 2, name: 'Lan'}};
  const {result} = renderScreenHook(() => useLikePost(post, 'post_like', {position: 1}), {
    queryClient: client,
  });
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
