import {act, render, screen} from '@testing-library/react';
import {CartFlashsale} from './CartFlashsale';

beforeEach(() => jest.useFakeTimers({now: 0}));
afterEach(() => jest.useRealTimers());

it('counts hours past a day, and goes away with the sale', () => {
  const onEnd = jest.fn();
  render(<CartFlashsale endtAt={30 * 3600} onEnd={onEnd} />);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByRole('timer').textContent).toBe('29:59:59');
  jest.setSystemTime(30 * 3_600_000);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByRole('timer')).toBeNull();
  expect(onEnd).toHaveBeenCalledTimes(1);
});
