import {starFillsOf} from './ratings';

it.each([
  [0, [0, 0, 0, 0, 0]],
  [3.75, [1, 1, 1, 0.85, 0]],
  [4.04, [1, 1, 1, 1, 0]],
  [4.05, [1, 1, 1, 1, 0.15]],
  [4.3, [1, 1, 1, 1, 0.35]],
  [4.96, [1, 1, 1, 1, 1]],
  [5.2, [1, 1, 1, 1, 1]],
])('fills the stars of %d', (rate, fills) => {
  expect(starFillsOf(rate)).toEqual(fills);
});
