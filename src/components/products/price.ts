// Prices, and the sums that cards show beside them.
import {listOf} from '@/api/records';
import type {GiftPromotion} from '@/api/shop/records';
import {formatNumber} from '@/utils/numbers';

/** 150000 is "150.000đ". */
export const priceText = (price: number | null | undefined) => `${formatNumber(price ?? 0, 3)}đ`;

/** The whole percent that is saved. It is 0 when nothing is. */
export const discountOf = (price: number, marketPrice: number) =>
  marketPrice > 0 ? Math.max(Math.floor(((marketPrice - price) * 100) / marketPrice) || 0, 0) : 0;

export const sumOf = <Item>(items: Item[], amountOf: (item: Item) => unknown) =>
  items.reduce((sum, item) => sum + (Number(amountOf(item)) || 0), 0);

/** What the first package of a gift promotion holds. */
export const giftItemsOf = (gift: GiftPromotion | undefined) =>
  listOf(gift?.giftPackage?.[0]?.products);

export const giftValueOf = (gift: GiftPromotion | undefined) =>
  sumOf(giftItemsOf(gift), ({originPrice, numberItem}) => Number(originPrice) * Number(numberItem));
