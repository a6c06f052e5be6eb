import {QueryClient} from '@tanstack/react-query';
import {act, waitFor} from '@testing-library/react';
import {
  type CommentRecord,
  fetchPostComments,
  likeComment,
  type PostRecord,
  postKeys,
  sendComment,
  sendDeleteComment,
  usePostDetail,
} from '@/api/posts';
import {request} from '@/api/request';
import {showToast} from '@/navigation';
import {userLeft} from '@/session/owner';
import {Storage} from '@/session/Storage';
import {renderScreenHook} from '@/testing/renderScreen';
import {useComment, useComments, useSendComment} from '.';
import {commentKeys} from './keys';

jest.mock('@/navigation', () => ({showToast: jest.fn()}));
jest.mock('@/analytics/events', () => ({logPostEvent: jest.fn()}));
jest.mock('@/api/request', () => ({request: jest.fn()}));
jest.mock('@/api/posts', () => ({
  ...jest.requireActual('@/api/posts'),
  fetchPostComments: jest.fn(),
  sendComment: jest.fn(),
  likeComment: jest.fn(async () => {}),
  sendDeleteComment: jest.fn(),
}));

const POST_ID = 7;
/** What the service holds, newest first; both orders are the same. */
let stored: CommentRecord[];
let client: QueryClient;

const comment = (id: number, replies: CommentRecord[] = []): CommentRecord => ({
  id,
  content: `c${id}`,
  numberReply: replies.length,
  replies,
});
const cachedPost = () => client.getQueryData<PostRecord>(postKeys.detail(POST_ID));
const ids = (comments?: readonly CommentRecord[] | null) => comments?.map(({id}) => id);

beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(Storage, {isLogin: true, user: {id: 1}});
  const quick = {retryDelay: 1};
  client = new QueryClient({
    defaultOptions: {queries: {...quick, staleTime: 60_000}, mutations: quick},
  });
  stored = [comment(3, [comment(31)]), comment(2), comment(1)];
  jest
    .mocked(fetchPostComments)
    .mockImplementation(async (_post, offset = 0) => stored.slice(offset, offset + 10));
  jest.mocked(request).mockImplementation(async () => ({
    status: 1,
    data: {id: POST_ID, numberComment: 4, comments: stored.slice(0, 2)},
  }));
});
afterEach(() => client.clear());

const useThread = () => ({
  ...useComments(usePostDetail(POST_ID).post),
  sendNewComment: useSendComment({id: POST_ID}),
});

/** A shown thread, as the post detail has it. */
async function openThread() {
  const {result} = renderScreenHook(useThread, {queryClient: client});
  await waitFor(() => expect(result.current.comments).toBeDefined());
  await waitFor(() => expect(client.isFetching()).toBe(0));
  return result;
}

/** An answer that comes when the test says so. */
function later<Answer>() {
  let settle = {} as {resolve: (answer: Answer) => void; reject: (reason?: unknown) => void};
  const promise = new Promise<Answer>((resolve, reject) => {
    settle = {resolve, reject};
  });
  return {promise, ...settle};
}

it('pages through the thread and shows a comment that comes twice once', async () => {
  stored = Array.from({length: 15}, (_, index) => comment(15 - index));
  const thread = await openThread();
  expect(thread.current.hasNextPage).toBe(true);
  stored = [comment(16), ...stored];
  await act(async () => void (await thread.current.fetchNextPage()));
  await waitFor(() => expect(thread.current.hasNextPage).toBe(false));
  expect(ids(thread.current.comments)).toEqual(Array.from({length: 15}, (_, index) => 15 - index));
});

it('shows a new comment at once and the stored one in its place', async () => {
  const thread = await openThread();
  const answer = later<CommentRecord>();
  jest.mocked(sendComment).mockReturnValue(answer.promise);
  await act(async () => thread.current.sendNewComment({content: 'Chào mẹ'}));
  await waitFor(() =>
    expect(thread.current.comments?.[0]).toMatchObject({content: 'Chào mẹ', isDisabled: true}),
  );
  await waitFor(() => expect(thread.current.numberComments).toBe(5));
  expect(cachedPost()?.comments).toHaveLength(3);

  // Looking at it anew must neither lose nor double it.
  await act(async () => void (await thread.current.refetch()));
  await waitFor(() => expect(ids(thread.current.comments)?.slice(1)).toEqual([3, 2, 1]));
  stored = [comment(9), ...stored];
  await act(async () => answer.resolve(comment(9)));
  await waitFor(() => expect(ids(thread.current.comments)).toEqual([9, 3, 2, 1]));
  expect(ids(cachedPost()?.comments)).toEqual([9, 3, 2]);
  await act(async () => thread.current.setFilter('newest'));
  await waitFor(() => expect(ids(thread.current.comments)).toEqual([9, 3, 2, 1]));
});

it('is not undone by a fetch that began earlier', async () => {
  const thread = await openThread();
  const slow = later<CommentRecord[]>();
  jest.mocked(fetchPostComments).mockReturnValueOnce(slow.promise);
  await act(async () => void thread.current.refetch());
  const before = stored;
  jest.mocked(sendComment).mockImplementation(async () => {
    stored = [comment(9), ...stored];
    return comment(9);
  });
  await act(async () => thread.current.sendNewComment({content: 'Chào mẹ'}));
  await act(async () => slow.resolve(before));
  await waitFor(() => expect(ids(thread.current.comments)).toEqual([9, 3, 2, 1]));
});

it.each(['first read', 'read again'])('stays in view while the thread is being %s', async read => {
  stored = Array.from({length: 12}, (_, index) => comment(12 - index));
  if (read === 'read again') await openThread();
  const slow = later<void>();
  jest.mocked(fetchPostComments).mockImplementation(async (_post, offset = 0) => {
    const page = stored.slice(offset, offset + 10);
    await slow.promise;
    return page;
  });
  const {result: thread} = renderScreenHook(useThread, {queryClient: client});
  await waitFor(() => expect(thread.current.isFetching).toBe(true));
  // The service puts what nobody has liked yet behind the first page.
  jest.mocked(sendComment).mockImplementation(async () => {
    stored = [...stored, comment(99)];
    return comment(99);
  });
  await act(async () => thread.current.sendNewComment({content: 'Chào mẹ'}));
  await act(async () => slow.resolve());
  await waitFor(() => expect(client.isFetching()).toBe(0));
  expect(ids(thread.current.comments)?.slice(0, 3)).toEqual([99, 12, 11]);

  await act(async () => void (await thread.current.refetch()));
  expect(ids(thread.current.comments)?.[0]).toBe(12);
});

it.each([
  ['a comment', [99]],
  ['a like', []],
])('brings the page that was asked for while %s was on its way', async (sent, own) => {
  stored = Array.from({length: 12}, (_, index) => comment(12 - index));
  const thread = await openThread();
  const {result: liked} = renderScreenHook(() => useComment(comment(11), POST_ID), {
    queryClient: client,
  });
  const [answer, slow] = [later<CommentRecord>(), later<void>()];
  await act(async () => {
    if (sent === 'a like') {
      jest.mocked(likeComment).mockReturnValueOnce(answer.promise);
      liked.current.toggleLiked();
    } else {
      jest.mocked(sendComment).mockReturnValueOnce(answer.promise);
      thread.current.sendNewComment({content: 'Chào mẹ'});
    }
  });
  jest.mocked(fetchPostComments).mockImplementation(async (_post, offset = 0) => {
    await slow.promise;
    return stored.slice(offset, offset + 10);
  });
  await act(async () => void thread.current.fetchNextPage());
  await act(async () => answer.resolve(comment(99)));
  await act(async () => slow.resolve());
  await waitFor(() => expect(client.isFetching()).toBe(0));
  expect(ids(thread.current.comments)).toEqual([...own, ...stored.map(({id}) => id)]);
});

it('shows a reply once to a comment that was stored before the others came', async () => {
  const [slow, answer] = [later<void>(), later<CommentRecord>()];
  jest.mocked(fetchPostComments).mockImplementation(async () => {
    await slow.promise;
    return stored;
  });
  const {result: thread} = renderScreenHook(useThread, {queryClient: client});
  jest.mocked(sendComment).mockResolvedValueOnce(comment(9)).mockReturnValueOnce(answer.promise);
  await act(async () => thread.current.sendNewComment({content: 'Chào mẹ'}));
  await act(async () => thread.current.sendNewComment({content: 'Dạ'}, 9));
  await act(async () => slow.resolve());
  await waitFor(() => expect(ids(thread.current.comments)).toEqual([9, 3, 2, 1]));
  expect(thread.current.comments?.[0]?.replies).toMatchObject([{content: 'Dạ'}]);
});

it('is read again when the service has taken it without a record', async () => {
  const thread = await openThread();
  jest.mocked(sendComment).mockImplementation(async () => {
    stored = [comment(9), ...stored];
    return undefined;
  });
  await act(async () => thread.current.sendNewComment({content: 'Chào mẹ'}));
  await waitFor(() => expect(ids(thread.current.comments)).toEqual([9, 3, 2, 1]));
  await waitFor(() => expect(ids(cachedPost()?.comments)).toEqual([9, 3]));
});

it('counts once it is stored, whatever a slow fetch of the post says', async () => {
  const thread = await openThread();
  const slow = later<unknown>();
  jest.mocked(request).mockReturnValueOnce(slow.promise as ReturnType<typeof request>);
  client.invalidateQueries({queryKey: postKeys.detail(POST_ID)});
  const answer = later<CommentRecord>();
  jest.mocked(sendComment).mockReturnValue(answer.promise);
  await act(async () => thread.current.sendNewComment({content: 'Chào mẹ'}));
  await act(async () => slow.resolve({status: 1, data: {id: POST_ID, numberComment: 4}}));
  await waitFor(() => expect(thread.current.numberComments).toBe(4));

  stored = [comment(9), ...stored];
  jest.mocked(request).mockResolvedValue({
    status: 1,
    data: {id: POST_ID, numberComment: 5, comments: stored.slice(0, 2)},
  });
  await act(async () => answer.resolve(comment(9)));
  await waitFor(() => expect(thread.current.numberComments).toBe(5));
});

it('puts a reply under its comment and counts it', async () => {
  const thread = await openThread();
  const answer = later<CommentRecord>();
  jest.mocked(sendComment).mockReturnValue(answer.promise);
  await act(async () => thread.current.sendNewComment({content: 'Dạ'}, 3));
  await waitFor(() =>
    expect(thread.current.comments?.[0]).toMatchObject({
      numberReply: 2,
      replies: [{id: 31}, {content: 'Dạ', isDisabled: true}],
    }),
  );
  expect(thread.current.numberComments).toBe(5);
  stored = [comment(3, [comment(31), comment(32)]), comment(2), comment(1)];
  await act(async () => answer.resolve(comment(32)));
  await waitFor(() => expect(ids(thread.current.comments?.[0]?.replies)).toEqual([31, 32]));
});

it('brings a reply to a comment behind the first page once it is stored', async () => {
  stored = Array.from({length: 12}, (_, index) => comment(12 - index));
  const thread = await openThread();
  await act(async () => void (await thread.current.fetchNextPage()));
  await waitFor(() => expect(thread.current.comments).toHaveLength(12));
  jest.mocked(sendComment).mockImplementation(async () => {
    stored = stored.map(one => (one.id === 1 ? comment(1, [comment(90)]) : one));
    return comment(90);
  });
  await act(async () => thread.current.sendNewComment({content: 'Dạ'}, 1));
  await waitFor(() => expect(ids(thread.current.comments?.at(-1)?.replies)).toEqual([90]));
  expect(thread.current.comments).toHaveLength(12);
});

it('takes a failed comment back, and sends it no second time', async () => {
  const thread = await openThread();
  jest.mocked(sendComment).mockRejectedValue(new Error('status = 0'));
  await act(async () => thread.current.sendNewComment({content: 'Chào mẹ'}));
  await waitFor(() => expect(showToast).toHaveBeenCalled());
  await waitFor(() => expect(ids(thread.current.comments)).toEqual([3, 2, 1]));
  await waitFor(() => expect(thread.current.numberComments).toBe(4));
  expect(sendComment).toHaveBeenCalledTimes(1);
});

it('takes only the failed one of two comments back, on a line that reads nothing', async () => {
  const thread = await openThread();
  const first = later<CommentRecord>();
  jest.mocked(sendComment).mockReturnValueOnce(first.promise).mockResolvedValueOnce(comment(9));
  await act(async () => thread.current.sendNewComment({content: 'Có ảnh'}));
  jest.mocked(fetchPostComments).mockRejectedValue(new Error('status = 0'));
  jest.mocked(request).mockRejectedValue(undefined);
  await act(async () => thread.current.sendNewComment({content: 'Chào mẹ'}));
  await act(async () => first.reject(new Error('status = 0')));
  await waitFor(() => expect(showToast).toHaveBeenCalled());
  await waitFor(() => expect(client.isFetching()).toBe(0));
  expect(ids(thread.current.comments)).toEqual([9, 3, 2, 1]);
  expect(thread.current.numberComments).toBe(5);
});

it('shows the next user nothing of what the last one was writing', async () => {
  jest.mocked(sendComment).mockReturnValue(new Promise(() => {}));
  const thread = await openThread();
  await act(async () => thread.current.sendNewComment({content: 'Chào mẹ'}));
  await waitFor(() => expect(thread.current.comments).toHaveLength(4));
  userLeft();
  client.clear();
  expect(ids((await openThread()).current.comments)).toEqual([3, 2, 1]);
});

describe('one comment', () => {
  const show = (record: CommentRecord) =>
    renderScreenHook(() => useComment(record, POST_ID), {queryClient: client}).result;

  it('is liked and unliked in both lists, one after the other', async () => {
    const thread = await openThread();
    const {result: reply} = renderScreenHook(
      () => {
        const {comments} = useComments(usePostDetail(POST_ID).post);
        return useComment(comments?.[0]?.replies?.[0] ?? comment(31), POST_ID);
      },
      {queryClient: client},
    );
    await waitFor(() => expect(client.isFetching()).toBe(0));
    const answer = later<unknown>();
    jest.mocked(likeComment).mockReturnValueOnce(answer.promise);
    act(() => reply.current.toggleLiked(3));
    expect(reply.current).toMatchObject({isLiked: true, numberLike: 1});
    await waitFor(() =>
      expect(thread.current.comments?.[0]?.replies?.[0]).toMatchObject({isLike: 1, numberLike: 1}),
    );
    act(() => reply.current.toggleLiked(3));
    expect(reply.current).toMatchObject({isLiked: false, numberLike: 0});
    expect(jest.mocked(likeComment).mock.calls).toEqual([[31, 1]]);
    await act(async () => answer.resolve(null));
    expect(jest.mocked(likeComment).mock.calls).toEqual([
      [31, 1],
      [31, 0],
    ]);
    expect(reply.current).toMatchObject({isLiked: false, numberLike: 0});
  });

  it('follows the service once its like is answered', async () => {
    const thread = await openThread();
    const {result, rerender} = renderScreenHook(({record}) => useComment(record, POST_ID), {
      queryClient: client,
      initialProps: {record: comment(2)},
    });
    await act(async () => result.current.toggleLiked());
    const [, liked] = thread.current.comments ?? [];
    rerender({record: liked as CommentRecord});
    expect(result.current.isLiked).toBe(true);
    // She has taken it back on the comment's own screen.
    rerender({record: {...comment(2), isLike: 0}});
    expect(result.current.isLiked).toBe(false);
  });

  it('shows the likes of others, and keeps what was tapped here', async () => {
    const answer = later<unknown>();
    jest.mocked(likeComment).mockReturnValueOnce(answer.promise);
    const {result, rerender} = renderScreenHook(
      ({numberLike}) => useComment({...comment(2), isLike: 0, numberLike}, POST_ID),
      {queryClient: client, initialProps: {numberLike: 0}},
    );
    rerender({numberLike: 4});
    expect(result.current.numberLike).toBe(4);
    act(() => result.current.toggleLiked());
    rerender({numberLike: 4});
    expect(result.current).toMatchObject({isLiked: true, numberLike: 5});
    await act(async () => answer.resolve(null));
  });

  it.each([
    ['with its replies', 3, undefined, 2, [2, 1]],
    ['as a reply', 31, 3, 3, [3, 2, 1]],
  ])('is deleted %s', async (_how, id, parentId, count, left) => {
    const thread = await openThread();
    const answer = later<unknown>();
    jest.mocked(sendDeleteComment).mockReturnValue(answer.promise);
    const record = id === 3 ? stored[0] : comment(id);
    const shown = show(record as CommentRecord);
    let isGone: Promise<boolean> | undefined;
    await act(async () => {
      isGone = shown.current.deleteComment(parentId);
    });
    await waitFor(() => expect(thread.current.numberComments).toBe(count));
    await waitFor(() => expect(ids(thread.current.comments)).toEqual(left));
    await act(async () => answer.resolve(null));
    expect(await isGone).toBe(true);
    expect(showToast).toHaveBeenCalledWith({message: 'Đã xóa bình luận!'});
  });

  it('counts no reply twice that was deleted before its comment', async () => {
    const thread = await openThread();
    for (const [id, parentId, count] of [
      [31, 3, 3],
      [3, undefined, 2],
    ] as const) {
      const shown = show(comment(id));
      await act(async () => void (await shown.current.deleteComment(parentId)));
      await waitFor(() => expect(thread.current.numberComments).toBe(count));
    }
  });

  it('leaves no gap before the next page when it is deleted', async () => {
    stored = Array.from({length: 15}, (_, index) => comment(15 - index));
    const thread = await openThread();
    jest.mocked(sendDeleteComment).mockImplementation(async id => {
      stored = stored.filter(one => one.id !== id);
    });
    const shown = show(comment(12));
    await act(async () => void (await shown.current.deleteComment()));
    await waitFor(() => expect(client.isFetching()).toBe(0));
    await act(async () => void (await thread.current.fetchNextPage()));
    await waitFor(() => expect(ids(thread.current.comments)).toEqual(ids(stored)));
  });

  it('stays away when an earlier fetch still brings it', async () => {
    const thread = await openThread();
    const slow = later<CommentRecord[]>();
    jest.mocked(fetchPostComments).mockReturnValueOnce(slow.promise);
    await act(async () => void thread.current.refetch());
    const before = stored;
    jest.mocked(sendDeleteComment).mockImplementation(async () => {
      stored = before.slice(1);
    });
    const shown = show(comment(3));
    await act(async () => void (await shown.current.deleteComment()));
    await act(async () => slow.resolve(before));
    await waitFor(() => expect(client.isFetching()).toBe(0));
    expect(ids(thread.current.comments)).toEqual([2, 1]);
  });

  it('comes back when the service refuses to delete it', async () => {
    const thread = await openThread();
    jest.mocked(sendDeleteComment).mockRejectedValue(new Error('status = 0'));
    const shown = show(stored[1] as CommentRecord);
    await act(async () => expect(await shown.current.deleteComment()).toBe(false));
    await waitFor(() => expect(ids(thread.current.comments)).toEqual([3, 2, 1]));
    await waitFor(() => expect(thread.current.numberComments).toBe(4));
  });
});

it('knows the comments of the post before its thread has come', async () => {
  jest.mocked(sendComment).mockResolvedValue(comment(4));
  const post = {id: POST_ID, comments: [comment(3)]};
  const {result} = renderScreenHook(() => useSendComment(post), {queryClient: client});
  await act(async () => result.current({content: 'c3'}));
  expect(jest.mocked(sendComment).mock.lastCall?.[0]).toEqual({content: 'c3', newestId: 3});
});

it('does not take a list that a new comment began for the whole thread', async () => {
  const thread = await openThread();
  client.removeQueries({queryKey: commentKeys.thread(POST_ID, 'newest')});
  jest.mocked(sendComment).mockImplementation(async () => {
    stored = [comment(9), ...stored];
    return comment(9);
  });
  await act(async () => thread.current.sendNewComment({content: 'Chào mẹ'}));
  await act(async () => thread.current.setFilter('newest'));
  await waitFor(() => expect(ids(thread.current.comments)).toEqual([9, 3, 2, 1]));
});

it('brings the thread that could not be loaded once a comment is stored', async () => {
  jest.mocked(fetchPostComments).mockRejectedValue(new Error('status = 0'));
  const {result: thread} = renderScreenHook(useThread, {queryClient: client});
  await waitFor(() => expect(fetchPostComments).toHaveBeenCalled());
  await waitFor(() => expect(client.isFetching()).toBe(0));
  expect(thread.current.comments).toBeUndefined();

  jest.mocked(sendComment).mockRejectedValueOnce(new Error('status = 0'));
  await act(async () => thread.current.sendNewComment({content: 'Chào mẹ'}));
  await waitFor(() => expect(thread.current.hasFailed).toBe(true));
  expect(thread.current.comments).toBeUndefined();

  jest.mocked(fetchPostComments).mockImplementation(async () => stored);
  jest.mocked(sendComment).mockImplementation(async () => {
    stored = [comment(9), ...stored];
    return comment(9);
  });
  await act(async () => thread.current.sendNewComment({content: 'Chào mẹ'}));
  await waitFor(() => expect(ids(thread.current.comments)).toEqual([9, 3, 2, 1]));
});
