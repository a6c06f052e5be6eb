import {act, renderHook} from '@testing-library/react';
import {useTimeLeft} from './useTimeLeft';

it('is at its end after a sleep that lasted longer, and says so once', () => {
  jest.useFakeTimers({now: 0});
  const onEnd = jest.fn();
  const {result} = renderHook(() => useTimeLeft(3600, onEnd));
  act(() => jest.advanceTimersByTime(2000));
  expect(result.current).toBe(3598_000);
  jest.setSystemTime(7200_000);
  act(() => jest.advanceTimersByTime(5000));
  expect([result.current, onEnd.mock.calls.length]).toEqual([0, 1]);
  jest.useRealTimers();
});
