// What a coupon's card says about it.
import type {CouponRecord} from '@/api/cart/records';
import {formatNumber, formatNumberV2} from '@/utils/numbers';
import {priceText} from '../price';

/** At most one coupon of each kind is applied to a cart. */
export type CouponKind = 'free_ship' | 'discount';

/**
 * Whatever isn't `free_ship` counts as a discount, including a coupon without `meta_data`.
 */
export const couponKind = ({meta_data}: CouponRecord): CouponKind =>
  meta_data?.discount?.method === 'free_ship' ? 'free_ship' : 'discount';

function benefit({meta_data}: CouponRecord) {
  const {method, value, max_value} = meta_data?.discount ?? {};
  if (method === 'free_ship') return 'Miễn phí vận chuyển';
  if (method === 'discount_value') return `Giảm ${priceText(value)}`;
  if (method !== 'discount_percent') return 'Giảm';
  // A missing `value` reads as 0%, and a cap of 0 or null is left out of the sentence.
  return `Giảm ${value ?? 0}%${max_value ? ` tối đa ${formatNumber(max_value, 3)}` : ''}`;
}

export function discountSentence(coupon: CouponRecord) {
  // A minimum of 0 counts as none, so the sentence then speaks of all orders.
  const least = coupon.meta_data?.min_amount_order;
  return `${benefit(coupon)} cho ${least ? `đơn hàng từ ${formatNumber(least)}` : 'tất cả đơn hàng'}`;
}

/**
 * Must stay ordered from longest to shortest, because `find` takes the first unit that fits.
 */
const UNITS = [
  ['ngày', 86_400_000],
  ['giờ', 3_600_000],
  ['phút', 60_000],
] as const;

export function expiryLine(endTime: CouponRecord['endTime'], now = Date.now()) {
  // A missing end and a text that is no date both become NaN, which yields an empty line.
  const left = endTime ? new Date(endTime).getTime() - now : Number.NaN;
  if (Number.isNaN(left)) return '';
  const unit = UNITS.find(([, length]) => left >= length);
  // No unit fits below one minute, nor for an end in the past. 150,000 ms left skip days and hours
  // and give 2 minutes.
  return unit ? `Hết hạn sau ${Math.trunc(left / unit[1])} ${unit[0]}` : 'Đã hết hạn';
}

/**
 * Exactly 100 is still shown as a number. A missing count isn't above 100 and gives an empty text.
 */
export const stockLabel = ({number_use_per_user: uses}: CouponRecord) =>
  Number(uses) > 100 ? 'Sắp hết' : String(uses ?? '');

/** Rounded up, since with less the coupon still wouldn't apply. */
function shortSum(amount: number) {
  // Millions start above 1,000,000: that sum itself is still counted in thousands, and sums up to
  // 1000 aren't rounded.
  const unit = amount > 1_000_000 ? 1_000_000 : 1000;
  return formatNumberV2(amount > 1000 ? Math.ceil(amount / unit) * unit : amount);
}

export const whyUnusable = ({buyExtra}: CouponRecord) =>
  buyExtra ? `Mua thêm ${shortSum(buyExtra)} để sử dụng voucher` : 'Không áp dụng với sản phẩm này';
