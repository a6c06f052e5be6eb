// The products of a deal and what they cost.
import {getBestPrice} from '@/analytics/records';
import {type BundleLine, type BundlePrice, imagesOf, type ProductRecord} from '@/api/shop/records';
import {sumOf} from '@/components/products/price';

/** The product of the page, in the shape of the others in its deal. */
export const mainLineOf = (product: ProductRecord): BundleLine => ({
  id: Number(product.id),
  name: product.name,
  image: imagesOf(product)[0] ?? '',
  categoryId: product.category?.id ?? 0,
  price: getBestPrice(product) ?? 0,
  originPrice: product.priceMarket || product.price || 0,
  number: 1,
  variants: product.variant,
});

export const quantityOf = ({number}: Pick<BundleLine, 'number'>) => Number(number) || 1;

export const unitPriceOf = ({price, variants}: BundleLine) => Number(price || variants?.price) || 0;

export const unitMarketPriceOf = ({originPrice, variants}: BundleLine) =>
  Number(originPrice || variants?.priceMarket) || 0;

/** Every line counts once, whatever its quantity. */
export function totalsOf(lines: BundleLine[]): BundlePrice {
  const totalPrice = sumOf(lines, unitPriceOf);
  const totalpriceMarket = sumOf(lines, unitMarketPriceOf);
  return {totalPrice, totalpriceMarket, saveMoney: totalpriceMarket - totalPrice};
}
