// What the chosen lines of a cart cost.
import type {Product} from '../shop/data/products';
import type {Coupon} from '../shop/data/promotions';
import {dealNumberOf, dealPriceOf, isCouponFor, priceOf} from '../shop/offers';
import {shippingTo} from './data/places';
import {type Buyer, chosenAddress, type Line, type OrderedPiece} from './state';

const BULK = {least: 2, part: 0.05};

/** The product of a line and those of its bundle, each with its price. */
export function piecesOf({id, product, variant, quantity, bundle}: Line): OrderedPiece[] {
  const companions = (bundle?.companions ?? []).map(companion => ({
    ...companion,
    quantity: quantity * dealNumberOf(companion.product),
    price: dealPriceOf(companion.product, companion.variant),
  }));
  return [{id, product, variant, quantity, price: priceOf(product, variant)}, ...companions];
}

export const worthOf = (pieces: OrderedPiece[]) =>
  pieces.reduce((sum, {price, quantity}) => sum + price * quantity, 0);

/** The variants of a product count together. */
export const countOf = (pieces: OrderedPiece[], {id}: Product) =>
  pieces.reduce((sum, {product, quantity}) => sum + (product.id === id ? quantity : 0), 0);

export const linesNamed = ({lines}: Buyer, lineIds: number[], bundleIds: number[] = []) =>
  lines.filter(({id, bundle}) => (bundle ? bundleIds.includes(bundle.id) : lineIds.includes(id)));

function bulkDiscount(lines: Line[]) {
  const pieces = lines.filter(({product, bundle}) => product.bulk && !bundle).flatMap(piecesOf);
  const inBulk = pieces.filter(({product}) => countOf(pieces, product) >= BULK.least);
  return Math.round(worthOf(inBulk) * BULK.part);
}

/** Nothing is saved while the order is too small, or holds none of the coupon's products. */
function savingOf(coupon: Coupon, pieces: OrderedPiece[], fee: number) {
  const covered = worthOf(pieces.filter(({product}) => isCouponFor(coupon, product)));
  if (covered === 0 || worthOf(pieces) < coupon.minOrder) return 0;
  if (coupon.method === 'free_ship') return Math.min(coupon.value, fee);
  if (coupon.method === 'discount_value') return Math.min(coupon.value, covered);
  return Math.min(Math.round((covered * coupon.value) / 100), coupon.maxValue ?? covered);
}

export function billOf(buyer: Buyer, lines: Line[]) {
  const pieces = lines.flatMap(piecesOf);
  const subtotal = worthOf(pieces);
  const isShipped = pieces.some(({product}) => !product.courseId);
  const fee = isShipped ? shippingTo(chosenAddress(buyer)?.provinceId).fee : 0;
  const savings = buyer.appliedCoupons
    .map(coupon => ({coupon, value: savingOf(coupon, pieces, fee)}))
    .filter(({value}) => value > 0);
  const discounts = [
    {name: 'Ưu đãi mua nhiều', value: bulkDiscount(lines)},
    ...savings.map(({coupon, value}) => ({name: coupon.name, value})),
  ].filter(({value}) => value > 0);
  const discount = Math.min(
    discounts.reduce((sum, {value}) => sum + value, 0),
    subtotal + fee,
  );
  const usedCoupons = savings.map(({coupon}) => coupon);
  return {
    pieces,
    subtotal,
    fee,
    discounts,
    discount,
    total: subtotal + fee - discount,
    usedCoupons,
  };
}
