/*
 * Checks on fake timers that the reading time of an article adds up over two visits, and that the
 * time between them is left out.
 */
import {act} from '@testing-library/react';
import {submitLessonComplete} from '@/store/courses/actions';
import {renderScreenHook} from '@/testing/renderScreen';
import {useReadingTime} from './useReadingTime';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('completes an article that was read for half a minute, on however many visits', () => {
  const article = {id: 903, post: {id: 600903}};
  const {store, dispatched, unmount} = renderScreenHook(() => useReadingTime(903, 2, article));
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  const completions = () =>
    dispatched.filter(({type}) => type === submitLessonComplete.request.type);
  // These 20 seconds leave 10 of the 30 needed. The 60 after unmounting add nothing, so 9 more
  // fall short and the next one completes the lesson.
  pass(20);
  unmount();
  pass(60);
  renderScreenHook(() => useReadingTime(903, 2, article), {store});
  pass(9);
  expect(completions()).toHaveLength(0);
  pass(1);
  expect(completions()).toHaveLength(1);
});
