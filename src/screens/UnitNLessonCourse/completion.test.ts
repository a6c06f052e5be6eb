/*
 * Checks how the counts of a course become a whole percent, above all near both ends.
 */
import {completionOf} from './completion';

// 99.6 stays at 99 and 0.3 becomes 1; 2 of 3, summed over two kinds, rounds to 67.
it.each([
  [{video: {total: 1000, done: 996}}, 99],
  [{practice: {total: 1000, done: 3}}, 1],
  [{video: {total: 3, done: 0}}, 0],
  [{video: {total: 0, done: 2}}, 0],
  [{video: {total: 3, done: 5}}, 100],
  [{video: {total: 2, done: 2}, test: {total: 1}, exercise: null}, 67],
  [null, 0],
])('counts %j as %i percent', (completion, percent) => {
  expect(completionOf({completion})).toBe(percent);
});
