/*
 * Dispatches three user actions, following, blocking and hiding a post, to a newly made store and
 * watches what the user is told. `act` sets who is signed in, dispatches, lets a fake minute pass
 * and returns the last toast's message. The same two cases run for each action: a member whose
 * request is refused or fails, and a guest who gets the sign-in modal.
 */
import {post} from '@/api';
import {request} from '@/api/request';
import {showToast} from '@/navigation';
import {host} from '@/navigation/fakeHost';
import {leaveSignIn} from '@/navigation/signInAgain';
import {Storage} from '@/session/Storage';
import {initializeStore} from '..';
import {hidePost} from '../posts/actions';
import {blockUser, followUser} from './actions';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
// Only the toast is replaced. The real `isLogin` and `showLogin` still run, so a guest's path goes
// on to the fake host's `showModal`.
jest.mock('@/navigation', () => ({...jest.requireActual('@/navigation'), showToast: jest.fn()}));
jest.mock('@/api', () => ({...jest.requireActual('@/api'), post: jest.fn()}));
jest.mock('@/api/request', () => ({request: jest.fn()}));

const hears = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets earlier calls, so `lastCall` and `hears.mock.calls` below speak of the current test
  // alone.
  jest.clearAllMocks();
  leaveSignIn();
  jest.mocked(request).mockResolvedValue({status: 0});
  Storage.CentralStore = initializeStore();
});
afterEach(() => jest.useRealTimers());

describe.each([
  ['following', () => followUser({id: 9}, 1, hears), 'Theo dõi thất bại'],
  ['blocking', () => blockUser(9, 1, hears), 'Không thể chặn người dùng này!'],
  ['hiding a post', () => hidePost(7, hears), 'Không thể ẩn bài viết này!'],
])('%s', (_name, action, failure) => {
  async function act(user: {id?: number}) {
    Object.assign(Storage, {user, isLogin: Boolean(user.id)});
    Storage.CentralStore.dispatch(action() as ReturnType<typeof hidePost>);
    // The async form also lets promises settle between timers, so the workers can finish without
    // real waiting.
    await jest.advanceTimersByTimeAsync(60_000);
    return jest.mocked(showToast).mock.lastCall?.[0].message;
  }

  it('says why it was not done', async () => {
    jest.mocked(post).mockResolvedValueOnce({status: 0, msg: 'Bạn không thể làm điều này'});
    expect(await act({id: 42})).toBe('Bạn không thể làm điều này');
    // A rejection without a reason carries no `msg`, so the action's own text must appear.
    jest.mocked(post).mockRejectedValueOnce(undefined);
    expect(await act({id: 42})).toBe(failure);
    expect(hears.mock.calls).toEqual([[false], [false]]);
  });

  it('leads a guest to the sign-in, and asks for nothing', async () => {
    expect(await act({})).toBeUndefined();
    expect(host.showModal).toHaveBeenCalledWith(expect.objectContaining({id: 'StackLogin'}));
    expect(post).not.toHaveBeenCalled();
    expect(hears).toHaveBeenCalledWith(false);
  });
});
