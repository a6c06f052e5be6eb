/*
 * Drives useDayProgress through two days and an empty one, checking the ratio and the calls to the
 * listener separately, because an event alone changes the first but not the second.
 */
import {act, renderHook} from '@testing-library/react';
import type {PracticeRecord} from '@/api/practice/records';
import {EVENT} from '@/config/constants/events';
import {Services} from '@/session/services';
import {useDayProgress} from './useDayProgress';

it('counts each practice once, also across days, and tells of those completed from here', () => {
  const told = jest.fn();
  const monday: PracticeRecord[] = [{id: 1, isCompleted: true}, {id: 2}, {id: 3}, {id: 4}];
  const {result, rerender} = renderHook(day => useDayProgress(day, told), {initialProps: monday});
  const completeElsewhere = (id: number) =>
    act(() => Services.EventEmitter.emit(EVENT.completeDailyPractice, id, 80));
  // Reads result.current at the time of the call, so it uses the latest render.
  const complete = (id: number) => {
    completeElsewhere(id);
    act(() => result.current.count({id}, true));
  };

  // Practice 1 came completed and 2 is repeated, so the listener hears only of 2 and 3. Three of
  // four are done: 0.75.
  for (const id of [1, 2, 2, 3]) complete(id);
  expect(result.current.ratio).toBe(0.75);

  completeElsewhere(4);
  expect(result.current.ratio).toBe(1);

  // Practice 1 was known the day before and stays silent; 5 makes two done of three.
  rerender([{id: 1, isCompleted: true}, {id: 5}, {id: 6}]);
  for (const id of [1, 5]) complete(id);
  expect(told.mock.calls).toEqual([
    [2, 4, true],
    [3, 4, true],
    [2, 3, true],
  ]);

  // An empty day divides by 1, which gives 0 and not NaN.
  rerender([]);
  expect(result.current.ratio).toBe(0);
});
