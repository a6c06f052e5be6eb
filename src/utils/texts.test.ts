/*
 * Checks that a search typed without accents matches accented text, composed or decomposed, while
 * a typed accent must match exactly.
 */
import {readerFor} from './texts';

it.each([
  ['nguyen', 'Hồ NGUYỄN', true],
  ['da nang', 'Đà Nẵng', true],
  ['Nguyễn'.normalize('NFD'), 'nguyễn', true],
  ['nguyễn', 'Nguyễn'.normalize('NFD'), true],
  ['hà', 'Hạ Long', false],
  ['', null, true],
])('a search for %p in %p finds it: %p', (typed, text, isFound) => {
  const read = readerFor(typed);
  expect(read(text).includes(read(typed))).toBe(isFound);
});
