// The press on "Đặt hàng". What the buyer sees is what she orders, and she orders it once.
import type {NewOrder} from '@/api/cart/orderBody';
import type {CartRecord, CreateOrderResult} from '@/api/cart/records';
import {METHOD_PAYMENT} from '@/config/constants/shop';
import {pushSingleScreen, showToast} from '@/navigation';
import {backButton} from '@/navigation/options';
import {Screens} from '@/navigation/Screens';
import {showAlert} from '@/platform/alert';
import {logEvent} from '@/platform/analytics';
import {host} from '@/platform/navigation';
import {onUserLeft, untilUserLeaves} from '@/session/owner';
import {Storage} from '@/session/Storage';
import {createCartOrder, getNumberProductInCart, updateMethodPayment} from '@/store/cart/actions';
import {perform} from '@/store/cart/operation';
import {CART_HAS_CHANGED, SOMETHING_FAILED} from '../frame/messages';
import {keepTransfer} from '../frame/transfers';
import {HOME_BUTTON_ID} from '../OrderResult/homeButton';
import type {CartView} from '../session/cartCopy';
import {isEmptyCart} from '../session/cartRecord';
import type {CartSession} from '../session/cartSession';
import {inTurn} from '../session/changeQueue';
import {couponTrait, logCartEvent, shippingTrait} from '../session/events';
import {openAddressBook} from './detours';

const NO_REASON = 'Xảy ra lỗi khi tạo đơn hàng';

type Choices = {note: string; method: number};

type Outcome =
  | {type: 'stopped'; message?: string}
  | {type: 'noAddress'; cart: CartRecord}
  | {type: 'failed'; message?: string; isUnexplained?: true}
  | {type: 'placed'; cart: CartRecord; order: CreateOrderResult | null};

/** The checkout that the order came from, and whether she is still there. */
type Place = {componentId: string; isHere: boolean};

/** Nothing while the street, the district or the province is missing. */
function customerOf({customer}: CartRecord, note: string): NewOrder['customer'] | undefined {
  const {province, district, ...rest} = customer ?? {};
  if (!rest.address || !province?.id || !district?.id) return undefined;
  return {provinceId: province.id, districtId: district.id, ...rest, customer_note: note};
}

function whatIsShown({cart, counts, isBillUnknown}: CartView) {
  const {items = [], bundle = [], invoice, customer} = cart ?? {};
  const goods = [...items, ...bundle.flatMap(({products}) => products)].map(line => [
    line.id,
    line.sku?.name,
    line.isProductKey === false || (counts[line.id] ?? line.quantity),
  ]);
  return JSON.stringify([goods, customer, isBillUnknown || invoice?.total]);
}

/** Runs inside a job. A cart or a total that she hasn't seen is shown to her first. */
async function submit(
  session: CartSession,
  seen: CartView,
  {note, method}: Choices,
): Promise<Outcome> {
  const {copy, dispatch} = session;
  const failure = await session.sendUnsent();
  if (failure) return {type: 'stopped', message: failure};
  if (!(await copy.ensureBill())) return {type: 'stopped', message: SOMETHING_FAILED};
  if (whatIsShown(copy.get()) !== whatIsShown(seen))
    return {type: 'stopped', message: CART_HAS_CHANGED};
  const {cart} = copy.get();
  if (!cart?.id || isEmptyCart(cart) || !session.isOpen()) return {type: 'stopped'};
  const customer = customerOf(cart, note);
  if (!customer) return {type: 'noAddress', cart};

  logCartEvent('begin_checkout', cart, couponTrait(cart));
  // The order names its method itself, so it doesn't wait for this answer.
  dispatch(
    updateMethodPayment.request({
      cartId: cart.id,
      method,
      callbackSuccess: () =>
        logCartEvent('add_payment_info', cart, {
          ...couponTrait(cart),
          payment_type: String(method),
        }),
    }),
  );
  const reply = await perform(dispatch, createCartOrder, {
    items: cart.items,
    bundle: cart.bundle,
    coupon: cart.coupons[0],
    customer,
    customer_note: note,
    methodPayment: method,
    discountValue: cart.invoice?.discount,
  });
  if (reply.type === 'accepted') return {type: 'placed', cart, order: reply.data};
  if (reply.type === 'dropped') return {type: 'stopped'};
  // The service may hold another cart than the one shown, or have taken the order all the same.
  copy.refresh();
  return reply;
}

const askForAddress = (session: CartSession, cart: CartRecord) =>
  showAlert({
    title: 'Chưa có địa chỉ giao hàng!',
    message: 'Hãy thiết lập địa chỉ nhận hàng của bạn ngay để bắt đầu mua sắm',
    buttons: [{text: 'Nhập ngay', onPress: () => openAddressBook(session, cart)}],
  });

function onceBackAt(componentId: string, then: () => void) {
  const stop = host.onScreenAppeared(event => {
    if (event.componentId !== componentId) return;
    stop();
    then();
  });
}

function showSuccess(
  {copy, dispatch, isOpen, tellOthers}: CartSession,
  {cart, order}: Extract<Outcome, {type: 'placed'}>,
  {isHere, componentId}: Place,
) {
  const {orderId, methodPayment, transferInfo} = order ?? {};
  logCartEvent('purchase', cart, {
    transaction_id: String(orderId ?? ''),
    ...shippingTrait(cart),
    ...couponTrait(cart),
  });
  const {customer: address, invoice} = cart;
  // An order that was only found again names no account.
  if (orderId && transferInfo?.recipient?.accountNumber && methodPayment === METHOD_PAYMENT.credit)
    keepTransfer(orderId, {transferInfo, phone: address?.phone});
  const result = {address, transferInfo, methodPayment, orderId, amount: invoice?.total};
  const openResult = () =>
    pushSingleScreen(Storage.currentScreenStackId, Screens.CartOrderResult, '', result, true, {
      leftButtons: [backButton(HOME_BUTTON_ID)],
    });
  if (isHere) openResult();
  else {
    showToast({message: 'Đặt hàng thành công'});
    tellOthers({hasChanged: true});
    if (isOpen()) onceBackAt(componentId, openResult);
  }
  copy.take({...cart, items: [], bundle: []}, {hasBill: true});
  // The order has set the count to 0, but the lines that were not ticked are still in the cart.
  dispatch(getNumberProductInCart.request());
}

/** Who has gone on from the checkout meanwhile stays where she is. */
function tellOutcome(session: CartSession, outcome: Outcome, place: Place) {
  if (outcome.type === 'placed') showSuccess(session, outcome, place);
  else if (outcome.type === 'noAddress') askForAddress(session, outcome.cart);
  else if (outcome.type === 'failed') {
    const {message} = outcome;
    // Elsewhere a reason alone wouldn't say that it is about the order.
    if (!place.isHere)
      return showToast({message: message ? `${NO_REASON}: ${message}` : NO_REASON});
    pushSingleScreen(Storage.currentScreenStackId, Screens.CartOrderResult, '', {
      errorMessage: message ?? NO_REASON,
      isUnanswered: !message && !outcome.isUnexplained,
    });
  } else if (outcome.message) showToast({message: outcome.message});
}

let isPlacing = false;
onUserLeft(() => {
  isPlacing = false;
});

export async function placeOrder(session: CartSession, componentId: string, choices: Choices) {
  const seen = session.copy.get();
  if (isPlacing || !seen.cart) return;
  if (choices.note) logEvent('note_input', {user_id: String(Storage.user?.id ?? '')});
  // A first address that she has just saved may still be on its way here.
  if (!session.copy.isInDoubt() && !customerOf(seen.cart, choices.note))
    return askForAddress(session, seen.cart);
  if (!seen.cart.id) return showToast({message: SOMETHING_FAILED});

  isPlacing = true;
  session.cancelPauses();
  try {
    const outcome = await inTurn(() => submit(session, seen, choices));
    const isHere = await untilUserLeaves(host.whenFree(componentId));
    tellOutcome(session, outcome, {componentId, isHere});
  } finally {
    isPlacing = false;
  }
}
