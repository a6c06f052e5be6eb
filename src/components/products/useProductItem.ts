// What the card of a product shows, worked out from the service's record.
import {getBestPrice} from '@/analytics/records';
import {listOf} from '@/api/records';
import {imagesOf, type ProductRecord} from '@/api/shop/records';
import {discountOf} from './price';

/** A product without a list price of its own is shown with this one. */
const MARK_UP = 1.1;

export function useProductItem(product: ProductRecord) {
  const {priceMarket, promotions, flashSale, voucherName} = product;
  const price = product.price ?? 0;
  const priceSale = getBestPrice(product) ?? 0;
  const priceStock =
    priceMarket && priceMarket !== price ? priceMarket : Math.round(price * MARK_UP);
  return {
    priceSale,
    priceStock,
    discountPercent: discountOf(priceSale, priceStock),
    image: imagesOf(product)[0] ?? '',
    gifts: listOf(promotions?.infoGift),
    combo: listOf(promotions?.infoBulk),
    bundle: listOf(promotions?.infoBundle),
    coupon: listOf(promotions?.infoCoupon),
    flashSale,
    voucherName,
  };
}
