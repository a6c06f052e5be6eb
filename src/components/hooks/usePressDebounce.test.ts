import {renderHook} from '@testing-library/react';
import {usePressDebounce} from './usePressDebounce';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('drops a tap that follows the previous one too soon, acted on or not', () => {
  const onPress = jest.fn();
  const {result, rerender} = renderHook(() => usePressDebounce(() => onPress(performance.now())));
  const start = performance.now();
  for (const time of [0, 100, 350, 700]) {
    jest.advanceTimersByTime(start + time - performance.now());
    result.current();
    rerender();
  }
  expect(onPress.mock.calls).toEqual([[start], [start + 700]]);
});
