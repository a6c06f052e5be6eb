/*
 * Runs the workers of the posts, and the one that loads what a question was asked from, in a real
 * store with the calls to the service faked. A test dispatches an action, waits with `settle`
 * until the faked answers have gone through, and then looks at the callbacks, the requests, the
 * toasts or the state. Before each test the store is made anew for user 42 and `post` is set to
 * accept, while `postDelete` refuses throughout. Answers queued with the `Once` calls are used up
 * in the order in which the requests go out.
 */
import {act, renderHook} from '@testing-library/react';
import {post, upLoadChatImage} from '@/api';
import {toldReason} from '@/api/envelope';
import {useShownPosts} from '@/api/posts/hidden';
import {request} from '@/api/request';
import {showToast} from '@/navigation';
import {userLeft} from '@/session/owner';
import {Storage} from '@/session/Storage';
import {initializeStore} from '..';
import {login} from '../app';
import {getPostExtraDataInfo} from '../postDetail/actions';
import {deletePost, followTopic, hidePost, likeComment, likePost, sendComment} from './actions';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/navigation', () => ({
  ...jest.requireActual('@/navigation'),
  showToast: jest.fn(),
}));
// The rest of the module stays real, so the paths that the tests compare are built by the real
// address code.
jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  post: jest.fn(),
  postDelete: jest.fn(async () => ({status: 0})),
  upLoadChatImage: jest.fn(),
}));
jest.mock('@/api/request', () => ({request: jest.fn()}));

/**
 * A timer fires only after the promise callbacks already queued, and those that they queue in
 * turn, have run. That is enough here because the faked calls settle without timers of their own.
 */
const settle = () => new Promise(resolve => setTimeout(resolve));
/**
 * Drops all up to and including `/api/`, so the tests don't depend on the host.
 */
const pathOf = (address: string) => address.replace(/^.*\/api\//, '');
const posted = () => jest.mocked(post).mock.calls.map(([address, body]) => [pathOf(address), body]);
const toasts = () => jest.mocked(showToast).mock.calls.map(([{message}]) => message);

let store: ReturnType<typeof initializeStore>;
beforeEach(() => {
  // Forgets the recorded calls but keeps the implementations, so `postDelete` goes on refusing.
  // `post` has to be set again below because some tests replace its answer.
  jest.clearAllMocks();
  jest.mocked(post).mockResolvedValue({status: 1, data: null});
  Storage.user = {id: 42};
  store = initializeStore();
});

it('tells everyone who liked how it went', async () => {
  // One acceptance, one broken connection without a reason and one refusal. The last two must both
  // be heard as false.
  jest
    .mocked(post)
    .mockResolvedValueOnce({status: 1})
    .mockRejectedValueOnce(undefined)
    .mockResolvedValueOnce({status: 0});
  const heard: unknown[] = [];
  store.dispatch(likePost(7, true, result => heard.push(['post 7', result])));
  store.dispatch(likePost(7, false, result => heard.push(['post 7 again', result])));
  store.dispatch(likeComment(9, 7, 1, result => heard.push(['comment 9', result])));
  await settle();
  // The second like of post 7 doesn't silence the first: each callback is called with its own
  // result.
  expect(heard).toEqual([
    ['post 7', true],
    ['post 7 again', false],
    ['comment 9', false],
  ]);
  // The boolean of a post becomes 1 or 0, while a comment's number goes out as given, under the id
  // of the user in `Storage`.
  expect(posted()).toEqual([
    ['v1/posts/7/like', {isLike: 1}],
    ['v1/posts/7/like', {isLike: 0}],
    ['users/42/comment/9/like', {isLike: 1}],
  ]);
});

it('takes a post out of the lists at once, until the service refuses to hide it', async () => {
  const rows = [{id: 7}, {id: 8}];
  const {result} = renderHook(() => useShownPosts(rows, (post: {id: number}) => post));
  Storage.isLogin = true;
  // The refusal has to come first: it puts post 7 back, so that the second round starts from the
  // full list again.
  for (const [status, shown] of [
    [0, rows],
    [1, [{id: 8}]],
  ] as const) {
    jest.mocked(post).mockResolvedValueOnce({status});
    act(() => void store.dispatch(hidePost(7)));
    // Looked at before `settle`, while the answer is still out: the post is gone already.
    expect(result.current).toEqual([{id: 8}]);
    await act(settle);
    expect(result.current).toEqual(shown);
  }
  expect(toasts()).toEqual(['Không thể ẩn bài viết này!', 'Đã ẩn bài viết này!']);
  act(userLeft);
  // `toBe` asks for the very same array: once the user has left and nothing is hidden, the hook
  // hands back its input and not a copy.
  expect(result.current).toBe(rows);
});

it('follows two topics at once and counts what the service counted', async () => {
  const user = {id: 42, statistic: {numberFollowTopic: 5}};
  store.dispatch(login.success({user, token: 't'} as never));
  // The answer hangs on the topic and not on the order of the calls: 7 is accepted, 8 is refused.
  jest.mocked(post).mockImplementation(async (_address, body) => ({
    status: (body as {clubId: number[]}).clubId[0] === 7 ? 1 : 0,
  }));
  const heard: string[] = [];
  const follow = (topic: number, isFollow: boolean) =>
    store.dispatch(
      followTopic(
        topic,
        isFollow,
        () => heard.push(`${topic} done`),
        () => heard.push(`${topic} refused`),
      ),
    );
  follow(8, true);
  follow(7, false);
  await settle();
  expect(heard).toEqual(['8 refused', '7 done']);
  // The action tells what holds now and the request what is wanted, so true for topic 8 goes out
  // as 0 and false for topic 7 as 1.
  expect(posted()).toEqual([
    ['clubs/updateFollow', {clubId: [8], isFollow: 0}],
    ['clubs/updateFollow', {clubId: [7], isFollow: 1}],
  ]);
  // The accepted answer brings no count, so the 5 from the login gives way to 0; the worker
  // doesn't reckon 5 + 1 itself.
  expect(store.getState().app.user.statistic?.numberFollowTopic).toBe(0);
});

it('hands over what the service has said of a comment that it refuses', async () => {
  jest.mocked(post).mockResolvedValue({status: 0, msg: 'Bình luận quá dài'});
  const onError = jest.fn();
  store.dispatch(sendComment(7, {content: 'Chào mẹ'}, 12, undefined, onError));
  await settle();
  expect(toldReason(onError.mock.lastCall[0], '')).toBe('Bình luận quá dài');
});

it('sends the photo of a comment by its stored name', async () => {
  const data = {image_name: 'a1.jpg', image_src: 'https://images.vn/a1.jpg'};
  jest.mocked(upLoadChatImage).mockResolvedValue({isOk: 1, data});
  store.dispatch(sendComment(7, {content: 'Chào mẹ', image: {uri: 'a.jpg'}}, 0));
  await settle();
  // Of the two names in the upload's answer only `image_name` is sent, and comment id 0 leaves
  // `answerParentId` out.
  expect(posted()).toEqual([['v1/posts/7/comment', {answerContent: 'Chào mẹ', image: 'a1.jpg'}]]);
});

describe('a comment whose photo is refused', () => {
  const image = {uri: 'a.jpg'};
  beforeEach(() => {
    jest.mocked(upLoadChatImage).mockResolvedValue({isOk: 0});
  });

  it('is not sent without a text', async () => {
    const onError = jest.fn();
    store.dispatch(sendComment(7, {image}, 0, undefined, onError));
    await settle();
    expect(toasts()).toEqual(['Không thể tải ảnh lên']);
    // With neither photo nor text left the worker gives up before `post`, and the reason is its
    // own error.
    expect(onError.mock.calls).toEqual([[new Error('The comment is empty')]]);
    expect(post).not.toHaveBeenCalled();
  });

  it('goes on as text, under the comment that it answers', async () => {
    const onSuccess = jest.fn();
    store.dispatch(sendComment(7, {content: 'Chào mẹ', image}, 12, onSuccess));
    await settle();
    // Losing the photo must not lose the thread: `answerParentId` is still 12, and no `image` key
    // is sent.
    expect(posted()).toEqual([
      ['v1/posts/7/comment', {answerContent: 'Chào mẹ', answerParentId: 12}],
    ]);
    expect(onSuccess.mock.calls).toEqual([[null]]);
  });

  it('is not sent when the line breaks, and can be sent again as it was', async () => {
    // A rejected upload, unlike a refused one, ends the sending before `post`. As no text went
    // out, sending the comment again can't double it.
    jest.mocked(upLoadChatImage).mockRejectedValue(undefined);
    const onError = jest.fn();
    store.dispatch(sendComment(7, {content: 'Chào mẹ', image}, 0, undefined, onError));
    await settle();
    expect(onError).toHaveBeenCalledTimes(1);
    expect(post).not.toHaveBeenCalled();
  });
});

it('shows only the latest of several deletions', async () => {
  const callback = jest.fn();
  store.dispatch(deletePost(7, callback));
  store.dispatch(deletePost(8, callback));
  await settle();
  // Both callbacks hear of their own deletion, but the toast belongs to the last one alone.
  expect(callback.mock.calls).toEqual([[false], [false]]);
  expect(toasts()).toEqual(['Không thể xoá bài viết!']);
});

describe('what a question was asked from', () => {
  // The refusal has no `msg`, hence the empty second argument. An undefined answer makes the mock
  // reject instead, and the error then comes without a message.
  it.each([
    ['is handed over with the refusal', {status: 0, data: {productId: 9}}, [{productId: 9}, '']],
    ['is an error without a connection', undefined, ['Bad Gateway']],
  ])('%s', async (_what, answer, expected) => {
    const onError = jest.fn();
    if (answer) jest.mocked(request).mockResolvedValue(answer);
    else jest.mocked(request).mockRejectedValue('Bad Gateway');
    store.dispatch(getPostExtraDataInfo(5, 'exercise_item', undefined, onError));
    await settle();
    expect(pathOf(jest.mocked(request).mock.calls[0]?.[0] ?? '')).toBe('exerciseItems/5');
    expect(onError.mock.calls).toEqual([expected]);
  });

  it('is not asked for when its type is unknown', async () => {
    const callback = jest.fn();
    // 'question' isn't among the known origins, so the one callback given for both outcomes must
    // stay silent.
    store.dispatch(getPostExtraDataInfo(5, 'question', callback, callback));
    await settle();
    expect(request).not.toHaveBeenCalled();
    expect(callback).not.toHaveBeenCalled();
  });
});
