/*
 * Checks that the mark left by the success popup holds for its local calendar day and not for the
 * 24 hours after it.
 */
import {openPracticeSuccessPopup} from './actions';
import {selectWasSuccessPopupShownToday, toolTip} from './slices';

afterEach(() => jest.useRealTimers());

it('remembers the advertisement after a practice until the local day ends', () => {
  // Months count from 0, so this is 5 March, and the 60,000 ms below reach midnight.
  jest.useFakeTimers({now: new Date(2026, 2, 5, 23, 59)});
  const state = {toolTip: toolTip(undefined, openPracticeSuccessPopup())};
  expect(state.toolTip.lastOpenPracticeSuccessPopupDate).toBe('05/03/2026');
  expect(selectWasSuccessPopupShownToday(state)).toBe(true);
  jest.advanceTimersByTime(60_000);
  expect(selectWasSuccessPopupShownToday(state)).toBe(false);
});
