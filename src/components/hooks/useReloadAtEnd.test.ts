import {renderHook} from '@testing-library/react';
import {useReloadAtEnd} from './useReloadAtEnd';

it('waits longer each time the same ended sale comes back', () => {
  jest.useFakeTimers({now: 0});
  const reloads: number[] = [];
  const {result, rerender} = renderHook(
    sale => useReloadAtEnd(sale, () => reloads.push(Date.now())),
    {initialProps: 'first'},
  );
  for (const sale of ['first', 'first', 'first', 'next']) {
    rerender(sale);
    result.current();
    jest.runOnlyPendingTimers();
  }
  expect(reloads).toEqual([0, 2000, 6000, 6000]);
  jest.useRealTimers();
});
