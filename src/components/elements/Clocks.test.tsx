import {act, render} from '@testing-library/react';
import {Clock} from './Clock';
import {CountDown} from './CountDown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

describe('Clock', () => {
  it('counts down, halts while paused, and tells once when the time is up', () => {
    const onTimeout = jest.fn();
    const {container, rerender} = render(<Clock time={2} onTimeout={onTimeout} />);
    expect(container.textContent).toBe('02 : 00');
    pass(1);
    expect(container.textContent).toBe('01 : 59');
    rerender(<Clock time={9} paused onTimeout={onTimeout} />);
    pass(10);
    expect(container.textContent).toBe('01 : 59');
    rerender(<Clock time={9} onTimeout={onTimeout} />);
    pass(118);
    expect(onTimeout).not.toHaveBeenCalled();
    pass(100);
    expect(container.textContent).toBe('00 : 00');
    expect(onTimeout).toHaveBeenCalledTimes(1);
  });

  it('stops when it goes away, and never starts without a time', () => {
    const onTimeout = jest.fn();
    render(<Clock time={1} onTimeout={onTimeout} />).unmount();
    expect(render(<Clock time={0} onTimeout={onTimeout} />).container.textContent).toBe('');
    pass(61);
    expect(onTimeout).not.toHaveBeenCalled();
  });
});

describe('CountDown', () => {
  it.each([
    ['90 minutes', 90 * 60, 1, '01:29:59', 0],
    ['26 hours, which all show', 26 * 3600, 1, '25:59:59', 0],
    ['a first second that is not blank', 90, 0, '00:01:30', 0],
    ['3 seconds, down to nothing', 3, 10, '00:00:00', 1],
    ['a time that is past', -5, 10, '00:00:00', 1],
  ])('%s', (_, left, seconds, shown, calls) => {
    const onEndReached = jest.fn();
    const {container} = render(
      <CountDown endTime={Date.now() / 1000 + left} onEndReached={onEndReached} />,
    );
    pass(seconds);
    expect(container.textContent).toBe(shown);
    expect(onEndReached).toHaveBeenCalledTimes(calls);
  });
});
