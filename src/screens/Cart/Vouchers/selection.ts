// Which coupons the picker offers, and which of them are chosen.
import type {CouponRecord} from '@/api/cart/records';
import {couponKind} from '@/components/products/Voucher/couponTexts';

const SECTIONS = [
  {
    kind: 'free_ship',
    title: 'Ưu đãi phí vận chuyển',
    headline: 'Bạn có thể áp dụng 2 voucher cùng lúc',
  },
  {kind: 'discount', title: 'Mã giảm giá', headline: undefined},
];

export const sectionsOf = (coupons: CouponRecord[]) =>
  SECTIONS.map(section => ({
    ...section,
    data: coupons.filter(coupon => couponKind(coupon) === section.kind),
  })).filter(({data}) => data.length > 0);

const rivalOf = (coupon: CouponRecord, selection: CouponRecord[]) =>
  selection.find(one => couponKind(one) === couponKind(coupon));

/** A tapped coupon takes the place of the chosen one of its kind; a second tap takes it away. */
export function afterTap(selection: CouponRecord[], tapped: CouponRecord) {
  if (selection.includes(tapped)) return selection.filter(one => one !== tapped);
  const rival = rivalOf(tapped, selection);
  return rival ? selection.map(one => (one === rival ? tapped : one)) : [...selection, tapped];
}

/**
 * The applied coupons to remove. The service itself puts a new one in the place of one of its kind,
 * which therefore stays when the new one is refused.
 */
export const removedCoupons = (
  appliedIds: number[],
  coupons: CouponRecord[],
  selection: CouponRecord[],
) =>
  appliedIds.filter(
    id => selection.length === 0 || coupons.some(one => one.id === id && !rivalOf(one, selection)),
  );
