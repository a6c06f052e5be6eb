/*
 * Drives the hook with a fake clock and counts the requests for the cart that reach the store.
 */
import {act} from '@testing-library/react';
import {getDataCart} from '@/store/cart/actions';
import {renderScreenHook} from '@/testing/renderScreen';
import {useCartSession} from './useCartSession';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

it('reads a cart anew that was left open overnight', async () => {
  jest.useFakeTimers({now: new Date('2026-12-26T22:30')});
  const {dispatched, unmount} = renderScreenHook(() =>
    useCartSession({selection: {selectedProductIds: [102]}, quantityFailure: ''}),
  );
  // Returns the cart requests dispatched so far, not just those of this return.
  const comeBackAt = async (time: string) => {
    jest.setSystemTime(new Date(time));
    await act(async () => document.dispatchEvent(new Event('visibilitychange')));
    return dispatched.filter(({type}) => type === getDataCart.request.type);
  };
  // An hour later on the same date nothing is read; opening the hook didn't read either.
  expect(await comeBackAt('2026-12-26T23:30')).toEqual([]);
  // Past midnight there is exactly one read, with the session's selection.
  expect(await comeBackAt('2026-12-27T07:30')).toMatchObject([
    {payload: {selectedProductIds: [102]}},
  ]);
  unmount();
  jest.useRealTimers();
});
