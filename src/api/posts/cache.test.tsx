/*
 * Runs the hooks that show and like posts against a mocked `request` and a query client made anew
 * for each test. Where a cached post is needed, the test seeds it under `postKeys.detail(7)`,
 * renders a hook, lets the mock answer or fail, and compares what the hook or the cache then
 * holds. Some tests of likes hold requests open and answer them by hand, to fix the order of reads
 * and writes.
 */
import {onlineManager, QueryClient} from '@tanstack/react-query';
import {act, waitFor} from '@testing-library/react';
import {queryClient} from '@/session/queryCache';
import {renderScreenHook} from '@/testing/renderScreen';
import {request} from '../request';
import {type PostRecord, postKeys, usePostCard, usePostDetail, useSendLike} from '.';

jest.mock('../request', () => ({request: jest.fn()}));

/**
 * The app's own defaults apply, whatever retry rules they hold; only the wait between tries
 * shrinks to 1 ms.
 */
const {queries, mutations} = queryClient.getDefaultOptions();
const soon = {retryDelay: 1};
let client: QueryClient;
beforeEach(() => {
  jest.clearAllMocks();
  client = new QueryClient({
    defaultOptions: {queries: {...queries, ...soon}, mutations: {...mutations, ...soon}},
  });
});
afterEach(() => client.clear());

const render = <Result,>(hook: () => Result) =>
  renderScreenHook(hook, {
    queryClient: client,
  }).result;

/**
 * With `readAt` 1 this record is older than anything written to the cache during a test, so
 * `newerPost` prefers the cached post.
 */
const listed = {id: 7, isLikePost: 0, numberLike: 5, readAt: 1};
const cached = () => client.getQueryData<PostRecord>(postKeys.detail(7));

it('keeps a cached post when the service no longer knows it, under an id of either form', async () => {
  client.setQueryData(postKeys.detail(7), {id: 7, title: 'Cũ'});
  jest.mocked(request).mockResolvedValue({status: 0});
  const result = render(() => usePostDetail('7'));
  expect(result.current.post?.title).toBe('Cũ');
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(result.current.post?.title).toBe('Cũ');
  // An answer with status 0 is final: no retry follows.
  expect(request).toHaveBeenCalledTimes(1);
});

// A failure without an answer from the service must not count as a missing post. `onlineManager`
// is shared by the tests of this file, so going online again at the end matters to the later ones
// too.
it('waits for the connection instead of missing the post', async () => {
  onlineManager.setOnline(false);
  jest.mocked(request).mockRejectedValue('Network Error');
  const result = render(() => usePostDetail(7));
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(result.current).toMatchObject({post: undefined, isLoading: false, isMissing: false});
  // The new answer has to be in place before the connection returns, because that alone starts the
  // next fetch.
  jest.mocked(request).mockResolvedValue({status: 1, data: {id: 7}});
  act(() => onlineManager.setOnline(true));
  await waitFor(() => expect(result.current).toMatchObject({post: {id: 7}, isLoading: false}));
});

// The answers are functions, so a rejected promise exists only once a request asks for it and
// something handles it.
it.each([
  ['the service has said so', () => Promise.resolve({status: 0}), true],
  ['the service can not be reached', () => Promise.reject('Bad Gateway'), false],
])('tells whether a post is missing when %s', async (_case, answer, isMissing) => {
  jest.mocked(request).mockImplementation(answer);
  const result = render(() => usePostDetail(7));
  await waitFor(() => expect(result.current).toMatchObject({isError: true, isMissing}));
});

// The cached post dates from 20. A card read at 10 is older and takes the cached title but keeps
// its own `ads`; one read at 30 is newer and keeps its own title.
it('gives a card the newer of its record and the cached post, in its own place', () => {
  client.setQueryData(postKeys.detail(7), {id: 7, title: 'Chi tiết'}, {updatedAt: 20});
  const shownAt = (readAt: number) => {
    const card = {id: 7, title: 'Thẻ', ads: {id: 3}, readAt};
    return render(() => usePostCard(card)).current.post;
  };
  expect(shownAt(10)).toMatchObject({title: 'Chi tiết', ads: {id: 3}});
  expect(shownAt(30)).toMatchObject({title: 'Thẻ'});
  expect(request).not.toHaveBeenCalled();
});

describe('likes', () => {
  const wishes = () => jest.mocked(request).mock.calls.map(([, , body]) => body);

  it('go out one after the other, while the cached post is up to date at once', async () => {
    client.setQueryData(postKeys.detail(7), {id: 7, isLikePost: 0, numberLike: 5});
    const answers: (() => void)[] = [];
    // Each request stays open until the test calls its entry in `answers`.
    jest
      .mocked(request)
      .mockImplementation(() => new Promise(resolve => answers.push(() => resolve({status: 1}))));
    const onSent = jest.fn();
    const send = render(() => useSendLike(listed, onSent));
    await act(async () => {
      send.current(true);
      send.current(false);
    });
    // The count went from 5 to 6 and back to 5 before any answer came, yet only the first wish has
    // been sent.
    expect(cached()).toMatchObject({isLikePost: 0, numberLike: 5});
    expect(wishes()).toEqual([{isLike: 1}]);
    await act(async () => answers[0]?.());
    await waitFor(() => expect(wishes()).toEqual([{isLike: 1}, {isLike: 0}]));
    expect(onSent).toHaveBeenCalledWith(true);
  });

  it('are taken back from the cached post after the fourth failure', async () => {
    client.setQueryData(postKeys.detail(7), {id: 7, isLikePost: 0, numberLike: 5});
    jest.mocked(request).mockRejectedValue('Bad Gateway');
    const send = render(() => useSendLike(listed));
    await act(async () => send.current(true));
    expect(cached()).toMatchObject({isLikePost: 1, numberLike: 6});
    await waitFor(() => expect(cached()).toMatchObject({isLikePost: 0, numberLike: 5}));
    // The first try and three retries; only after the last does the count fall from 6 back to 5.
    expect(request).toHaveBeenCalledTimes(4);
  });

  /** The service as it is: it likes and unlikes, and answers a read when the test says so. */
  function serve(isLikePost: number) {
    // The count is 5 likes of others plus the user's own, so 5 or 6.
    const stored = {id: 7, isLikePost, numberLike: 5 + isLikePost};
    const reads: (() => void)[] = [];
    // Each entry makes one POST fail before it changes `stored`.
    const refusals: unknown[] = [];
    jest.mocked(request).mockImplementation(async (_address, method, body) => {
      if (method === 'POST') {
        if (refusals.length > 0) throw refusals.pop();
        stored.isLikePost = (body as {isLike: number}).isLike;
        stored.numberLike = 5 + stored.isLikePost;
        return {status: 1};
      }
      // Copied when the read is asked for, not when it is answered, so a read held open across a
      // like still brings the old state.
      const read = {status: 1, data: {...stored}};
      return new Promise(resolve => reads.push(() => resolve(read)));
    });
    return {stored, reads, refusals};
  }

  it('outlive a fetch that began before them', async () => {
    const {stored, reads} = serve(0);
    client.setQueryData(postKeys.detail(7), {...stored});
    const result = render(() => ({detail: usePostDetail(7), send: useSendLike(listed)}));
    await act(async () => result.current.send(true));
    // A read from before the like says 5 likes and none by the user; stored as it is, it would
    // undo the like in the cache.
    await act(async () => {
      for (const answer of reads) answer();
    });
    await waitFor(() => expect(client.isFetching()).toBe(0));
    expect(result.current.detail.post).toEqual({id: 7, isLikePost: 1, numberLike: 6});
  });

  it('end at the last wish when an earlier one has failed', async () => {
    const {stored, refusals} = serve(1);
    client.setQueryData(postKeys.detail(7), {...stored});
    // Four refusals use up all the tries of the first wish; with fewer, a retry would get through.
    // The other two then succeed, taking `stored` from 1 to 1 and then to 0.
    refusals.push(...Array(4).fill('Bad Gateway'));
    const send = render(() => useSendLike(listed));
    await act(async () => {
      send.current(false);
      send.current(true);
      send.current(false);
    });
    // Waits until all three wishes have settled, since the cache could match the last wish before
    // the service does.
    await waitFor(() => expect(client.isMutating()).toBe(0));
    expect(stored.isLikePost).toBe(0);
    expect(cached()).toEqual(stored);
  });
});
