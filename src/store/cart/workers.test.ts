/*
 * Runs the cart operations through a real store while the request function underneath is a mock,
 * and checks both the outcome each caller gets and what is left in the state. The answers are
 * queued in the order in which the workers call the service, so that order is part of each test.
 * Awaiting perform covers the operation itself, not the work its success sets off, such as a new
 * count; sleep(0) gives that work time to finish before the state is read. The mock, the session
 * and the store are shared, and are set up again before each test.
 */
import type {ApiResponse} from '@/api';
import {request} from '@/api/request';
import {Storage} from '@/session/Storage';
import {anAnswer, aRefusal, deferred} from '@/testing/builders';
import {sleep} from '@/utils/timing';
import {type CentralStore, initializeStore} from '..';
import {logoutSuccess} from '../app/actions';
import {getFeedReminders} from '../feed/reminder';
import * as actions from './actions';
import {createShipmentAddress, getDeliveryLocation, getGeoProvinces} from './deliveryActions';
import {perform} from './operation';

jest.mock('@/api/request');
// Just addOnce is replaced, by the plain request it would otherwise guard, so two additions close
// together both reach the service. The other members of the module stay real, and the coupon tests
// run through them.
jest.mock('@/api/cart/once', () => ({
  ...jest.requireActual('@/api/cart/once'),
  addOnce: jest.requireActual('@/api/cart/requests').sendCartAddition,
}));
const service = jest.mocked(request<ApiResponse>);

let store: CentralStore;
// The reset also drops queued answers that an earlier test did not use; left over, they would be
// handed to the first calls of the next one. A new store starts with a count of 0 and no places.
beforeEach(() => {
  service.mockReset();
  Object.assign(Storage, {isLogin: true, user: {id: 1}});
  store = initializeStore();
});

const params = {productId: 11, numberProductIncrement: 1};

// Each pass uses two answers, one for the addition and one for the count that its success starts.
// The first pass stores 4; in the second the count is null, which is not a number, so 4 stays. The
// reminder is set before the loop and must be gone after the first pass.
it('counts again and clears the reminder after an addition, and keeps the count without a number', async () => {
  store.dispatch(getFeedReminders.success({cartVoucher: {cartId: 7}}));
  for (const count of [4, null]) {
    service.mockResolvedValueOnce(anAnswer({cart_id: 7})).mockResolvedValueOnce(anAnswer(count));
    await perform(store.dispatch, actions.addItemsToCart, {params});
    await sleep(0);
    expect(store.getState()).toMatchObject({cart: {itemInCart: 4}, reminder: {cartVoucher: null}});
  }
  // The reducer sets the count to 0 during the dispatch itself, so no wait is needed here.
  store.dispatch(actions.createCartOrder.success({}));
  expect(store.getState().cart.itemInCart).toBe(0);
});

// Four ways to fail, told apart by what comes with the type: a refusal with a text gives its
// message, a rejected call and an answer that is no record give nothing, and a refusal with an
// empty text is marked as unexplained. toEqual overlooks fields that are undefined, but an
// unexpected message would fail the test.
it('passes on the message of a refusal, and none of a broken line', async () => {
  const add = () => perform(store.dispatch, actions.addItemsToCart, {params});
  service.mockResolvedValueOnce(aRefusal('Hết hàng')).mockRejectedValueOnce('Bad Gateway');
  expect(await add()).toEqual({type: 'failed', message: 'Hết hàng'});
  expect(await add()).toEqual({type: 'failed'});
  // A gateway may send the page of its error as a success.
  service.mockResolvedValueOnce('<h1>Wi-Fi</h1>' as never);
  expect(await add()).toEqual({type: 'failed'});
  service.mockResolvedValueOnce(aRefusal(''));
  expect(await add()).toEqual({type: 'failed', isUnexplained: true});
});

// The calls come in this order: first addition, second addition, count, count. The second addition
// is accepted while the first still waits and leads to the count 1; the late answer then leads to
// the count 2, which must be the one that stays.
it('tells the outcome of each of two additions, and counts after both', async () => {
  const late = deferred<ApiResponse>();
  service
    .mockReturnValueOnce(late.promise)
    .mockResolvedValueOnce(anAnswer({cart_id: 7}))
    .mockResolvedValueOnce(anAnswer(1))
    .mockResolvedValueOnce(anAnswer(2));
  // Not awaited, because its answer is held back until late is resolved below; awaiting it here
  // would never end.
  const first = perform(store.dispatch, actions.addItemsToCart, {params});
  await perform(store.dispatch, actions.addItemsToCart, {params: {...params, productId: 12}});
  // Lets the count after the second addition take the answer 1 before the first addition is
  // accepted.
  await sleep(0);
  late.resolve(anAnswer({cart_id: 7}));
  expect((await first).type).toBe('accepted');
  await sleep(0);
  expect(store.getState().cart.itemInCart).toBe(2);
});

// Both reads wait on the same promise, so one resolve answers them both. The second request ends
// the first, and the logout ends the second, whose caller is told so at once, before any answer
// has come. The late answer must then reach nobody.
it('drops the answer to a read that a newer one or a logout has ended', async () => {
  const late = deferred<ApiResponse>();
  service.mockReturnValue(late.promise);
  const callbackSuccess = jest.fn();
  store.dispatch(actions.getDataCart.request({callbackSuccess}));
  const second = perform(store.dispatch, actions.getDataCart, {});
  store.dispatch(logoutSuccess());
  expect(await second).toEqual({type: 'dropped'});
  late.resolve(anAnswer({id: 7}));
  await sleep(0);
  expect(callbackSuccess).not.toHaveBeenCalled();
});

// The answers are taken in the order of the codes: 41 is accepted and 42 refused. One refusal
// among them is enough to fail the whole removal.
it('fails to remove several codes when one of them is refused', async () => {
  service.mockResolvedValueOnce(anAnswer(null)).mockResolvedValueOnce(aRefusal());
  const removal = {idCart: 7, idCoupons: [41, 42]};
  expect((await perform(store.dispatch, actions.deleteMultipleCoupons, removal)).type).toBe(
    'failed',
  );
});

// The service refuses everything here. Several codes still count as accepted, because that worker
// reports success once all have answered, while a single code passes its refusal on.
it('counts a refused code as a failure only when it is applied alone', async () => {
  service.mockResolvedValue(aRefusal());
  const cart = {cartId: 7, amountOrder: 0, products: [11, 12]};
  const several = await perform(store.dispatch, actions.validateMultipleCoupons, {
    ...cart,
    couponCodes: ['A', 'B'],
  });
  const one = await perform(store.dispatch, actions.validateCoupon, {...cart, couponCode: 'C'});
  // An empty code fails without a request, which is why the addresses below are those of A, B and
  // C alone.
  const none = await perform(store.dispatch, actions.validateCoupon, {...cart, couponCode: ''});
  expect([several.type, one.type, none.type]).toEqual(['accepted', 'failed', 'failed']);
  expect(service.mock.calls.map(([address]) => address.split('?')[1])).toEqual(
    ['A', 'B', 'C'].map(code => `code=${code}&idCart=7&products[]=11&products[]=12`),
  );
});

it.each([aRefusal(), anAnswer({})])(
  'keeps no provinces when the districts are %j',
  async districts => {
    // The provinces arrive in good order and the second call spoils the result, once by a refusal
    // and once by a record where a list is expected. Nothing may be stored until both lists are
    // there.
    service
      .mockResolvedValueOnce(anAnswer([{id: 1, name: 'Hà Nội'}]))
      .mockResolvedValueOnce(districts);
    expect((await perform(store.dispatch, getDeliveryLocation, {})).type).toBe('failed');
    expect(store.getState().delivery.provinces).toEqual([]);
  },
);

// Asking for the provinces alone hands them to the caller and leaves the state as it was; the
// location request stores them. Every call gets the same list, so it serves as provinces and as
// districts.
it('keeps the places until the logout, and never the provinces alone', async () => {
  const places = [{id: 1, name: 'Hà Nội'}];
  service.mockResolvedValue(anAnswer(places));
  // Waits a turn before reading, so that a write that comes after the outcome would be noticed as
  // well.
  const kept = () => sleep(0).then(() => store.getState().delivery.provinces);
  expect(await perform(store.dispatch, getGeoProvinces, {})).toEqual({
    type: 'accepted',
    data: places,
  });
  expect(await kept()).toEqual([]);
  await perform(store.dispatch, getDeliveryLocation, {});
  expect(await kept()).toEqual(places);
  store.dispatch(logoutSuccess());
  expect(await kept()).toEqual([]);
});

it('hands an estimate and the banners of an order to whoever asked', async () => {
  const [place, estimate] = [
    {provinceId: 1, districtId: 11},
    {fee: 20000, time: '2 ngày'},
  ];
  service.mockResolvedValueOnce(anAnswer(estimate)).mockResolvedValueOnce(anAnswer([{id: 3}]));
  expect(await perform(store.dispatch, actions.getInfoDelivery, place)).toMatchObject({
    data: estimate,
  });
  // The third argument of request is the body, and the place must arrive in it unchanged.
  expect(service.mock.calls[0]?.[2]).toEqual(place);
  const askForBanners = () =>
    perform(store.dispatch, actions.getOrderSuccessAdBanner, {location: 58});
  expect(await askForBanners()).toMatchObject({data: [{id: 3}]});
  // The same question is asked twice; the answer to the first must not stand in for the refusal of
  // the second.
  service.mockResolvedValueOnce(aRefusal());
  expect(await askForBanners()).toEqual({type: 'failed'});
});

// The second request is dispatched from within the success callback of the first. The first has
// been answered by then, so it must not be reported as dropped too. Resolving with the promise of
// perform makes second wait for the outcome of the inner request.
it('lets a callback ask again, and answers that request too', async () => {
  service.mockResolvedValue(anAnswer({id: 7}));
  const callbackDropped = jest.fn();
  const second = new Promise(resolve => {
    const callbackSuccess = () => resolve(perform(store.dispatch, actions.getDataCart, {}));
    store.dispatch(actions.getDataCart.request({callbackSuccess, callbackDropped}));
  });
  expect(await second).toEqual({type: 'accepted', data: {id: 7}});
  expect(callbackDropped).not.toHaveBeenCalled();
});

// Only a positive number is sent as the cart. The string '7', 0 and -1 are left out, while the
// address itself is still sent with its other fields.
it.each([
  [7, 7],
  ['7', undefined],
  [0, undefined],
  [-1, undefined],
])('sends a new address for the cart %j with %j', async (cartId, sent) => {
  service.mockResolvedValue(anAnswer({id: 61}));
  const fields = {name: 'Lan', phone: '', address: '', note: '', provinceId: 1, districtId: 11};
  // The cast lets the row with a string past the type, which allows numbers.
  await perform(store.dispatch, createShipmentAddress, {...fields, cartId: cartId as number});
  expect(service.mock.calls[0]?.[2]).toEqual({...fields, cartId: sent});
});
