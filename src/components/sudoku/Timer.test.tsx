/*
 * Drives the timer through its handle under a fake clock, and reads the shown text after each
 * step.
 */
import {act, render} from '@testing-library/react';
import {createRef} from 'react';
import {Timer, type TimerHandle} from './Timer';

it('counts on from its start, rests during a pause, and can be reset', () => {
  jest.useFakeTimers();
  const timer = createRef<TimerHandle>();
  // 90,058 seconds are 25 hours and 58 seconds, so three more carry into the minutes.
  const {getByRole} = render(<Timer ref={timer} elapsed={90_058} />);
  const after = (step: 'start' | 'pause' | 'resume' | 'reset', milliseconds: number) => {
    // A separate `act` lets the effect start or clear the interval before time advances.
    act(() => void timer.current?.[step]());
    act(() => jest.advanceTimersByTime(milliseconds));
    return getByRole('timer').textContent;
  };

  expect(after('start', 3000)).toBe('25:01:01');
  expect(after('pause', 60_000)).toBe('25:01:01');
  expect(after('resume', 2000)).toBe('25:01:03');
  expect(after('reset', 2000)).toBe('25:00:58');
  jest.useRealTimers();
});
