import {post} from '@/api';
import {refreshFCMToken} from '@/api/pushToken';
import {logEvent, setUserProperties} from '@/platform/analytics';
import {hasSignInEnded, signInEnded} from '@/session/endedSignIn';
import {queryClient} from '@/session/queryCache';
import {Storage} from '@/session/Storage';
import {keepUnsent, takeUnsent} from '@/session/unsent';
import {sleep} from '@/utils/timing';
import {initializeStore} from '..';
import {getNumberProductInCart} from '../cart/actions';
import {type LoginResult, leaveLogin, login} from '.';
import {logoutSuccess} from './actions';
import * as types from './types';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api', () => ({...jest.requireActual('@/api'), post: jest.fn()}));
jest.mock('@/api/pushToken', () => ({refreshFCMToken: jest.fn(async () => {})}));
jest.mock('@/platform/analytics', () => ({
  logEvent: jest.fn(async () => {}),
  setUserId: jest.fn(async () => {}),
  setUserProperties: jest.fn(async () => {}),
}));

const seconds = new Date(2026, 2, 5, 9).getTime() / 1000;
const user = {
  id: 42,
  phone: '',
  createdAt: seconds,
  babies: [{info: {birthdate: seconds - 50_000_000}}, {info: {birthdate: seconds}}],
  userPregnancy: {week: 0, dueDate: '09-08-2026'},
  onboardingSuccess: true,
};

const answerWith = (answer: Promise<unknown>) =>
  jest.mocked(post).mockImplementation(() => answer as ReturnType<typeof post>);

/** What the caller of a sign-in learns, and how things stand at that moment. */
function signIn(authType: LoginResult['authType'] = 'phone_otp') {
  return new Promise(resolve => {
    const callbackSuccess = (result: LoginResult) => {
      const session = {kind: result.authType, user: Storage.user?.id, isLogin: Storage.isLogin};
      // The reports go out in the background.
      sleep(0).then(() => resolve(session));
    };
    const callbackError = (message?: string) => resolve({refused: message});
    Storage.CentralStore.dispatch(
      login.request({user: {authType}, callbackSuccess, callbackError}),
    );
  });
}

beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(Storage, {user: {}, isLogin: false, accessToken: ''});
  Storage.CentralStore = initializeStore();
});

it.each([
  ['a refusal', Promise.resolve({status: 0, msg: 'Mã sai'}), 'Mã sai'],
  ['a refusal without a message', Promise.resolve({status: 0}), undefined],
  ['an empty answer', Promise.resolve(undefined), undefined],
  ['a lost connection', Promise.reject(), undefined],
  ['a success without a user', Promise.resolve({status: 1, data: {token: 't'}}), undefined],
  ['a success without a token', Promise.resolve({status: 1, data: {user}}), undefined],
])('tells the caller about %s, and takes the next request', async (_case, answer, refused) => {
  answerWith(answer);
  expect(await signIn()).toEqual({refused});
  expect(await signIn()).toEqual({refused});
  expect(Storage.isLogin).toBe(false);
});

it('has the session in place when the caller goes on', async () => {
  answerWith(Promise.resolve({status: 1, data: {user, token: 'secret', authType: 'google'}}));
  queryClient.setQueryData(['feed'], 'as a guest sees it');
  Storage.CentralStore.dispatch(getNumberProductInCart.success({itemInCart: 3}));
  expect(await signIn('apple')).toEqual({kind: 'apple', user: 42, isLogin: true});
  expect(jest.mocked(post).mock.calls[0]?.[0]).toMatch(/apple_validate$/);
  const state = Storage.CentralStore.getState();
  expect(state.app).toMatchObject({accessToken: 'secret', isLogin: true, user: Storage.user});
  expect(state.onBoarding.status).toBe('success');
  expect(state.cart.itemInCart).toBe(0);
  expect(queryClient.getQueryData(['feed'])).toBeUndefined();
  expect(refreshFCMToken).toHaveBeenCalledTimes(1);
});

it.each([
  ['keeps all for someone who signs in again', 42, ['hers', 'hers', 3]],
  ['keeps nothing of her for anybody else', 43, [undefined, undefined, 0]],
])('%s', async (_case, id, expected) => {
  answerWith(Promise.resolve({status: 1, data: {user, token: 'first'}}));
  await signIn();
  queryClient.setQueryData(['feed'], 'hers');
  keepUnsent('comment', 'hers');
  Storage.CentralStore.dispatch(getNumberProductInCart.success({itemInCart: 3}));

  answerWith(Promise.resolve({status: 1, data: {user: {...user, id}, token: 'second'}}));
  expect(await signIn()).toMatchObject({user: id, isLogin: true});
  const {app, cart} = Storage.CentralStore.getState();
  expect([app.accessToken, app.user.id]).toEqual(['second', id]);
  expect([queryClient.getQueryData(['feed']), takeUnsent('comment'), cart.itemInCart]).toEqual(
    expected,
  );
});

it.each([
  ['over her screens', () => {}],
  ['after a logout', () => Storage.CentralStore.dispatch(logoutSuccess())],
])('takes the token of an ended sign-in when she gets it again %s', async (_case, leave) => {
  answerWith(Promise.resolve({status: 1, data: {user, token: 'the only one'}}));
  await signIn();
  signInEnded('the only one');
  expect(hasSignInEnded()).toBe(true);
  leave();
  await signIn();
  expect(hasSignInEnded()).toBe(false);
});

it('tells analytics who signed in, and how', async () => {
  const data = {user, token: 'secret', isStudent: true, groups: [3, 7]};
  answerWith(Promise.resolve({status: 1, data}));
  await signIn();
  expect(setUserProperties).toHaveBeenCalledWith({
    user_id: '42',
    user_phone: null,
    acc_create_date: '2026/03/05',
    baby_info: '2026/03/05',
    is_pregnant: '1',
    pregnant_info: '2026/08/09',
    is_seeding: '0',
    is_student: '1',
    is_trial_student: '0',
    has_baby: '1',
    groups: '3,7',
  });
  expect(logEvent).toHaveBeenLastCalledWith('login', {
    method: 'phone_otp',
    created_date: '20260305',
  });

  answerWith(Promise.resolve({status: 1, data: {user: {id: 1}, token: 't', newUser: true}}));
  await signIn();
  expect(setUserProperties).toHaveBeenLastCalledWith(
    expect.objectContaining({acc_create_date: '', is_pregnant: '0', has_baby: '0', groups: ''}),
  );
  expect(logEvent).toHaveBeenLastCalledWith('sign_up', {method: 'phone_otp'});
});

it('signs nobody in who has left the sign-in, and sends the next attempt', async () => {
  let answerLate = (_answer: unknown) => {};
  answerWith(
    new Promise(resolve => {
      answerLate = resolve;
    }),
  );
  const callbackSuccess = jest.fn();
  const attempt = {user: {authType: 'phone_otp' as const}, callbackSuccess, callbackError() {}};
  Storage.CentralStore.dispatch(login.request(attempt));
  Storage.CentralStore.dispatch(leaveLogin());
  answerWith(Promise.resolve({status: 1, data: {user: {...user, id: 43}, token: 'hers'}}));
  expect(await signIn()).toMatchObject({user: 43});
  answerLate({status: 1, data: {user, token: 'of the first number'}});
  await sleep(0);
  expect(Storage).toMatchObject({accessToken: 'hers', user: {id: 43}});
  expect(callbackSuccess).not.toHaveBeenCalled();
});

it('keeps a changed profile in the session too, where the next change reads it', () => {
  Storage.user = {id: 42, name: 'Lan'};
  Storage.CentralStore.dispatch({
    type: types.UPDATE_MY_PROFILE_SUCCESS,
    payload: {name: 'Lan Anh'},
  });
  expect(Storage.user).toEqual({id: 42, name: 'Lan Anh'});
});
