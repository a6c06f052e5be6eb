/*
 * Checks that an exchange outlives the screen that began it. Two coupons are exchanged and left;
 * one is opened again and gets its result there, while the other's result comes as a toast.
 */
import {act} from '@testing-library/react';
import {postCouponExchange} from '@/api/loyalty/communityRequests';
import {showToast} from '@/navigation';
import {initializeStore} from '@/store';
import {anAnswer, deferred} from '@/testing/builders';
import {renderScreenHook} from '@/testing/renderScreen';
import {EXCHANGED, useExchange} from './useExchange';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/loyalty/communityRequests');
// Only the toast is replaced; the rest of the module stays real.
jest.mock('@/navigation', () => ({...jest.requireActual('@/navigation'), showToast: jest.fn()}));

const store = initializeStore();
const openCoupon = (id: number) => renderScreenHook(() => useExchange(id), {store});

it('follows an exchange that its screen began before it was left', async () => {
  const exchanges = [deferred<unknown>(), deferred<unknown>()];
  // The answers are queued in order of calling: coupon 702 gets the first, 704 the second. Both
  // stay pending until resolved below.
  for (const {promise} of exchanges) {
    jest.mocked(postCouponExchange).mockReturnValueOnce(promise as never);
  }
  const first = openCoupon(702);
  act(() => first.result.current.exchange());
  first.unmount();
  const other = openCoupon(704);
  // One coupon's exchange must not make another look busy.
  expect(other.result.current.isBusy).toBe(false);
  act(() => other.result.current.exchange());
  other.unmount();

  const again = openCoupon(702);
  // This is a new mount, so the busy state can't come from the first screen's own state.
  expect(again.result.current.isBusy).toBe(true);
  await act(async () => exchanges[0]?.resolve(anAnswer(null)));
  expect(again.result.current).toMatchObject({isBusy: false, result: EXCHANGED});
  expect(showToast).not.toHaveBeenCalled();

  // No screen of 704 is mounted now, so the toast is the only place left for its result.
  await act(async () => exchanges[1]?.resolve(anAnswer(null)));
  expect(showToast).toHaveBeenCalledWith({message: EXCHANGED.message});
});
