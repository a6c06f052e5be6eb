// Reads the service's record of the cart.
import type {CartBundle, CartItem, CartRecord, CartSelection} from '@/api/cart/records';
import {listOf} from '@/api/records';

/** Nothing when the answer is no cart at all. */
export function toCart(data: unknown): CartRecord | undefined {
  if (!data || typeof data !== 'object' || Array.isArray(data)) return undefined;
  const cart = data as CartRecord;
  return {
    ...cart,
    items: listOf(cart.items),
    bundle: listOf(cart.bundle).map(one => ({...one, products: listOf(one.products)})),
    coupons: listOf(cart.coupons),
    discounts: listOf(cart.discounts),
  };
}

/** What a service means that answers without a record. */
export const EMPTY_CART: CartRecord = {items: [], bundle: [], coupons: [], discounts: []};

export const isEmptyCart = ({items, bundle}: CartRecord) => items.length + bundle.length === 0;

export const keyProductOf = ({products}: CartBundle) => products.find(one => one.isProductKey);

export const quantityOf = ({quantity}: CartItem) => quantity ?? 1;

/** What has a quantity of its own: the single lines, and the key product of each bundle. */
export const countedLines = ({items, bundle}: CartRecord) => [
  ...items,
  ...bundle.flatMap(one => keyProductOf(one) ?? []),
];

export const everythingIn = ({items, bundle}: CartRecord): Required<CartSelection> => ({
  selectedProductIds: items.map(({id}) => id),
  selectedBundleIds: bundle.map(({id}) => id),
});

/** Keeps the selected lines and bundles. A list that is not given keeps all of its kind. */
export const narrowed = (cart: CartRecord, selection: CartSelection): CartRecord => ({
  ...cart,
  items: cart.items.filter(({id}) => selection.selectedProductIds?.includes(id) ?? true),
  bundle: cart.bundle.filter(({id}) => selection.selectedBundleIds?.includes(id) ?? true),
});

export const holdsAll = (selection: CartSelection, cart: CartRecord) => {
  const {items, bundle} = narrowed(cart, selection);
  return items.length === cart.items.length && bundle.length === cart.bundle.length;
};

export function pictureOf({images}: CartItem) {
  const [first] = listOf(images);
  return (typeof first === 'string' ? first : first?.url) ?? undefined;
}
