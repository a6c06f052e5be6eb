/*
 * Calls the action creators as thunks by hand, with a mock in place of the store's dispatch, and
 * checks three things: what goes to the service, what the callback hears, and which action ends
 * the run. `post` and `get` are mocked for the sending itself, `request` for the profile that is
 * read when the answer to a follow is lost.
 */
import {type ApiResponse, get, post} from '@/api';
import {request} from '@/api/request';
import {logEvent} from '@/platform/analytics';
import {Storage} from '@/session/Storage';
import {
  blockUser,
  followUser,
  loadProfileInfoData,
  registerAdvice,
  reportUserPost,
} from './actions';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
// The rest of the module stays real, so the addresses checked below are built by the real
// `getRequestUrl`.
jest.mock('@/api', () => ({...jest.requireActual('@/api'), get: jest.fn(), post: jest.fn()}));
jest.mock('@/api/request', () => ({request: jest.fn()}));
jest.mock('@/platform/analytics', () => ({logEvent: jest.fn(async () => {})}));

const dispatch = jest.fn();
const pathOf = (address = '') => address.replace(/^.*\/api\//, '');
/**
 * Looks at the first call only, so a test with several requests has to read it with that in mind.
 */
const posted = () => {
  const [address, body] = jest.mocked(post).mock.calls[0] ?? [];
  return [pathOf(address), body];
};
const answerWith = (answer: ApiResponse | undefined | Error) =>
  jest
    .mocked(post)
    .mockImplementation(() =>
      answer instanceof Error ? Promise.reject(answer) : Promise.resolve(answer),
    );

beforeEach(() => {
  // Clears the calls but keeps the implementations, so `logEvent` goes on returning a promise.
  jest.clearAllMocks();
  Object.assign(Storage, {user: {id: 42}, isLogin: true});
});

/** Also when an answer is lost, and looked for. */
async function toItsEnd(action: (send: typeof dispatch) => Promise<unknown>) {
  // Set before the action starts, so that its waits run on the fake clock. A wait longer than
  // these 60 seconds would never end, because its timer is gone once the real clock is back.
  jest.useFakeTimers();
  const running = action(dispatch);
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  await running;
}

it.each([
  ['accepted', {status: 1}, true],
  ['answered with another status', {status: 2}, true],
  ['refused', {status: 0}, false],
  ['answered with nothing', undefined, false],
  ['lost on the way', new Error(), false],
])('a follow and a block %s', async (_how, answer, expected) => {
  answerWith(answer);
  // The profile says "not followed", so a follow whose answer is lost must end as failed.
  jest.mocked(request).mockResolvedValue({status: 1, data: {id: 9, isFollow: 0}});
  const callback = jest.fn();
  await toItsEnd(followUser({id: 9, type: 0}, 1, callback));
  expect(posted()).toEqual(['v1/users/9/follow', {userId: 9, isFollow: 1}]);
  // Checked before the block starts, so it speaks of the follow alone.
  expect(jest.mocked(logEvent).mock.calls.map(([name]) => name)).toEqual(
    expected ? ['user_follow'] : [],
  );
  await toItsEnd(blockUser(9, 1, callback));
  expect(callback.mock.calls).toEqual([[expected], [expected]]);
  const ending = expected ? 'SUCCESS' : 'ERROR';
  expect(dispatch.mock.calls).toEqual([
    [{type: `FOLLOW_USER_${ending}`}],
    [{type: `BLOCK_USER_${ending}`}],
  ]);
});

it.each([
  [1, [true, false]],
  [0, [false, true]],
])('a lost answer about a follow is in the profile, which says %i', async (isFollow, expected) => {
  answerWith(new Error());
  jest.mocked(request).mockResolvedValue({status: 1, data: {id: 9, isFollow}});
  const callback = jest.fn();
  // With a profile that says 1, the lost follow counts as done and the lost unfollow as failed;
  // with 0 it is the other way round. Two posts in all show that neither request is repeated.
  for (const wanted of [1, 0]) await toItsEnd(followUser({id: 9}, wanted, callback));
  expect(callback.mock.calls.flat()).toEqual(expected);
  expect(post).toHaveBeenCalledTimes(2);
});

it('follows nobody without an id', async () => {
  const callback = jest.fn();
  await followUser({}, 1, callback)(dispatch);
  expect(callback).toHaveBeenCalledWith(false);
  expect(post).not.toHaveBeenCalled();
});

it('hands the profile to the caller and to the store', async () => {
  jest.mocked(get).mockResolvedValue({status: 1, data: {name: 'Lan'}});
  const callback = jest.fn();
  await loadProfileInfoData(callback)(dispatch);
  expect(pathOf(jest.mocked(get).mock.calls[0]?.[0])).toBe('users/42/getUserProfile');
  expect(callback).toHaveBeenCalledWith({name: 'Lan'});
  expect(dispatch).toHaveBeenCalledWith({
    type: 'APP/UPDATE_MY_PROFILE_SUCCESS',
    payload: {name: 'Lan'},
  });
});

it('reports by address, and calls back only when the service took it', async () => {
  const callback = jest.fn();
  answerWith({status: 0});
  await reportUserPost('comment', 5, 'xấu & sai', callback)();
  expect(callback).not.toHaveBeenCalled();
  // The whole report is in the query, hence no body. The note must be encoded, or its `&` would
  // start another parameter.
  expect(posted()).toEqual([
    `reports?objectType=comment&objectId=5&note=${encodeURIComponent('xấu & sai')}`,
    undefined,
  ]);
  answerWith({status: 2});
  await reportUserPost('comment', 5, '', callback)();
  // Still one call in total: status 0 above added none, status 2 added this one.
  expect(callback).toHaveBeenCalledTimes(1);
});

it('names gifts only when there are any', async () => {
  answerWith({status: 1});
  const gifts = [{id: 1, name: 'Khăn', price: 5}];
  await registerAdvice(3, 101, 'Lan', 912345678, [])(dispatch);
  // The price is left out of what is sent, and the phone number goes as text although it is given
  // as a number.
  await registerAdvice(3, 101, 'Lan', 912345678, gifts)(dispatch);
  const body = {ads: 3, name: 'Lan', phone: '912345678', productId: 101};
  expect(jest.mocked(post).mock.calls.map(([, sent]) => sent)).toEqual([
    body,
    {...body, gifts: [{id: 1, name: 'Khăn'}]},
  ]);
});
