import {act, renderHook} from '@testing-library/react';
import type {PracticeRecord} from '@/api/practice/records';
import {useDayProgress} from './useDayProgress';

it('counts each practice once, also across days', () => {
  const told = jest.fn();
  const monday: PracticeRecord[] = [{id: 1, isCompleted: true}, {id: 2}, {id: 3}, {id: 4}];
  const {result, rerender} = renderHook(day => useDayProgress(day, told), {initialProps: monday});
  const complete = (id: number) => act(() => result.current.count({id}, true));

  for (const id of [1, 2, 2, 3]) complete(id);
  expect(result.current.ratio).toBe(0.75);

  rerender([{id: 1}, {id: 5}]);
  for (const id of [1, 5]) complete(id);
  expect(told.mock.calls).toEqual([
    [2, 4, true],
    [3, 4, true],
    [1, 2, true],
  ]);

  rerender([]);
  expect(result.current.ratio).toBe(0);
});
