// The buyer's changes whose answer may be lost: what would be bought twice if she pressed again, and
// what the cart would go on showing as it was.
import {ORDER_LIST_STATUS} from '@/config/constants/shop';
import {onUserLeft} from '@/session/owner';
import type {ApiResponse} from '../config';
import {accepted, acceptedList} from '../envelope';
import {type Id, listOf} from '../records';
import {sendOrCompare, sendOrFind} from '../sendOrFind';
import type {NewOrder} from './orderBody';
import type {
  AddToCartParams,
  CartItem,
  CartRecord,
  CartSelection,
  OrderProduct,
  OrderRecord,
} from './records';
import {
  type CouponContext,
  fetchCart,
  fetchOrders,
  type QuantityChange,
  sendAddressChoice,
  sendCartAddition,
  sendCouponCode,
  sendCouponRemoval,
  sendOrder,
  sendQuantityChange,
} from './requests';

const cartIn = (answer: Awaited<ReturnType<typeof fetchCart>>) =>
  (accepted(answer) ?? {}) as Partial<CartRecord>;
const readCart = async () => cartIn(await fetchCart({}));

const linesOf = ({items, bundle}: Partial<CartRecord>) => [
  ...listOf(items),
  ...listOf(bundle).flatMap(({products}) => listOf(products)),
];

/** An equal line takes the new pieces in, so only their number tells that they have arrived. */
const piecesIn = (cart: Partial<CartRecord>, productId: Id) =>
  linesOf(cart)
    .filter(line => String(line.productId) === String(productId))
    .reduce((sum, {quantity}) => sum + (quantity ?? 1), 0);

export const addOnce = (addition: AddToCartParams) =>
  sendOrCompare(
    () => sendCartAddition(addition),
    readCart,
    (before, after) =>
      piecesIn(after, addition.productId) > piecesIn(before, addition.productId)
        ? {status: 1, data: {cart_id: after.id, quantity: addition.numberProductIncrement}}
        : undefined,
  );

/** Brings a line to this quantity, and resolves with the cart. */
export const changeQuantityOnce = (change: QuantityChange, quantity: number) =>
  sendOrFind(
    () => sendQuantityChange(change),
    async () => {
      const answer = await fetchCart({selectedProductIds: change.selectedCartItemIds});
      const cart = cartIn(answer);
      const line = linesOf(cart).find(({id}) => id === change.cartItemId);
      return cart.id && (line ? (line.quantity ?? 1) : 0) === quantity ? answer : undefined;
    },
  );

/** The line that gets another variant, and the name of the one that it has. */
export type VariantBefore = {lineId: number; variantName?: string | null};

/** Resolves with the cart, whose lines name their variants. */
export const changeVariantOnce = (
  send: () => Promise<ApiResponse>,
  {lineId, variantName}: VariantBefore,
) =>
  sendOrFind(send, async () => {
    const answer = await fetchCart({});
    const name = linesOf(cartIn(answer)).find(({id}) => id === lineId)?.sku?.name;
    return name && name !== variantName ? answer : undefined;
  });

export type CouponRemoval = CartSelection & {idCart: number; idCoupon: number};

/** A cart names only the coupons of the selected goods. */
export const removeCouponOnce = ({idCart, idCoupon, ...selection}: CouponRemoval) =>
  sendOrFind(
    () => sendCouponRemoval(idCart, idCoupon),
    async () => {
      const {id, coupons} = cartIn(await fetchCart(selection));
      return id && !listOf(coupons).some(one => one.id === idCoupon) ? {status: 1} : undefined;
    },
  );

/** Applies a code, which the cart names once the selected goods make use of it. */
export const applyCouponOnce = (code: string, cart: CouponContext & CartSelection) =>
  sendOrFind(
    () => sendCouponCode(code, cart),
    async () =>
      listOf(cartIn(await fetchCart(cart)).coupons).some(one => one.code === code)
        ? {status: 1}
        : undefined,
  );

/** Makes an entry of the address book the cart's address. */
export const chooseAddressOnce = (addressId: number, cartId?: number | null) =>
  sendOrFind(
    () => sendAddressChoice(addressId, cartId),
    async () =>
      (await readCart()).customer?.noteBookAddressId === addressId ? {status: 1} : undefined,
  );

const idsOf = ({items, bundle}: Pick<Partial<CartRecord>, 'items' | 'bundle'>) =>
  [...listOf(items), ...listOf(bundle)].map(({id}) => id);

/** Those that she knows of: an order whose answer is lost is another one. */
const knownOrders = new Set<string>();
onUserLeft(() => knownOrders.clear());

/** An order may name its own lines by their ids, and not the products. */
const isOf = ({productId, productName}: CartItem, {id, name}: OrderProduct) =>
  String(id) === String(productId) || Boolean(name && name === productName);

/** Whether an order holds what was sent. Gifts, which cost nothing, may join it; it may name no products. */
function hasProducts({products}: OrderRecord, ordered: NewOrder) {
  const lines = linesOf(ordered);
  const named = listOf(products).filter(({id, name}) => id || name);
  return (
    named.length === 0 ||
    (lines.every(line => named.some(product => isOf(line, product))) &&
      named.every(product => !product.total || lines.some(line => isOf(line, product))))
  );
}

/** An order takes its lines out of the cart, as another device may do. */
async function findOrder(ordered: NewOrder) {
  const cart = await readCart();
  const held = idsOf(cart);
  if (!cart.id || idsOf(ordered).some(id => held.includes(id))) return undefined;
  const newest = {tab: ORDER_LIST_STATUS.notYetDone, offset: 0, limit: 1};
  const [order] = acceptedList(await fetchOrders(newest));
  if (!order || knownOrders.has(String(order.id)) || !hasProducts(order, ordered)) return undefined;
  return {status: 1, data: {orderId: order.id, methodPayment: ordered.methodPayment}};
}

/** Only the answer itself says where to transfer the money. */
export async function orderOnce(order: NewOrder) {
  const answer = await sendOrFind(
    () => sendOrder(order),
    () => findOrder(order),
  );
  knownOrders.add(String(answer?.data?.orderId));
  return answer;
}
