import {onlineManager, QueryClient} from '@tanstack/react-query';
import {act} from '@testing-library/react';
import {type PostRecord, postKeys, usePostDetail} from '@/api/posts';
import {request} from '@/api/request';
import {useComments} from '@/components/comments/cache';
import {commentKeys} from '@/components/comments/cache/keys';
import {showToast} from '@/navigation';
import {host} from '@/platform/navigation';
import {queryClient} from '@/session/queryCache';
import {takeUnsent} from '@/session/unsent';
import {deferred} from '@/testing/builders';
import {renderScreenHook} from '@/testing/renderScreen';
import {useDeletePost} from './useDeletePost';
import {useFollowUser} from './useFollowUser';
import {usePostComments} from './usePostComments';
import {usePostDirection} from './usePostDirection';

const mockRecorded: string[] = [];
jest.mock('@/api/request', () => ({request: jest.fn()}));
jest.mock('@/platform/navigation', () => jest.requireActual('@/navigation/fakeHost'));
jest.mock('@/navigation/modals', () => ({
  ...jest.requireActual('@/navigation/modals'),
  showToast: jest.fn(),
}));
jest.mock('@/analytics', () => {
  const record = (name: string, {position, action}: Record<string, unknown>) =>
    mockRecorded.push([name, position ?? action].join(' '));
  return {
    ...jest.requireActual('@/analytics'),
    useAnalytics: () => ({post: record, ads: record}),
  };
});

const client = new QueryClient({defaultOptions: queryClient.getDefaultOptions()});
const answer = (status: number, data: unknown = null) => ({status, data, msg: ''});
const toasts = () => jest.mocked(showToast).mock.calls.map(([{message}]) => message);
const post: PostRecord = {id: 7, numberComment: 1, comments: [{id: 1, content: 'Cũ'}]};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockRecorded.length = 0;
  client.clear();
});
afterEach(() => jest.useRealTimers());
const passMinute = () => act(() => jest.advanceTimersByTimeAsync(60_000));

it.each([
  ['taken', () => Promise.resolve(answer(1)), true, ['Đã xoá bài viết!']],
  ['refused', () => Promise.resolve(answer(0)), false, ['Không thể xoá bài viết!']],
  ['cut off', () => Promise.reject(new Error('')), false, ['Không thể xoá bài viết!']],
  [
    'answered on a line that breaks',
    (_address: string, method = 'GET') =>
      method === 'DELETE' ? Promise.reject(new Error('')) : Promise.resolve(answer(0)),
    true,
    ['Đã xoá bài viết!'],
  ],
])('marks a cached post as deleted until that is %s', async (_end, send, hasDeleted, messages) => {
  jest.mocked(request).mockImplementation(send);
  client.setQueryData(postKeys.detail(7), post);
  const cached = () => client.getQueryData<PostRecord>(postKeys.detail(7))?.hasDeleted;
  const {result} = renderScreenHook(() => useDeletePost(post), {queryClient: client});
  act(() => result.current.deletePost());
  expect(cached()).toBe(true);
  await passMinute();
  const deletions = jest.mocked(request).mock.calls.filter(([, method]) => method === 'DELETE');
  expect([cached(), toasts(), deletions.length]).toEqual([hasDeleted, messages, 1]);
});

it.each([
  ['before', 1],
  ['after', 2],
])(
  'a deleted post stays so when an older answer comes %s that of the deletion',
  async (_, turn) => {
    const [read, deletion] = [deferred(), deferred()];
    jest
      .mocked(request)
      .mockImplementation(((_address: string, method = 'GET') =>
        method === 'DELETE' ? deletion.promise : read.promise) as typeof request);
    client.setQueryData(postKeys.detail(7), post);
    const use = () => ({...usePostDetail(7), ...useDeletePost(post)});
    const {result} = renderScreenHook(use, {queryClient: client});
    act(() => result.current.deletePost());
    if (turn === 1) await act(async () => read.resolve(answer(1, post)));
    // From now on, the service knows of no such post.
    jest.mocked(request).mockResolvedValue(answer(1));
    await act(async () => deletion.resolve(answer(1)));
    if (turn === 2) await act(async () => read.resolve(answer(1, post)));
    await passMinute();
    expect(result.current.post?.hasDeleted).toBe(true);
  },
);

it('follows only what the service has confirmed', async () => {
  const user = {id: 9, name: 'Lan', isFollow: 1};
  const {result} = renderScreenHook(() => useFollowUser(user), {queryClient: client});
  for (const status of [0, 1, 1]) {
    jest.mocked(request).mockResolvedValueOnce(answer(status));
    act(() => result.current.toggleFollow());
    await passMinute();
  }
  expect(toasts()).toEqual(['Theo dõi thất bại', 'Đã huỷ theo dõi Lan', 'Đã theo dõi Lan']);
  expect(jest.mocked(request).mock.calls.map(([, , body]) => body)).toEqual([
    {userId: 9, isFollow: 0},
    {userId: 9, isFollow: 0},
    {userId: 9, isFollow: 1},
  ]);
});

it('neither deletes nor follows later what fails without a connection', async () => {
  onlineManager.setOnline(false);
  jest.mocked(request).mockRejectedValue('Network Error');
  client.setQueryData(postKeys.detail(7), post);
  const use = () => [useDeletePost(post).deletePost, useFollowUser({id: 9}).toggleFollow];
  const {result} = renderScreenHook(use, {queryClient: client});
  act(() => {
    for (const start of result.current) start();
  });
  await passMinute();
  onlineManager.setOnline(true);
  expect(client.getQueryData(postKeys.detail(7))).toEqual({...post, hasDeleted: false});
  expect(toasts().sort()).toEqual(['Không thể xoá bài viết!', 'Theo dõi thất bại']);
});

it('shows a comment at once, then as it was stored; one that fails goes back to its form', async () => {
  const {result} = renderScreenHook(() => usePostComments(post, 'post_instant_comment'), {
    queryClient: client,
  });
  const shown = () => result.current.comments.map(({id, isDisabled}) => [id > 99, isDisabled]);

  const stored = answer(1, {id: 2, content: 'Mới'});
  jest.mocked(request).mockReturnValueOnce(new Promise(resolve => setTimeout(resolve, 50, stored)));
  await act(async () => result.current.sendNewComment({content: 'Mới'}));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect([shown(), result.current.numberComments]).toEqual([
    [
      [true, true],
      [false, undefined],
    ],
    2,
  ]);
  await passMinute();
  expect(result.current.comments.map(({id}) => id)).toEqual([2, 1]);
  expect(mockRecorded).toEqual(['post_instant_comment Comment']);

  jest.mocked(request).mockClear().mockRejectedValue(new Error(''));
  const lost = {content: 'Lạc', form: 'card 7'};
  act(() => result.current.sendNewComment(lost));
  await passMinute();
  expect(result.current.comments.map(({id}) => id)).toEqual([2, 1]);
  const attempts = jest.mocked(request).mock.calls.filter(([, method]) => method === 'POST');
  expect([result.current.numberComments, attempts.length]).toEqual([2, 1]);
  expect(toasts()).toEqual(['Đã xảy ra lỗi, xin hãy thử comment lại sau!']);
  expect([takeUnsent('card 7'), takeUnsent('card 7')]).toEqual([lost, undefined]);
});

it('brings a comment to the thread that was opened before it was stored', async () => {
  const thread = commentKeys.thread(7, 'highlight');
  const {result} = renderScreenHook(() => usePostComments(post, ''), {queryClient: client});
  const sending = deferred();
  jest.mocked(request).mockReturnValueOnce(sending.promise as ReturnType<typeof request>);
  await act(async () => result.current.sendNewComment({content: 'Mới'}));
  client.setQueryData(thread, {pages: [], pageParams: []});
  await act(async () => sending.resolve(answer(1, {id: 2, content: 'Mới'})));
  expect(client.getQueryState(thread)?.isInvalidated).toBe(true);
});

it('brings a comment to a post that was being read before it was stored', async () => {
  const [sending, reading, readingNewest] = [deferred(), deferred(), deferred()];
  let comments = post.comments ?? [];
  jest.mocked(request).mockImplementation((async (address: string, method = 'GET') => {
    if (method === 'POST') return sending.promise;
    const read = answer(1, address.includes('/comments') ? comments : {...post, comments});
    const slow = address.includes('newest') ? readingNewest : reading;
    if (comments.length === 1) await slow.promise;
    return read;
  }) as typeof request);
  const {result: card} = renderScreenHook(() => usePostComments(post, ''), {queryClient: client});
  await act(async () => card.current.sendNewComment({content: 'Mới'}));
  const openPost = () => ({post: usePostDetail(7).post, thread: useComments(post)});
  const {result: opened} = renderScreenHook(openPost, {queryClient: client});
  const stored = {id: 2, content: 'Mới'};
  comments = [stored, ...comments];
  await act(async () => sending.resolve(answer(1, stored)));
  await act(async () => reading.resolve(undefined));
  await act(async () => readingNewest.resolve(undefined));
  await passMinute();
  const shown = () =>
    Object.values(opened.current).map(holder => holder?.comments?.map(({id}) => id).join());
  expect(shown()).toEqual(['2,1', '2,1']);
  await act(async () => opened.current.thread.setFilter('newest'));
  await passMinute();
  expect(shown()).toEqual(['2,1', '2,1']);
});

it('leaves her the further page that is being read when a comment from the card is stored', async () => {
  const [sending, reading] = [deferred(), deferred()];
  let comments = Array.from({length: 12}, (_, index) => ({id: 12 - index}));
  jest.mocked(request).mockImplementation((async (address: string, method = 'GET') => {
    if (method === 'POST') return sending.promise;
    const offset = Number(/offset=(\d+)/.exec(address)?.[1]);
    const page = comments.slice(offset, offset + 10);
    if (offset > 0) await reading.promise;
    return answer(1, page);
  }) as typeof request);
  const {result: card} = renderScreenHook(() => usePostComments(post, ''), {queryClient: client});
  await act(async () => card.current.sendNewComment({content: 'Mới'}));
  const {result: thread} = renderScreenHook(() => useComments(post), {queryClient: client});
  await passMinute();
  await act(async () => void thread.current.fetchNextPage());
  comments = [{id: 13}, ...comments];
  await act(async () => sending.resolve(answer(1, {id: 13})));
  await act(async () => reading.resolve(undefined));
  await passMinute();
  expect(thread.current.comments?.map(({id}) => id)).toEqual(comments.map(({id}) => id));
});

describe('opening a post', () => {
  const videos = [{url: 'https://a.vn/1.mp4'}];
  const [click, adClick] = ['post_click 1', 'vml_ad_click 1'];
  it.each<[string, Partial<PostRecord>, string, string[]]>([
    ['with photos', {editMode: 1}, 'post_details', [click]],
    ['with a video', {editMode: 1, videos}, 'video_post', [click]],
    ['in markdown with a video', {editMode: 2, videos}, 'post_details', [click]],
    ['with an empty ad', {editMode: 1, ads: {} as PostRecord['ads']}, 'post_details', [click]],
    ['of an advertiser', {editMode: 1, ads: {id: 3}}, 'post_details', [click, adClick]],
  ])('%s', (_name, fields, screen, events) => {
    const direct = renderScreenHook(() => usePostDirection(0, {...post, ...fields}), {
      queryClient: client,
    });
    direct.result.current.pushToDetailScreen({openCommentPostId: 7});
    expect(host.push).toHaveBeenCalledWith(
      '',
      expect.objectContaining({
        name: screen,
        props: expect.objectContaining({openCommentPostId: 7}),
      }),
    );
    expect(mockRecorded).toEqual(events);
  });

  it('shows its photos, or the video of an advertiser', () => {
    const open = (fields: Partial<PostRecord>) =>
      renderScreenHook(() => usePostDirection(0, {...post, ...fields}), {
        queryClient: client,
      }).result.current.viewImages(2);
    open({videos});
    open({images: [{url: 'https://a.vn/1.png', full_url: 'https://a.vn/full.png'}]});
    expect(host.showModal).toHaveBeenCalledTimes(1);
    const props = expect.objectContaining({images: [{url: 'https://a.vn/full.png'}]});
    const children = [expect.objectContaining({props})];
    expect(host.showModal).toHaveBeenCalledWith(expect.objectContaining({children}));
    open({videos, ads: {id: 3}});
    expect(host.push).toHaveBeenCalledWith('', expect.objectContaining({name: 'video_ads'}));
  });
});
