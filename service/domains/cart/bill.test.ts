/** @jest-environment node */
import {coupons} from '../shop/data/promotions';
import {billOf, linesNamed} from './bill';
import {knownBuyer} from './data/knownBuyer';
import type {Buyer} from './state';

it.each([
  ['nothing', [], ['SHIP0', 'GIAM30K'], {subtotal: 0, fee: 0, total: 0}],
  ['a line with shipping', [101], [], {subtotal: 567000, fee: 20000, total: 587000}],
  ['a capped percentage and free shipping', [101], ['SHIP0', 'MEYEU10'], {discount: 70000}],
  ['no coupon under its least amount', [101], ['GIAM150K'], {discounts: []}],
  ['a coupon only on its category', [101, 102], ['ANDAM15'], {discount: 53700}],
  ['two pieces of a bulk offer', [104], [], {discount: 47300}],
])('bills %s', (_name, lineIds, codes, bill) => {
  const appliedCoupons = coupons.filter(({code}) => (codes as string[]).includes(code));
  const buyer = {...knownBuyer(), appliedCoupons} as Buyer;
  expect(billOf(buyer, linesNamed(buyer, lineIds))).toMatchObject(bill);
});
