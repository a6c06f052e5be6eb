/*
 * Takes the hook through typing, a pause, more typing and a submit, then checks the text in the
 * bar and the suggestions that remain. Fake timers let the pause pass at once.
 */
import {act, renderHook} from '@testing-library/react';
import {useSearchText} from './useSearchText';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['a tapped suggestion', 'con', 'Chơi cùng con', 'con'],
  ['a suggestion that is tapped while she types on', 'con n', 'Nuôi con', 'con'],
  ['her own text', 'con', 'con', 'con'],
  ['a text that nothing was suggested for yet', 'bỉm', 'bỉm', ''],
])('%s leaves the suggestions that belong to it', (_case, typed, submitted, suggestedFor) => {
  const {result} = renderHook(useSearchText);
  act(() => result.current.type('con'));
  act(() => jest.runAllTimers());
  act(() => result.current.type(typed));
  act(() => result.current.submit(submitted));
  // A pause left over from the last typing would now change `suggestedFor`, for instance to "con
  // n" in the second case.
  act(() => jest.runAllTimers());
  const showsSuggestions = suggestedFor !== '';
  expect(result.current).toMatchObject({text: submitted, suggestedFor, showsSuggestions});
});
