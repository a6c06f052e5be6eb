import {act, renderHook} from '@testing-library/react';
import {onNewDay, useToday} from './today';

let comeBack = () => {};
jest.mock('@/platform/returns', () => ({
  onReturn: (listener: () => void) => {
    comeBack = listener;
    return () => {};
  },
}));

const at = (text: string) => new Date(text).getTime();
beforeEach(() => jest.useFakeTimers({now: at('2026-12-26T22:30')}));
afterEach(() => jest.useRealTimers());

/** The phone slept: time has passed, and no timer has run. */
function wakeAt(text: string) {
  jest.setSystemTime(at(text));
  comeBack();
}

it.each([
  ['midnight passes', () => jest.advanceTimersByTime(91 * 60_000), 1],
  ['it is still the same evening', () => jest.advanceTimersByTime(89 * 60_000), 0],
  ['she comes back in the morning', () => wakeAt('2026-12-27T07:30'), 1],
  ['she comes back the same evening', () => wakeAt('2026-12-26T23:59'), 0],
  ['the clock is set back to another date', () => wakeAt('2026-12-20T22:30'), 1],
  ['a month has passed to the same day', () => wakeAt('2027-01-26T22:30'), 1],
])('a new day: %s', (_case, pass, calls) => {
  const listener = jest.fn();
  const stop = onNewDay(listener);
  pass();
  jest.advanceTimersByTime(5 * 60_000 * calls);
  expect(listener).toHaveBeenCalledTimes(calls);
  stop();
  wakeAt('2028-01-01T08:00');
  expect(listener).toHaveBeenCalledTimes(calls);
  expect(jest.getTimerCount()).toBe(0);
});

it('draws what tells a day anew', () => {
  const {result} = renderHook(useToday);
  expect(result.current).toBe('2026-12-26');
  act(() => wakeAt('2026-12-27T07:30'));
  expect(result.current).toBe('2026-12-27');
});
