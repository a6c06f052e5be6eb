/*
 * Pins the edges of the course rules, where a changed comparison would first show.
 */
import {getRating, hasStatistics, percentText} from './rules';

it('gives one to three stars', () => {
  // 30 and 70 already belong to the higher rating.
  expect([29, 30, 69, 70].map(getRating)).toEqual([1, 2, 2, 3]);
});

it('rounds a percentage down', () => {
  // 29 / 100 * 100 falls just under 29 in floating point.
  expect([0.999, 2 / 3, 29 / 100].map(percentText)).toEqual(['99%', '66%', '29%']);
});

it.each([
  [31, 2, true],
  [63, 2, false],
  [52, 3, true],
  [41, 4, false],
  [41, undefined, true],
])('course %i of type %s has statistics: %s', (id, type, has) => {
  expect(hasStatistics(id, type)).toBe(has);
});
