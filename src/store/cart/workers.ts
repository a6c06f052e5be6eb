// Carries the operations of the cart and its coupons to the service.
import {put, select} from 'redux-saga/effects';
import type {ApiResponse} from '@/api';
import {
  addOnce,
  applyCouponOnce,
  changeQuantityOnce,
  changeVariantOnce,
  orderOnce,
  removeCouponOnce,
} from '@/api/cart/once';
import * as service from '@/api/cart/requests';
import {clearCartVoucherReminder} from '../feed/reminder';
import type {RootState} from '../reducer';
import {callService} from '../serviceCall';
import {on, type Workers} from '../workers';
import * as actions from './actions';
import {deliveryWorkers} from './deliveryWorkers';
import {forUsers, operation} from './operation';

/**
 * Named so that the options below can be written as {passesMessage}. Operations with it hand the
 * text of a refusal to their caller, as an addition does with 'Hết hàng'.
 */
const passesMessage = true;

/** Passes on the first refusal. */
const whenAllAccepted = (calls: Promise<ApiResponse>[]) =>
  Promise.all(calls).then(answers => answers.find(({status}) => status !== 1) ?? {status: 1});

/** Succeeds once all have answered. Only the cart, read again, tells which of them were refused. */
const whenAllAnswered = (calls: Promise<unknown>[]) => Promise.all(calls).then(() => ({status: 1}));

/** An answer without a number leaves the badges as they are. */
function* onCountProduct() {
  // The failure serves twice: for a call that fails, and for an answer that came but holds no
  // number.
  const {success, failure} = actions.getNumberProductInCart;
  // The check is on the type and not on truthiness, so a count of 0 is a success and marks the
  // cart as counted. A null becomes a failure, which the cart reducer has no case for, so a count
  // of 4 stays 4.
  yield* callService(service.fetchCartCount, {
    success: count => (typeof count === 'number' ? success({itemInCart: count}) : failure(count)),
    failure,
  });
}

/**
 * Reducers run before sagas, so the state read here already includes the action that started this.
 * Without a reminder nothing is dispatched.
 */
function* clearCartReminderAfterUpdateCart() {
  const state: RootState = yield select();
  if (state.reminder.cartVoucher) yield put(clearCartVoucherReminder());
}

/**
 * Both successes start a new count and clear the reminder. A completed order is added for the
 * reminder alone, since the cart reducer sets the count to 0 by itself. Changes of a variant are
 * in neither list.
 */
const changesOfCount = [actions.addItemsToCart.success, actions.updateQualityProduct.success];

/**
 * Most entries tie a request action to the call that answers it, and the two entries made with on
 * react to successes of the others. Coupons differ in what counts as success: a single code
 * without a text or a cart yields undefined and fails without a call, several codes succeed once
 * all have answered, and removing several fails if one is refused. The entries of deliveryWorkers
 * are spread last and would replace one of the same name here.
 */
export const cartWorkers = {
  watchOnGetDataCart: operation(actions.getDataCart, service.fetchCart),
  watchAddItemsToCart: forUsers(
    operation(actions.addItemsToCart, ({params}) => addOnce(params), {
      passesMessage,
      // Puts what the addition returned under a name of its own: {cart_id: 7} becomes {cartInfo:
      // {cart_id: 7}}.
      result: cartInfo => ({cartInfo}),
    }),
  ),
  watchOnUpdateQualityProduct: operation(
    actions.updateQualityProduct,
    ({params, quantity}) => changeQuantityOnce(params, quantity),
    {passesMessage},
  ),
  watchUpdateCartItemVariant: operation(
    actions.updateProductVariantInCart,
    change => changeVariantOnce(() => service.sendVariantChange(change), change),
    {passesMessage},
  ),
  watchUpdateBundleCartItemVariant: operation(
    actions.updateBundleProductVariantInCart,
    change => changeVariantOnce(() => service.sendBundleVariantChange(change), change),
    {passesMessage},
  ),
  watchOnUpdateMethodPayment: operation(actions.updateMethodPayment, service.sendPaymentMethod),
  watchCreateCartOrder: operation(actions.createCartOrder, orderOnce, {passesMessage}),
  watchGetInfoDelivery: operation(actions.getInfoDelivery, service.fetchDeliveryEstimate),
  watchOnCountProduct: on(
    [actions.getNumberProductInCart.request, ...changesOfCount],
    onCountProduct,
  ),
  watchClearReminderAfterUpdateCart: on(
    [...changesOfCount, actions.createCartOrder.success],
    clearCartReminderAfterUpdateCart,
  ),
  watchGetReviewProductEcom: operation(actions.getReviewProductEcom, service.fetchReviewProposal),
  watchHideReviewProductEcom: operation(actions.hideReviewProductEcom, ({id}) =>
    service.sendProposalDismissal(id),
  ),

  watchOnGetListCoupon: operation(actions.getListCoupon, service.fetchCartCoupons),
  watchValidateCoupon: operation(actions.validateCoupon, async ({couponCode, ...cart}) =>
    couponCode && cart.cartId ? service.sendCouponCode(couponCode, cart) : undefined,
  ),
  watchValidateMultipleCoupons: operation(actions.validateMultipleCoupons, cart =>
    whenAllAnswered(cart.couponCodes.map(code => applyCouponOnce(code, cart))),
  ),
  watchDeleteCoupon: operation(actions.deleteCoupon, removeCouponOnce, {passesMessage}),
  watchDeleteMultipleCoupon: operation(actions.deleteMultipleCoupons, ({idCoupons, ...cart}) =>
    whenAllAccepted(idCoupons.map(idCoupon => removeCouponOnce({...cart, idCoupon}))),
  ),
  watchOrderSuccessSimilarProducts: operation(
    actions.getOrderSuccessSimilarProducts,
    service.fetchSimilarProducts,
    {passesMessage},
  ),
  watchOrderSuccessAdBanner: operation(actions.getOrderSuccessAdBanner, service.fetchOrderBanners),

  ...deliveryWorkers,
} satisfies Workers;
