/*
 * Checks the due-date sums at their limits: 194 days left means 86 passed, so 12 full weeks and a
 * share of 0.31, while far-off dates are held within 0 to 42 weeks.
 */
import {daysUntilBirth, shareOfTerm, weeksPregnant} from './pregnancy';

it.each([
  ['08-07-2027', '2026-12-26', {left: 194, weeks: 12, share: 0.31}],
  ['08/07/2027', '2026-12-27', {left: 193, weeks: 12, share: 0.31}],
  ['08-07-2027', '2027-07-08', {left: 0, weeks: 40, share: 1}],
  ['08-07-2027', '2027-07-15', {left: -7, weeks: 41, share: 1}],
  ['08-07-2027', '2029-01-01', {left: -543, weeks: 42, share: 1}],
  ['08-07-2027', '2026-09-01', {left: 310, weeks: 0, share: 0}],
])('a child due on %s, on %s', (dueDate, today, {left, weeks, share}) => {
  expect(daysUntilBirth(dueDate, today)).toBe(left);
  expect(weeksPregnant(dueDate, today)).toBe(weeks);
  expect(shareOfTerm(left)).toBeCloseTo(share);
});
