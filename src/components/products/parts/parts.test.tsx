/*
 * Checks the countdown, the stock text and the bundle sums through the text they render.
 */
import {act, render, screen} from '@testing-library/react';
import {BundleContent, FlashSaleCountDown, FlashSaleStock} from '.';

// With the clock at 0, an `endTime` in seconds is also the time left.
beforeEach(() => jest.useFakeTimers({now: 0}));
afterEach(() => jest.useRealTimers());

it('counts the hours of whole days too', () => {
  render(<FlashSaleCountDown label="" endTime={26 * 3600 + 307} />);
  expect(screen.getByRole('timer').textContent).toBe('26 : 05 : 07');
});

// An end of 2 is reported at the tick of second 3, since 2000 is not yet past 2000. The later
// ticks of the ten seconds must not report it again.
it.each([
  [2, 1],
  [undefined, 0],
])('calls back once when the end %s has passed', (endTime, calls) => {
  const onEnd = jest.fn();
  render(<FlashSaleCountDown label="" endTime={endTime} onCallBackEndTime={onEnd} />);
  act(() => jest.advanceTimersByTime(10_000));
  expect(screen.getByRole('timer').textContent).toBe('00 : 00 : 00');
  expect(onEnd).toHaveBeenCalledTimes(calls);
});

// The 41 stands for an oversold offer, which must not show a negative rest.
it.each([
  [30, 'Chỉ còn 10 sp'],
  [41, 'Hết hàng'],
  [0, ''],
])('tells the stock when %i of 40 are sold', (sold, text) => {
  const {container} = render(<FlashSaleStock productNumberBuy={sold} productTotal={40} />);
  expect(container.textContent).toBe(text);
});

it('adds up a deal, also when its prices are texts', () => {
  const products = [
    {id: 1, price: 100000, originPrice: 120000},
    {id: 2, price: '80000', originPrice: '100000'},
  ];
  const {container} = render(<BundleContent data={[{products} as never]} />);
  expect(container.textContent).toContain('Tổng cộng 180.000đTiết kiệm 40.000đ');
});
