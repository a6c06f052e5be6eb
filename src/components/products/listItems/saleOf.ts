import {getBestPrice} from '@/analytics/records';
import type {ProductRecord} from '@/api/shop/records';
import {discountOf} from '../price';

/** The name and the prices of a list item. Without a list price of its own it shows no discount. */
export function saleOf(product: ProductRecord) {
  const productPrice = getBestPrice(product) ?? 0;
  const productMarketPrice = product.priceMarket || product.price || 0;
  return {
    productName: product.name,
    productPrice,
    productMarketPrice,
    pricePercentDiscount: discountOf(productPrice, productMarketPrice),
  };
}
