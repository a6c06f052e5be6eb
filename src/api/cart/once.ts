// What would be bought twice if its answer were lost and the buyer pressed again.
import {METHOD_PAYMENT, ORDER_LIST_STATUS} from '@/config/constants/shop';
import {accepted, acceptedList} from '../envelope';
import {type Id, listOf} from '../records';
import {sendOrCompare, sendOrFind} from '../sendOrFind';
import type {NewOrder} from './orderBody';
import type {AddToCartParams, CartRecord} from './records';
import {
  fetchCart,
  fetchOrders,
  type QuantityChange,
  sendCartAddition,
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

const idsOf = ({items, bundle}: Pick<Partial<CartRecord>, 'items' | 'bundle'>) =>
  [...listOf(items), ...listOf(bundle)].map(({id}) => id);

/** An order takes its lines out of the cart. */
async function findOrder(ordered: NewOrder) {
  const cart = await readCart();
  const held = idsOf(cart);
  if (!cart.id || idsOf(ordered).some(id => held.includes(id))) return undefined;
  const newest = {tab: ORDER_LIST_STATUS.notYetDone, offset: 0, limit: 1};
  const [order] = acceptedList(await fetchOrders(newest));
  return order && {status: 1, data: {orderId: order.id, methodPayment: ordered.methodPayment}};
}

/** Only the answer says where to transfer the money, so an order that is paid so can't do without. */
export const orderOnce = (order: NewOrder) =>
  order.methodPayment === METHOD_PAYMENT.credit
    ? sendOrder(order)
    : sendOrFind(
        () => sendOrder(order),
        () => findOrder(order),
      );
