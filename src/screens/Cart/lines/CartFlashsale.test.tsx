/*
 * Runs the countdown on a fake clock, from its first tick to the end of the sale and a line that
 * comes back afterwards.
 */
import {act, render, screen} from '@testing-library/react';
import type {CartItem} from '@/api/cart/records';
import {CartFlashsale} from './CartFlashsale';

// With the clock at 0, an end of 30 * 3600 seconds lies exactly 30 hours ahead, hence 29:59:59
// after one second.
beforeEach(() => jest.useFakeTimers({now: 0}));
afterEach(() => jest.useRealTimers());

it('counts hours past a day, and goes away with the sale', () => {
  const onEnd = jest.fn();
  // Every call is given a new item object, and that new identity is what makes an ended sale ask
  // for the price again.
  const lineOf = (item: CartItem) => <CartFlashsale endtAt={30 * 3600} item={item} onEnd={onEnd} />;
  const {rerender} = render(lineOf({id: 1, productId: 1}));
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByRole('timer').textContent).toBe('29:59:59');
  jest.setSystemTime(30 * 3_600_000);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByRole('timer')).toBeNull();
  expect(onEnd).toHaveBeenCalledTimes(1);

  // On a phone whose clock is fast, the service still gives the sale's price.
  rerender(lineOf({id: 1, productId: 1}));
  act(() => jest.advanceTimersByTime(2000));
  expect(onEnd).toHaveBeenCalledTimes(2);
});
