import {waitFor} from '@testing-library/react';
import {host, pushed, raise} from '@/navigation/fakeHost';
import {showAlert} from '@/platform/alert';
import {userLeft} from '@/session/owner';
import {createCartOrder} from '@/store/cart/actions';
import {perform, type Reply} from '@/store/cart/operation';
import {deferred} from '@/testing/builders';
import {sleep} from '@/utils/timing';
import {CART_HAS_CHANGED} from '../frame/messages';
import type {CartSession} from '../session/cartSession';
import {placeOrder} from './placeOrder';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));
jest.mock('@/store/cart/operation', () => ({
  ...jest.requireActual('@/store/cart/operation'),
  perform: jest.fn(),
}));

const customer = {address: '5 Đội Cấn', province: {id: 1}, district: {id: 102}};
const view = {
  cart: {id: 1, items: [{id: 101}], bundle: [], coupons: [], discounts: [], customer},
  counts: {},
};
const choices = {note: '', method: 1};

const session = {
  copy: {
    get: () => view,
    isInDoubt: () => false,
    ensureBill: async () => true,
    take: jest.fn(),
    refresh: jest.fn(),
  },
  dispatch: jest.fn(),
  isOpen: () => true,
  tellOthers: jest.fn(),
  sendUnsent: async () => undefined,
  cancelPauses: () => {},
} as unknown as CartSession;

const orders = () =>
  jest.mocked(perform).mock.calls.filter(([, action]) => (action as unknown) === createCartOrder);

beforeEach(() => jest.clearAllMocks());

it('sends one order when she presses again while the busy box fades away', async () => {
  jest.mocked(perform).mockResolvedValue({type: 'accepted', data: {orderId: 5}});
  const fading = deferred<string>();
  host.dismissModal.mockReturnValueOnce(fading.promise);
  const placing = placeOrder(session, 'checkout', choices);
  await waitFor(() => expect(host.dismissModal).toHaveBeenCalled());
  const again = placeOrder(session, 'checkout', choices);
  fading.resolve('');
  await Promise.all([placing, again]);
  expect(orders()).toHaveLength(1);
  expect(pushed()).toHaveLength(1);
});

it.each<[string, Reply<object>, number]>([
  ['Đặt hàng thành công', {type: 'accepted', data: {orderId: 5}}, 1],
  ['Kho đang kiểm kê', {type: 'failed', message: 'Kho đang kiểm kê'}, 0],
  ['Xảy ra lỗi khi tạo đơn hàng', {type: 'failed'}, 0],
])(
  'tells who has gone on from the checkout "%s", and leaves her there',
  async (text, reply, results) => {
    jest.mocked(perform).mockResolvedValue(reply);
    host.whenFree.mockResolvedValueOnce(false);
    await placeOrder(session, 'checkout', choices);
    expect(pushed()).toEqual([]);
    expect(JSON.stringify(host.showOverlay.mock.lastCall)).toContain(text);
    // She finds where to transfer the money once she is back.
    raise('appeared', {componentId: 'checkout'});
    raise('appeared', {componentId: 'checkout'});
    expect(pushed()).toHaveLength(results);
  },
);

it('shows her the address that she has just saved, instead of asking for one', async () => {
  let shown = {...view, cart: {...view.cart, customer: {}}};
  const copy = {
    ...session.copy,
    get: () => shown,
    isInDoubt: () => true,
    ensureBill: async () => {
      shown = view;
      return true;
    },
  };
  await placeOrder({...session, copy} as unknown as CartSession, 'checkout', choices);
  expect(showAlert).not.toHaveBeenCalled();
  expect(JSON.stringify(host.showOverlay.mock.lastCall)).toContain(CART_HAS_CHANGED);
});

it('tells nothing to whoever signs in in her place over the checkout', async () => {
  jest.mocked(perform).mockResolvedValue({type: 'accepted', data: {orderId: 5}});
  const covered = deferred<boolean>();
  host.whenFree.mockReturnValueOnce(covered.promise);
  placeOrder(session, 'checkout', choices);
  await waitFor(() => expect(host.whenFree).toHaveBeenCalled());
  userLeft();
  covered.resolve(false);
  await sleep(0);
  expect(host.showOverlay).not.toHaveBeenCalled();
});
