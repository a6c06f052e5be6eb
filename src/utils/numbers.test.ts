/*
 * Fixes the notation of amounts and counters by table, one per function. The rows sit mostly at
 * the limits where a rule switches: decimals, thousands, signs, and texts that are no number.
 */
import {
  changeFixed,
  convertFormatToNumber,
  formatNumber,
  formatNumberInSingleLetterNotation,
  formatNumberV2,
  formatNumberWithCommas,
  roundFloat,
} from './numbers';

// Without `decimals`, numbers up to 2 get three and larger ones two: 1.5 is "1,500", 2.5 is
// "2,50". "1.000" reads as the number 1, but "1.234.567" is no number and comes back untouched.
it.each([
  [1234567, undefined, '1.234.567'],
  ['15000', 3, '15.000'],
  [2, undefined, '2'],
  [2.5, undefined, '2,50'],
  [1.5, undefined, '1,500'],
  [0.0004, undefined, '0'],
  [1234.5, undefined, '1.234,50'],
  [999.999, undefined, '1.000'],
  [-1234, undefined, '-1.234'],
  [-123, undefined, '-123'],
  [1500, 0, '1.500'],
  ['1.000', undefined, '1'],
  ['1.234.567', undefined, '1.234.567'],
  ['1,000', undefined, '1,000'],
  ['Liên hệ', undefined, 'Liên hệ'],
  ['', undefined, '0'],
  [null, undefined, null],
  [undefined, undefined, undefined],
])('formatNumber(%p, %p) is %p', (value, decimals, text) =>
  expect(formatNumber(value, decimals)).toBe(text),
);

// Cut, not rounded: 1999 gives 19.99, floored to 19, then 1.9.
it.each([
  [null, '0'],
  [0, '0'],
  [999, '999'],
  [1000, '1K'],
  [1050, '1K'],
  [1999, '1.9K'],
  [999999, '999.9K'],
  [1_000_000, '1M'],
  [1_000_000_000, '1B'],
])('counts %p as %p', (count, text) =>
  expect(formatNumberInSingleLetterNotation(count)).toBe(text),
);

// 1000 itself stays a number, as only larger values get the "K".
it.each([
  [2_400_000, '2 triệu'],
  [999_999, '1000K'],
  ['1500', '2K'],
  [1000, 1000],
  ['', 0],
  ['abc', 'abc'],
  [null, null],
])('formatNumberV2(%p) is %p', (value, text) => expect(formatNumberV2(value)).toBe(text));

it.each([
  ['$1,234.5', 1234.5],
  ['50%', 50],
  ['(1,234)', -1234],
  ['$', 0],
  ['', ''],
  ['abc', Number.NaN],
])('reads %p as %p', (text, number) => expect(convertFormatToNumber(text)).toBe(number));

// At most six zeros are dropped; with seven the text stays whole.
it.each([
  ['12,000000', '12'],
  ['12,50', '12,50'],
  ['(12,00)', '(12)'],
  ['1,0000000', '1,0000000'],
  [' ', ''],
  [null, null],
])('changeFixed(%p) is %p', (text, short) => expect(changeFixed(text)).toBe(short));

it('rounds to a text with exactly so many decimals', () => {
  expect(roundFloat(1234.5, 2)).toBe('1234.50');
  // `Math.round` takes halves towards positive infinity, hence -2 and not -3.
  expect(roundFloat(-2.5, 0)).toBe('-2');
  expect(roundFloat(1)).toBe(0);
});

it('groups with commas', () => expect(formatNumberWithCommas(12345)).toBe('12,345'));
