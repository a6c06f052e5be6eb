/*
 * Checks that runsOf overlooks case and accents, keeps the name's own spelling and takes brackets
 * literally.
 */
import {runsOf} from './matching';

it.each([
  ['Ăn dặm', 'DAM', ['Ăn ', 'dặm', '']],
  ['Mẹ (6+) và mẹ'.normalize('NFD'), 'mẹ', ['', 'Mẹ', ' (6+) và ', 'mẹ', '']],
  ['Ăn dặm (6+ tháng)', '(6+', ['Ăn dặm ', '(6+', ' tháng)']],
])('marks in %p what was found by %p', (name, typed, runs) =>
  expect(runsOf(name, typed)).toEqual(runs),
);
