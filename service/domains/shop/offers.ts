// What a product costs and what comes with it. The product page and the cart both go by this.
import {liesIn} from './data/categories';
import {type OptionValue, options} from './data/options';
import {findProduct, type Product, toThousands} from './data/products';
import {type Coupon, coupons, gifts, saleTimes} from './data/promotions';

export type Variant = {
  id: number;
  /** The chosen values, as in "Hồng, M". */
  name: string;
  values: OptionValue[];
  /** The price to pay, promotions included. */
  price: number;
  marketPrice: number;
  inStock: boolean;
};

const DEAL_PART = 0.85;
const DAY = 24 * 3600;
const SALE_STOCK = 50;

/** The price of one piece, promotions included. */
export const priceOf = (product: Product, variant?: Variant) =>
  variant?.price ?? product.bestPrice ?? product.price;

export const marketPriceOf = (product: Product, variant?: Variant) =>
  (variant ?? product).marketPrice;

/** Every combination of a product's options. Where there are many, the second is sold out. */
export function variantsOf(product: Product): Variant[] {
  if (product.options.length === 0) return [];
  const combinations = product.options.reduce<OptionValue[][]>(
    (chosen, name) => chosen.flatMap(before => options[name].values.map(one => [...before, one])),
    [[]],
  );
  return combinations.map((values, index) => {
    const factor = values.reduce((sum, {surcharge = 0}) => sum + surcharge, 1);
    return {
      id: product.id * 100 + index + 1,
      name: values.map(({name}) => name).join(', '),
      values,
      price: toThousands(priceOf(product) * factor),
      marketPrice: toThousands(product.marketPrice * factor),
      inStock: combinations.length < 4 || index !== 1,
    };
  });
}

export const findVariant = (product: Product, id: unknown) =>
  variantsOf(product).find(variant => variant.id === Number(id));

export const giftOf = ({giftId}: Product) => gifts.find(({id}) => id === giftId);

/** The deal of a product: the others that can be bought with it. */
export function bundleOf({id, bundleWith = []}: Product) {
  const others = bundleWith.flatMap(other => findProduct(other) ?? []);
  return others.length > 0 ? {id: 200000 + id, name: 'Mua kèm deal sốc', others} : undefined;
}

/** How many pieces of a product another one's deal holds: cheap things come in pairs. */
export const dealNumberOf = (product: Product) => (priceOf(product) < 50_000 ? 2 : 1);

/** The price of one piece that is bought within another product's deal. */
export const dealPriceOf = (product: Product, variant?: Variant) =>
  product.options.length > 0
    ? priceOf(product, variant)
    : toThousands(priceOf(product) * DEAL_PART);

export const isCouponFor = ({categoryId}: Coupon, {category}: Product) =>
  !categoryId || liesIn(category, categoryId);

/** Only a buyer's own coupons expire. */
export const isValidCoupon = ({endsAt = Number.POSITIVE_INFINITY}: Coupon) => endsAt > Date.now();

export const couponsOf = (product: Product) => coupons.filter(one => isCouponFor(one, product));

/** When the promotion of a product ends, in Unix seconds. */
export function saleEndOf({sale}: Product): number | undefined {
  const {endTime} = saleTimes().running;
  if (sale === 'running') return endTime;
  return sale === 'week' ? endTime + 3 * DAY : undefined;
}

/** How many pieces the running flash sale has of a product, and how many of them are sold. */
export const saleStockOf = ({sale, sold}: Product) =>
  sale === 'running'
    ? {productTotal: SALE_STOCK, productNumberBuy: 5 + (sold % (SALE_STOCK - 5))}
    : undefined;
