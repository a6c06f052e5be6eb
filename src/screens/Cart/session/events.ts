// The shop's events about the cart. They go straight to the collector.
import type {CartBundle, CartItem, CartRecord} from '@/api/cart/records';
import {logEvent} from '@/platform/analytics';

/**
 * Ids are sent as text, and a missing one as an empty string rather than the word "undefined".
 */
const itemTraits = (line: CartItem) => ({
  item_id: String(line.productId ?? ''),
  item_name: line.productName,
  item_category: String(line.cat_id ?? ''),
  quantity: line.quantity,
  price: line.price,
  location_id: line.sourceScreen,
  affiliation: String(line.adId ?? ''),
});

/**
 * Bundles are flattened: one line and a bundle of two products give three items, the line first.
 */
export const cartItemTraits = (lines: CartItem[], bundles: CartBundle[]) =>
  [...lines, ...bundles.flatMap(({products}) => products)].map(itemTraits);

/**
 * The extra fields are spread last and so replace the defaults: a removal passes its own items to
 * report only what was removed.
 */
export const logCartEvent = (name: string, cart: CartRecord, more?: Record<string, unknown>) =>
  logEvent(name, {
    cart_id: cart.id ?? null,
    value: cart.invoice?.total ?? 0,
    currency: 'vnd',
    items: cartItemTraits(cart.items, cart.bundle),
    ...more,
  });

/**
 * Only the first coupon is reported.
 */
export const couponTrait = ({coupons}: CartRecord) => ({coupon: coupons[0]?.code ?? ''});
export const shippingTrait = ({invoice}: CartRecord) => ({shipping: invoice?.fee ?? 0});

export const logEngagement = (action: string, cart: CartRecord) =>
  logCartEvent('cart_engage', cart, {action, ...shippingTrait(cart), ...couponTrait(cart)});
