import {act} from '@testing-library/react';
import type {CourseCategoryProductRecord} from '@/api/courses/records';
import {Storage} from '@/session/Storage';
import {renderScreenHook} from '@/testing/renderScreen';
import {useCatalogueFilter} from './useCatalogueFilter';

it.each([0, 100])('keeps a category chosen %d ms before the courses come', async time => {
  jest.useFakeTimers();
  const chosen = {cateId: 2, title: 'Mẹ sau sinh'};
  Storage.configFilterCourseList = [{cateId: null, title: 'Tất cả'}, chosen];
  let catalogue: CourseCategoryProductRecord[] = [];
  const {result, rerender} = renderScreenHook(() => useCatalogueFilter(catalogue));
  await act(async () => {});
  act(() => result.current.press(chosen));
  await act(() => jest.advanceTimersByTimeAsync(time));
  catalogue = [1, 2].map(id => ({productId: id, product_cat_id: id}));
  await act(async () => rerender());
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(result.current.selectedId).toBe(2);
  expect(result.current.rows).toEqual([catalogue[1]]);
  jest.useRealTimers();
});
