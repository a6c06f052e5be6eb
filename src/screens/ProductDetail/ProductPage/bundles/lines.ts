// The products of a deal and what they cost.
import {getBestPrice} from '@/analytics/records';
import {listOf} from '@/api/records';
import {
  type BundleLine,
  type BundlePrice,
  imagesOf,
  type ProductRecord,
  type ProductVariantMatrix,
} from '@/api/shop/records';
import {sumOf} from '@/components/products/price';

/** The product of the page, in the shape of the others in its deal. */
export const mainLineOf = (product: ProductRecord): BundleLine => ({
  id: Number(product.id),
  name: product.name,
  image: imagesOf(product)[0] ?? '',
  categoryId: product.category?.id ?? 0,
  price: getBestPrice(product) ?? 0,
  originPrice: product.priceMarket || product.price || 0,
  variants: product.variant,
});

/** The line in the variant that the buyer has chosen, at its latest price. */
export function inVariant(
  line: BundleLine,
  {variants: chosen, image}: BundleLine,
  known?: ProductVariantMatrix | null,
): BundleLine {
  const variants = listOf(known?.combination).find(one => one.id === chosen?.id) ?? chosen;
  return {
    ...line,
    image,
    variants,
    price: variants?.price,
    originPrice: variants?.priceMarket,
  };
}

export const quantityOf = ({number}: Pick<BundleLine, 'number'>) => Number(number) || 1;

export const unitPriceOf = ({price, variants}: BundleLine) => Number(price || variants?.price) || 0;

export const unitMarketPriceOf = ({originPrice, variants}: BundleLine) =>
  Number(originPrice || variants?.priceMarket) || 0;

/** What the lines cost in their quantities. */
export function totalsOf(lines: BundleLine[]): BundlePrice {
  const totalPrice = sumOf(lines, line => unitPriceOf(line) * quantityOf(line));
  const totalpriceMarket = sumOf(lines, line => unitMarketPriceOf(line) * quantityOf(line));
  return {totalPrice, totalpriceMarket, saveMoney: totalpriceMarket - totalPrice};
}

/** The service tells what the deal costs once. */
export const timesQuantity = (price: BundlePrice, quantity: number): BundlePrice => ({
  totalPrice: Number(price.totalPrice) * quantity,
  totalpriceMarket: Number(price.totalpriceMarket) * quantity,
  saveMoney: Number(price.saveMoney) * quantity,
});
