/*
 * Runs the display helpers on fixed inputs and compares plain results. The calls in the first
 * table run while the file loads, so its test body only compares, and a helper that throws there
 * fails the whole file instead of one row. Sharing, shuffling and the redraw decision have tests
 * of their own, because there a side effect, chance or a pair of states matters.
 */
import {share} from '@/platform/share';
import {
  checkOrderStatus,
  checkShouldComponentUpdate,
  division,
  getColorByScore,
  getUserBabyInfoByDays,
  getUserLabel,
  getUserPregnantInfoByDays,
  shareContent,
  shuffleArray,
  sumElement,
} from './display';

// Jest hoists this above the imports, so `shareContent` gets the mock as well and no real sheet
// opens.
jest.mock('@/platform/share');

const HOUR = 3600;
/**
 * In seconds, as `birthdate` is: 36 hours make 1.5 days, which round to 2.
 */
const now = () => Date.now() / 1000;

it.each([
  ['a label for ordinary users', getUserLabel(0), undefined],
  ['a label for wise mothers', getUserLabel(9), 'Mẹ thông thái'],
  ['a cancelled order', checkOrderStatus(-1), {desc: 'Hoàn', color: '#A5ADBB'}],
  ['a removed order', checkOrderStatus(-9), {desc: 'Huỷ', color: '#FF1400'}],
  ['a returned order', checkOrderStatus(-4), {desc: '', color: ''}],
  ['score 69', getColorByScore(69), '#EB5757'],
  ['score 70', getColorByScore(70), '#FFAB00'],
  ['score 80', getColorByScore(80), '#219653'],
  ['no score', getColorByScore(Number.NaN), '#219653'],
  ['the last day of pregnancy', getUserPregnantInfoByDays({week: 40, day: 0}), 280],
  ['a day later', getUserPregnantInfoByDays({week: 40, day: 1}), 0],
  ['half a pregnancy record', getUserPregnantInfoByDays({week: 4}), 0],
  ['no pregnancy', getUserPregnantInfoByDays(null), 0],
  ['a child of 36 hours', getUserBabyInfoByDays({birthdate: now() - 36 * HOUR}), 2],
  ['a child due in two days', getUserBabyInfoByDays({birthdate: now() + 48 * HOUR}), -2],
  ['no child', getUserBabyInfoByDays(undefined), 0],
  ['a sum of texts', sumElement({one: '3', two: '4.5'}), 7.5],
  ['an empty sum', sumElement([]), 0],
  ['a sum with a word', sumElement(['x', 1]), Number.NaN],
  ['0 of 10', division(0, 10, 0.1), 0.1],
  ['5 of 0', division(5, 0), 0],
  ['5 of 10', division(5, 10), 0.5],
])('gives %s', (_name, actual, expected) => {
  // `toEqual` takes NaN as equal to NaN, which the sum with a word needs.
  expect(actual).toEqual(expected);
});

it('shuffles the list itself, fairly', () => {
  const list = [1, 2, 3];
  expect(shuffleArray(list)).toBe(list);
  const counts = new Map<string, number>();
  // Six orders share 6000 runs, about 1000 each with a deviation near 29, so a fair shuffle
  // practically never falls to 800.
  for (let run = 0; run < 6000; run++) {
    const order = shuffleArray([1, 2, 3]).join('');
    counts.set(order, (counts.get(order) ?? 0) + 1);
  }
  expect(counts.size).toBe(6);
  expect(Math.min(...counts.values())).toBeGreaterThan(800);
});

it('swallows a failing share sheet', async () => {
  jest.mocked(share).mockRejectedValue(new Error('no sheet'));
  shareContent('Vemalo', 'Xem bài', 'https://a.vn', 'https://a.vn');
  expect(share).toHaveBeenCalledWith({
    title: 'Vemalo',
    message: 'Xem bài',
    url: 'https://a.vn',
    subject: 'https://a.vn',
  });
  // Gives the rejection a turn to reach the `catch` in `shareContent` before the test ends.
  await Promise.resolve();
});

const props = {count: 1, list: []};
it.each([
  ['no keys', {...props, count: 2}, [], [], false],
  ['a changed type', {...props, count: '1'}, ['count'], [], true],
  ['an equal new list', {...props, list: []}, ['list'], [], true],
  ['an unnamed change', {...props, count: 2}, ['list'], [], false],
  ['a changed state', props, ['count'], ['open'], true],
  ['missing props', null, ['count'], [], false],
])('decides on redrawing for %s', (_name, next, propKeys, stateKeys, expected) => {
  // The state differs in `open` throughout, yet counts only in the row that names it. Null props
  // throw when a key is read, and that gives false.
  expect(
    checkShouldComponentUpdate(next as object, {open: true}, propKeys, stateKeys, props, {
      open: false,
    }),
  ).toBe(expected);
});
