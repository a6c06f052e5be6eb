/*
 * Pins the Vietnamese wording of coupon texts by calling the functions with small records, without
 * drawing a card.
 */
import {discountSentence, expiryLine, stockLabel, whyUnusable} from './couponTexts';

it.each([
  [undefined, 'Giảm cho tất cả đơn hàng'],
  [{discount: {method: 'free_ship'}}, 'Miễn phí vận chuyển cho tất cả đơn hàng'],
  [{discount: {method: 'discount_value', value: 50000}}, 'Giảm 50.000đ cho tất cả đơn hàng'],
  [
    {discount: {method: 'discount_percent', value: 10, max_value: 30000}, min_amount_order: 300000},
    'Giảm 10% tối đa 30.000 cho đơn hàng từ 300.000',
  ],
])('words the discount %j', (meta_data, sentence) => {
  expect(discountSentence({id: 1, meta_data})).toBe(sentence);
});

/**
 * Passed as `now`, so the expected lines don't depend on the clock.
 */
const NOW = Date.UTC(2025, 0, 1);

// Time left is cut down to whole units: 30 hours are 1 day, and 90 minutes are 1 hour. With 59
// seconds left the coupon already counts as expired, while a missing or unreadable end gives no
// line at all.
it.each([
  [NOW + 30 * 3_600_000, 'Hết hạn sau 1 ngày'],
  ['2025-01-01T01:30:00Z', 'Hết hạn sau 1 giờ'],
  [NOW + 150_000, 'Hết hạn sau 2 phút'],
  [NOW + 59_000, 'Đã hết hạn'],
  [null, ''],
  ['soon', ''],
])('words the end %j', (endTime, line) => {
  expect(expiryLine(endTime, NOW)).toBe(line);
});

it('tells the stock, and why a coupon is of no use', () => {
  expect([101, 100, null].map(uses => stockLabel({id: 1, number_use_per_user: uses}))).toEqual([
    'Sắp hết',
    '100',
    '',
  ]);
  // Sums go up, never to the nearest: 1,228,000 asks for 2 million and 12,200 for 13K.
  expect([1_500_000, 1_228_000, 12_200, 0].map(buyExtra => whyUnusable({id: 1, buyExtra}))).toEqual(
    [
      'Mua thêm 2 triệu để sử dụng voucher',
      'Mua thêm 2 triệu để sử dụng voucher',
      'Mua thêm 13K để sử dụng voucher',
      'Không áp dụng với sản phẩm này',
    ],
  );
});
