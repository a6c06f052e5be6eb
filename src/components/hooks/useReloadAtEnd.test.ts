import {renderHook} from '@testing-library/react';
import {useReloadAtEnd} from './useReloadAtEnd';

it('waits longer each time the same ended sale comes back', () => {
  jest.useFakeTimers({now: 100_000});
  const reloads: number[] = [];
  const {result, rerender} = renderHook(
    changesAt => useReloadAtEnd(changesAt, () => reloads.push(Date.now() - 100_000)),
    {initialProps: 100},
  );
  for (const changesAt of [100, 100, 100, 100, 101]) {
    rerender(changesAt);
    result.current();
    jest.runOnlyPendingTimers();
  }
  expect(reloads).toEqual([0, 2000, 4000, 8000, 8000]);
  jest.useRealTimers();
});
