/*
 * Checks the two functions that turn taps into a selection and a selection into coupons to remove.
 * The three sample coupons cover one of shipping and two that compete as discounts, so both the
 * replacement and the side-by-side case occur.
 */
import type {CouponRecord} from '@/api/cart/records';
import {afterTap, removedCoupons} from './selection';

const coupon = (id: number, method: string): CouponRecord => ({
  id,
  meta_data: {discount: {method}},
});
const FREE = coupon(41, 'free_ship');
const TEN_PERCENT = coupon(42, 'discount_percent');
const THIRTY = coupon(43, 'discount_value');

// Each row holds the case's name, the applied ids, the ticked coupons and the ids expected back.
it.each<[string, number[], CouponRecord[], number[]]>([
  ['an unticked one', [41, 42], [FREE], [42]],
  ['none that another takes the place of', [41, 42], [FREE, THIRTY], []],
  ['each unticked one beside a new one', [41], [THIRTY], [41]],
  ['none that the picker does not show', [9, 41], [FREE], []],
  ['all when none is ticked', [9, 41], [], [9, 41]],
])('removes %s', (_, applied, selection, removed) => {
  expect(removedCoupons(applied, [FREE, TEN_PERCENT, THIRTY], selection)).toEqual(removed);
});

it('keeps one ticked coupon of each kind', () => {
  expect(afterTap([FREE, TEN_PERCENT], THIRTY)).toEqual([FREE, THIRTY]);
  // The tapped coupon is looked up by identity, so this passes the very object that is in the
  // selection.
  expect(afterTap([FREE, THIRTY], FREE)).toEqual([THIRTY]);
});
