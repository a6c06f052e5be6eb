/*
 * Checks the merging of new completions into groups, and the ratios worked out from them.
 */
import {ratioOf, totalRatioOf, withCompleted} from './groups';

/**
 * Practice 1 is already completed and practice 2 is open, so only the id 2 can add to the count.
 */
const group = (totalPracticeCompleted: number, totalPractice: number) => ({
  totalPracticeCompleted,
  totalPractice,
  listPractices: [{id: 1, isCompleted: true}, {id: 2}],
});

// 1 of 4 and the open practice 2 make 2 of 4. The merge filters practices, not ids, so the
// repeated 2 adds nothing.
it('counts a practice once, however often it is completed', () => {
  expect(withCompleted([group(1, 4)], [1, 2, 2]).map(ratioOf)).toEqual([0.5]);
});

// The first sum is (1 + 0.5 + 0) / 3. In the second, two full groups still give 2 / 3.
it('divides by three groups, and takes an empty group as not begun', () => {
  expect(totalRatioOf([group(4, 4), group(2, 4), group(0, 0)])).toBe(0.5);
  expect(totalRatioOf([group(4, 4), group(4, 4)])).toBe(2 / 3);
});
