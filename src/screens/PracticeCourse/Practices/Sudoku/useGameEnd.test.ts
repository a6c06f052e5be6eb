/*
 * Runs the hook with navigation, analytics and loyalty mocked, completes the practice, and then
 * answers the dispatched action as the service would. It checks the state before the answer as
 * well as after it, since the screen closes without waiting.
 */
import {act} from '@testing-library/react';
import {claimPoints, keepClaim, releaseClaim} from '@/components/loyalty/claimPoints';
import {showToast} from '@/navigation';
import type {setCompletePractice} from '@/store/practice/actions';
import {renderScreenHook} from '@/testing/renderScreen';
import {useGameEnd} from './useGameEnd';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/analytics');
jest.mock('@/components/loyalty/claimPoints');
jest.mock('@/navigation/goBack');
// The learner counts as logged in, so complete goes on to dispatch instead of showing the login.
jest.mock('@/navigation/guards', () => ({isLogin: jest.fn(() => true), showLogin: jest.fn()}));
jest.mock('@/navigation', () => ({pushModal: jest.fn(), showToast: jest.fn()}));

// Clears the recorded calls between the two cases but keeps the implementations, so isLogin still
// returns true.
beforeEach(() => jest.clearAllMocks());

it.each([
  ['taken', {toasts: 0, rewards: 1, released: 0}],
  ['not taken', {toasts: 1, rewards: 0, released: 1}],
])('a completion that is %s is told as that, and as nothing else', async (outcome, told) => {
  const onSubmitCallback = jest.fn();
  const props = {componentId: 'game', courseId: 31, practiceId: 5, onSubmitCallback};
  const {result, dispatched} = renderScreenHook(() => useGameEnd(props));
  await act(() => result.current.complete());
  // Before the answer the claim is only kept: no points are claimed, and the caller is not yet
  // told.
  expect(claimPoints).not.toHaveBeenCalled();
  expect(keepClaim).toHaveBeenCalledWith({practiceId: 5});
  expect(onSubmitCallback).not.toHaveBeenCalled();

  const [sent] = dispatched as ReturnType<typeof setCompletePractice>[];
  await act(async () => {
    if (outcome === 'taken') sent?.callbackSuccess?.({}, 100);
    else sent?.callbackError?.();
  });
  expect(showToast).toHaveBeenCalledTimes(told.toasts);
  expect(claimPoints).toHaveBeenCalledTimes(told.rewards);
  expect(releaseClaim).toHaveBeenCalledTimes(told.released);
  expect(onSubmitCallback).toHaveBeenCalledTimes(told.rewards);
});
