/*
 * Each case lets a request of the buyer's get lost and checks what the code concludes from a later
 * read of the cart, the orders or the address book. A send is lost by rejecting with undefined,
 * and the mock then serves the state that the service would be in. Cart and address calls pass
 * through `request`, while orders are placed with `post` and listed with `get`, so both modules
 * are mocked. Reads are answered from the shared `cart` unless a case brings its own mock, and
 * `ended` moves the fake clock until the outcome is known.
 */
import {METHOD_PAYMENT} from '@/config/constants/shop';
import {userLeft} from '@/session/owner';
import {anAnswer, aRefusal} from '@/testing/builders';
import {post} from '../client';
import {request} from '../request';
import {
  addOnce,
  applyCouponOnce,
  changeVariantOnce,
  chooseAddressOnce,
  orderOnce,
  removeCouponOnce,
} from './once';
import type {NewOrder} from './orderBody';
import {sendAddressChange, sendAddressRemoval} from './requests';

jest.mock('../request');
jest.mock('../client');

const line = (productId: number, quantity: number) => ({id: productId + 100, productId, quantity});
const cartOf = (...items: ReturnType<typeof line>[]) => ({id: 7, items, bundle: null});

let cart: unknown;
beforeEach(() => {
  jest.useFakeTimers();
  // The orders that she knows of are kept in a module-level set that outlives a test. Without this
  // reset, order 90, found in one case, would be refused as already known in the next.
  userLeft();
  cart = cartOf(line(11, 1), line(12, 1));
  // Reads `cart` when it is called, not when it is set up, so a test can change the cart after
  // this.
  jest.mocked(request).mockImplementation(async () => anAnswer(cart));
});
afterEach(() => jest.useRealTimers());

/**
 * The catch is attached before the clock moves, so a rejection meanwhile is already handled. Any
 * failure becomes 'failed', which lets one table hold both outcomes.
 */
async function ended<Result>(sending: Promise<Result>) {
  const result = sending.catch(() => 'failed');
  await jest.advanceTimersByTimeAsync(20_000);
  return result;
}

/** The cart that is there after the answer was lost. */
it.each<[string, unknown, unknown]>([
  ['a line that has grown', cartOf(line(11, 2), line(12, 1)), {cart_id: 7, quantity: 1}],
  [
    'the product in a deal',
    {...cartOf(line(11, 1)), bundle: [{id: 1, products: [line(11, 1)]}]},
    {cart_id: 7, quantity: 1},
  ],
  ['the same cart', cartOf(line(11, 1), line(12, 1)), undefined],
  ['only another product more', cartOf(line(11, 1), line(12, 2)), undefined],
  ['no cart', null, undefined],
])('finds a lost addition by %s', async (_name, after, data) => {
  // The POST changes the cart and then fails: the service did the work, but its answer never came.
  // Reads before it still get the old cart, which the comparison needs.
  jest.mocked(request).mockImplementation(async (_address, method) => {
    if (method !== 'POST') return anAnswer(cart);
    cart = after;
    throw undefined;
  });
  // The id is text while the lines hold numbers, so the pieces are only counted if both are
  // compared as strings. Product 11 goes from 1 piece to 2, or to 1 + 1 with the deal, and the
  // answer's quantity is the increment of 1, not the new total.
  const added = addOnce({productId: '11', numberProductIncrement: 1});
  expect(await ended(added)).toEqual(data ? anAnswer(data) : 'failed');
});

it.each<[string, object, boolean]>([
  ['has come', {...line(11, 1), sku: {name: 'Lốc 3 gói'}}, true],
  ['is the old one', {...line(11, 1), sku: {name: '1 gói'}}, false],
  ['is on another line', {...line(12, 1), sku: {name: 'Lốc 3 gói'}}, false],
])('tells of a lost change whether the variant %s', async (_name, product, isMade) => {
  cart = {id: 7, items: [], bundle: [{id: 1, products: [product]}]};
  const before = {lineId: 111, variantName: '1 gói'};
  const changed = changeVariantOnce(() => Promise.reject(), before);
  expect(await ended(changed)).toEqual(isMade ? anAnswer(cart) : 'failed');
});

it.each([
  ['without the coupon', {id: 7, coupons: [{id: 42}]}, {status: 1}],
  ['that still has it', {id: 7, coupons: [{id: 41}]}, 'failed'],
  ['that is none', null, 'failed'],
])('finds a lost removal by a cart %s', async (_name, after, result) => {
  jest.mocked(request).mockImplementation(async (address, method) => {
    if (method === 'POST') throw undefined;
    // The cart names only coupons of the selected goods. A read without the selection could lack
    // coupon 41 although it is still applied.
    expect(address).toContain('selectedProductIds');
    return anAnswer(after);
  });
  const removed = removeCouponOnce({idCart: 7, idCoupon: 41, selectedProductIds: [111]});
  expect(await ended(removed)).toEqual(result);
});

it.each([
  ['names it', {id: 7, coupons: [{code: 'A'}, {code: 'B'}]}, {status: 1}],
  ['names another', {id: 7, coupons: [{code: 'A'}]}, 'failed'],
])(
  'takes a code whose answer was lost for applied when the cart %s',
  async (_name, after, result) => {
    jest.mocked(request).mockImplementation(async address => {
      // Applying a code is a GET like reading the cart, so the address has to tell the two apart,
      // not the method.
      if (address.includes('code=B')) throw undefined;
      expect(address).toContain('selectedProductIds');
      return anAnswer(after);
    });
    const applied = applyCouponOnce('B', {cartId: 7, selectedProductIds: [111]});
    expect(await ended(applied)).toEqual(result);
  },
);

it.each([
  ['no longer holds it', [{id: 62}], {status: 1}],
  ['still holds it', [{id: 61}, {id: 62}], 'failed'],
  ['could not be read', null, 'failed'],
])('takes an address for deleted only when the book %s', async (_name, book, result) => {
  jest.mocked(request).mockImplementation(async (_address, method) => {
    if (method === 'POST') throw undefined;
    return anAnswer(book);
  });
  expect(await ended(sendAddressRemoval(61))).toEqual(result);
});

it.each([
  ['has the new note', 'Gọi trước', true],
  ['still has the old one', null, false],
])('takes an address for changed when the book %s', async (_name, note, isMade) => {
  const place = {province: {id: 1}, district: {id: 11}};
  const entry = {id: 61, name: 'Lan', phone: '09', address: '5 Đội Cấn', ...place, note};
  jest.mocked(request).mockImplementation(async (_address, method) => {
    if (method === 'POST') throw undefined;
    // Entry 60 already has every new value, the note included. Only the id keeps it from being
    // taken for the changed entry 61.
    return anAnswer([{...entry, id: 60, note: 'Gọi trước'}, entry]);
  });
  const {name, phone, address} = entry;
  const fields = {name, phone, address, provinceId: 1, districtId: 11, note: 'Gọi trước'};
  expect(await ended(sendAddressChange(61, fields))).toEqual(isMade ? anAnswer(entry) : 'failed');
});

it.each([
  [61, {status: 1}],
  [62, 'failed'],
])('takes an address for chosen when the cart has it: %d', async (chosen, result) => {
  jest.mocked(request).mockImplementation(async (_address, method) => {
    if (method === 'POST') throw undefined;
    // The cart has address 61 in both cases, so choosing 62 is not confirmed merely because some
    // address is set.
    return anAnswer({id: 7, customer: {noteBookAddressId: 61}});
  });
  expect(await ended(chooseAddressOnce(chosen, 7))).toEqual(result);
});

const {cod, credit} = METHOD_PAYMENT;

it.each<[string, number, unknown, unknown]>([
  ['takes its lines from the cart', cod, cartOf(line(12, 1)), {orderId: 90, methodPayment: cod}],
  ['left the cart as it was', cod, cartOf(line(11, 1)), undefined],
  ['left no cart to read', cod, null, undefined],
  ['is paid by transfer', credit, cartOf(), {orderId: 90, methodPayment: credit}],
])('finds a lost order that %s', async (_name, methodPayment, after, data) => {
  jest.mocked(post).mockRejectedValue(undefined);
  const {get} = jest.requireMock('../client');
  get.mockResolvedValue(anAnswer([{id: 90}]));
  cart = after;
  // The cast leaves out the customer, but both lists must be there, as the body is built from them
  // before `post` is called.
  const order = {items: [line(11, 1)], bundle: [], methodPayment} as unknown as NewOrder;
  expect(await ended(orderOnce(order))).toEqual(data ? anAnswer(data) : 'failed');
});

const milk = {...line(11, 2), productName: 'Sữa'};
const bundle = [{id: 1, products: [line(12, 1), line(13, 1)]}];

it.each<[string, object[], number | undefined]>([
  ['holds its products in any order', [{id: 13}, {id: '11', total: 5}, {id: 12}], 90],
  ['names its lines by ids of their own', [{id: 901, name: 'Sữa'}, {id: 12}, {id: 13}], 90],
  ['holds a gift too', [{id: 11}, {id: 12}, {id: 13}, {id: 31, total: 0}], 90],
  ['names no products', [{image: 'a.jpg'}], 90],
  ['lacks one of them', [{id: 11, total: 5}, {id: 12}], undefined],
  ['holds another one', [{id: 11}, {id: 12}, {id: 13}, {id: 14, total: 5}], undefined],
])(
  'once the cart is empty, tells whether an order is hers that %s',
  async (_name, products, id) => {
    jest.mocked(post).mockRejectedValue(undefined);
    const {get} = jest.requireMock('../client');
    get.mockResolvedValue(anAnswer([{id: 90, products}]));
    cart = cartOf();
    const order = {items: [milk], bundle, methodPayment: cod} as unknown as NewOrder;
    const outcome = await ended(orderOnce(order));
    expect(outcome).toEqual(id ? anAnswer({orderId: id, methodPayment: cod}) : 'failed');
  },
);

it('takes no order that she knows of for the next one', async () => {
  const {get} = jest.requireMock('../client');
  const order = {items: [line(11, 1)], bundle: [], methodPayment: credit} as unknown as NewOrder;
  cart = cartOf();
  get.mockResolvedValue(anAnswer([{id: 90}]));
  // The first order is answered and 90 becomes known; every later one is lost. The second
  // therefore may not claim 90, and the third succeeds only because the list now starts with 91.
  jest
    .mocked(post)
    .mockResolvedValueOnce(anAnswer({orderId: 90}))
    .mockRejectedValue(undefined);
  expect(await ended(orderOnce(order))).toEqual(anAnswer({orderId: 90}));
  expect(await ended(orderOnce(order))).toBe('failed');
  get.mockResolvedValue(anAnswer([{id: 91}]));
  expect(await ended(orderOnce(order))).toMatchObject({data: {orderId: 91}});
});

it('passes on a refusal at once', async () => {
  jest.mocked(post).mockResolvedValue(aRefusal('Hết hàng'));
  const order = {items: [], bundle: [], methodPayment: cod} as unknown as NewOrder;
  // Awaited without `ended`: the clock stands still, so a refusal that waited for a timer would
  // never arrive.
  expect(await orderOnce(order)).toEqual(aRefusal('Hết hàng'));
});
