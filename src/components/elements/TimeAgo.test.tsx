/*
 * Checks how TimeAgo keeps its text current, by timer and on return to the page, and when it sets
 * no timer or shows nothing. The clock is fake and starts at a fixed moment, so the ages come out
 * the same at every run.
 */
import {act, render, screen} from '@testing-library/react';
import {TimeAgo} from './TimeAgo';

beforeEach(() => {
  jest.useFakeTimers({now: 1_700_000_000_000});
});
afterEach(() => {
  jest.useRealTimers();
});

/**
 * In seconds, as the date prop wants it, while the fake clock counts milliseconds.
 */
const minuteAgo = 1_700_000_000 - 60;

it('keeps its text current while it is shown', () => {
  const {unmount} = render(<TimeAgo date={minuteAgo} />);
  expect(screen.queryByText('1 phút trước')).not.toBeNull();
  act(() => jest.advanceTimersByTime(120_000));
  expect(screen.queryByText('3 phút trước')).not.toBeNull();
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});

it('tells the right age at once after a night in which no timer ran', () => {
  render(<TimeAgo date={1_700_000_000 - 3600} />);
  // This moves the clock without firing timers, as sleep does. The event alone must then bring the
  // text from 1 to 1 + 9 = 10 hours.
  jest.setSystemTime(1_700_000_000_000 + 9 * 3_600_000);
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(screen.queryByText('10 giờ trước')).not.toBeNull();
});

it('sets no timer when it is not live', () => {
  render(<TimeAgo date={minuteAgo} live={false} />);
  expect(jest.getTimerCount()).toBe(0);
});

it('shows nothing for a date that is none', () => {
  const {container} = render(<TimeAgo date={0} />);
  expect(container.textContent).toBe('');
});
