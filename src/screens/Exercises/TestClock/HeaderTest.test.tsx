/*
 * Drives the header with fake timers and a small owner that holds the paused state, as the header
 * keeps none.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';
import {pushModal} from '@/navigation';
import {HeaderTest} from './HeaderTest';

// The mock has to return a promise, because the header calls catch on the result.
jest.mock('@/navigation', () => ({pushModal: jest.fn(async () => {})}));

const onTimeOut = jest.fn();

function Test() {
  const [paused, setPaused] = useState(false);
  const clock = {paused, onPausedTest: () => setPaused(was => !was), onTimeOut};
  return <HeaderTest {...clock} exercise={{type: 2, timeLimit: 1}} />;
}

const wait = (seconds: number) => act(() => void jest.advanceTimersByTime(seconds * 1000));
const time = () => screen.getByRole('timer').textContent;

beforeEach(() => jest.useFakeTimers());

// The limit is 1 minute: 10 seconds run, the 100 paused ones don't count, and 50 remain.
it('stands still while it is paused, but not while the application is in the background', () => {
  render(<Test />);
  wait(10);
  fireEvent.click(screen.getByRole('button', {name: 'Tạm dừng'}));
  wait(100);
  expect(time()).toBe('00 : 50');
  fireEvent.click(screen.getByRole('button', {name: 'Tiếp tục'}));
  // Still one call after two presses, since resuming opens no dialog.
  expect(pushModal).toHaveBeenCalledTimes(1);

  // Moves the date without firing timers, as in the background: 50 - 40 - 1 leaves 9.
  jest.setSystemTime(Date.now() + 40_000);
  wait(1);
  expect(time()).toBe('00 : 09');
  // Runs past the end: the clock stops at zero and reports it once.
  wait(20);
  expect([time(), onTimeOut.mock.calls.length]).toEqual(['00 : 00', 1]);
});
