/*
 * Checks what the account sign-ins send to the store, what they report when they fail, and how the
 * onboarding version is drawn. Spies answer for the providers, and the store is an object with
 * nothing but a mocked `dispatch`, so a login request goes no further than that mock.
 */
import {apple, facebook, google} from '@/platform/signInProviders';
import {Storage} from '@/session/Storage';
import type {CentralStore} from '@/store';
import {GoogleWithAlerts} from '@/store/app/Google';
import {signInWithApple, signInWithFacebook, signInWithGoogle} from './accounts';
import {drawOnBoardingVersion} from './loginConfig';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));

const dispatch = jest.fn();
/**
 * `isAwaited` is a plain function because `resetAllMocks` would strip a mocked one of its answer.
 * It would then return undefined, and no sign-in would get as far as `dispatch`.
 */
const outcomes = {isAwaited: () => true, onSuccess: jest.fn(), onFailure: jest.fn()};
const sentRecord = () => dispatch.mock.lastCall?.[0].payload.user;

beforeEach(() => {
  // Takes the answers away along with the recorded calls, so each test sets up its own.
  jest.resetAllMocks();
  Storage.CentralStore = {dispatch} as unknown as CentralStore;
});

it('sends what Apple says, with empty texts for what the person keeps to herself', async () => {
  const identity = {identityToken: 'token', user: 'a1', email: null, fullName: null};
  jest.spyOn(apple, 'signIn').mockResolvedValueOnce(identity);
  await signInWithApple(outcomes);
  expect(sentRecord()).toEqual({
    authType: 'apple',
    apple_family_name: '',
    apple_given_name: '',
    apple_user: 'a1',
    apple_token: 'token',
    apple_email: '',
  });
});

// The largest safe integer is 9007199254740991. The first id is below it and becomes a number; the
// second is above it and stays a text.
it.each([
  ['1234567890', 1234567890],
  ['10223456789012345', '10223456789012345'],
])('sends the Facebook id %s without changing a digit', async (userID, facebookId) => {
  const logOut = jest.spyOn(facebook, 'logOut').mockResolvedValue();
  jest.spyOn(facebook, 'logIn').mockResolvedValue({isCancelled: false});
  jest.spyOn(facebook, 'currentAccessToken').mockResolvedValue({userID, accessToken: 'token'});
  await signInWithFacebook(outcomes);
  expect(logOut).toHaveBeenCalled();
  expect(sentRecord()).toMatchObject({authType: 'facebook', facebookId, accessToken: 'token'});
});

it('reports why there is no identity', async () => {
  jest.spyOn(apple, 'signIn').mockRejectedValueOnce({code: 'ERR_REQUEST_CANCELED'});
  await signInWithApple(outcomes);
  expect(outcomes.onFailure).toHaveBeenLastCalledWith('apple', undefined, 'ERR_REQUEST_CANCELED');

  // A cancelled login throws nothing, so the code keeps its initial value, 'error'.
  jest.spyOn(facebook, 'logIn').mockResolvedValueOnce({isCancelled: true});
  await signInWithFacebook(outcomes);
  expect(outcomes.onFailure).toHaveBeenLastCalledWith('facebook', undefined, 'error');

  jest.spyOn(google, 'signIn').mockRejectedValueOnce({code: 'IN_PROGRESS'});
  await signInWithGoogle(new GoogleWithAlerts(), outcomes);
  // The provider's own code, IN_PROGRESS, doesn't get through `GoogleWithAlerts`.
  expect(outcomes.onFailure).toHaveBeenLastCalledWith('google', undefined, 'error');
  expect(dispatch).not.toHaveBeenCalled();
});

it('signs nobody in who has left meanwhile', async () => {
  jest.spyOn(facebook, 'logOut').mockResolvedValue();
  jest.spyOn(facebook, 'logIn').mockResolvedValue({isCancelled: false});
  const identity = {userID: '1234567890', accessToken: 'token'};
  jest.spyOn(facebook, 'currentAccessToken').mockResolvedValue(identity);
  // The question comes after the identity, so the Facebook login still runs to its end.
  await signInWithFacebook({...outcomes, isAwaited: () => false});
  expect(dispatch).not.toHaveBeenCalled();
});

// A drawn 0 is falsy, an empty list yields undefined and a missing one isn't an array: all three
// fall back to the built-in versions.
it.each([
  [[4], 4],
  [[0], 1],
  [[], 1],
  [undefined, 1],
])('draws from the versions %j', (onBoardingVersionsWeight, version) => {
  expect(drawOnBoardingVersion({onBoardingVersionsWeight})).toBe(version);
});
