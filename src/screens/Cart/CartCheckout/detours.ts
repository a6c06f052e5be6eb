// What leads away from the checkout and changes the cart at the service: its address and coupons.
import type {CartRecord} from '@/api/cart/records';
import {pushSingleScreen, showToast} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {deleteCoupon} from '@/store/cart/actions';
import {perform} from '@/store/cart/operation';
import {isPhoneNumber} from '@/utils/validators';
import {COUPON_REFUSED, COUPON_STAYS} from '../frame/messages';
import {countedLines} from '../session/cartRecord';
import type {CartSession} from '../session/cartSession';
import {coverScreen, inTurn} from '../session/changeQueue';
import {logEngagement} from '../session/events';

/** The event tells of the cart as it was before. */
async function reloadAfter(action: string, {copy, isOpen}: CartSession, before: CartRecord) {
  const cart = isOpen() ? await copy.refresh() : undefined;
  if (cart) logEngagement(action, before);
  return cart;
}

export function openAddressBook(
  session: CartSession,
  cart: CartRecord,
  addressCurrentId?: number | null,
) {
  session.copy.doubt();
  pushSingleScreen(Storage.currentScreenStackId, Screens.ShipmentAddresses, 'Thông tin giao hàng', {
    cartId: cart.id,
    addressCurrentId,
    reLoadOrderData: () => reloadAfter('Update ship information', session, cart),
  });
}

export function openVoucherPicker(session: CartSession, cart: CartRecord) {
  if (!cart.id) return;
  const phone = cart.customer?.phone;
  logEngagement('Search for coupon', cart);
  session.copy.doubt();
  pushSingleScreen(Storage.currentScreenStackId, Screens.ListCoupon, 'Chọn voucher', {
    cartId: cart.id,
    userId: Storage.user?.id,
    goods: session.copy.get().selection,
    couponIds: cart.coupons.map(({id}) => id),
    amountOrder: cart.invoice?.subtotal ?? 0,
    products: countedLines(cart).map(({productId}) => productId),
    ...(phone && isPhoneNumber(phone) && {phone}),
    async onCallback(confirmedIds) {
      const applied = (await reloadAfter('Use coupon', session, cart))?.coupons.map(({id}) => id);
      if (applied && confirmedIds.some(id => !applied.includes(id)))
        showToast({message: COUPON_REFUSED});
    },
  });
}

/** The busy box comes only once the service has agreed. */
export async function removeCoupon(
  {copy, dispatch}: CartSession,
  cart: CartRecord,
  idCoupon: number,
) {
  const idCart = cart.id;
  if (!idCart) return;
  logEngagement('Remove coupon', cart);
  const isRemoved = await inTurn(
    async () => {
      if (!copy.get().cart?.coupons.some(({id}) => id === idCoupon)) return true;
      const reply = await perform(dispatch, deleteCoupon, {
        idCart,
        idCoupon,
        ...copy.get().selection,
      });
      copy.doubt({hasChanged: reply.type === 'accepted'});
      if (reply.type !== 'accepted') return false;
      coverScreen();
      await copy.read();
      return true;
    },
    {covers: false},
  );
  if (!isRemoved) showToast({message: COUPON_STAYS});
}
