import {waitFor} from '@testing-library/react';
import {host, pushed} from '@/navigation/fakeHost';
import {createCartOrder} from '@/store/cart/actions';
import {perform, type Reply} from '@/store/cart/operation';
import {deferred} from '@/testing/builders';
import type {CartSession} from '../session/cartSession';
import {placeOrder} from './placeOrder';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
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

const sessionThat = (isOpen: boolean) =>
  ({
    copy: {get: () => view, ensureBill: async () => true, take: jest.fn(), refresh: jest.fn()},
    dispatch: jest.fn(),
    // It is open until the order goes out.
    isOpen: () => isOpen || orders().length === 0,
    tellOthers: jest.fn(),
    sendUnsent: async () => undefined,
    cancelPauses: () => {},
  }) as unknown as CartSession;

const orders = () =>
  jest.mocked(perform).mock.calls.filter(([, action]) => (action as unknown) === createCartOrder);

beforeEach(() => jest.clearAllMocks());

it('sends one order when she presses again while the busy box fades away', async () => {
  jest.mocked(perform).mockResolvedValue({type: 'accepted', data: {orderId: 5}});
  const fading = deferred<string>();
  host.dismissModal.mockReturnValueOnce(fading.promise);
  const session = sessionThat(true);
  const placing = placeOrder(session, choices);
  await waitFor(() => expect(host.dismissModal).toHaveBeenCalled());
  const again = placeOrder(session, choices);
  fading.resolve('');
  await Promise.all([placing, again]);
  expect(orders()).toHaveLength(1);
  expect(pushed()).toHaveLength(1);
});

it.each<[string, Reply<object>]>([
  ['Đặt hàng thành công', {type: 'accepted', data: {orderId: 5}}],
  ['Kho đang kiểm kê', {type: 'failed', message: 'Kho đang kiểm kê'}],
  ['Xảy ra lỗi khi tạo đơn hàng', {type: 'failed'}],
])('tells who has left the checkout "%s", and leaves her where she is', async (text, reply) => {
  jest.mocked(perform).mockResolvedValue(reply);
  await placeOrder(sessionThat(false), choices);
  expect(pushed()).toEqual([]);
  expect(JSON.stringify(host.showOverlay.mock.lastCall)).toContain(text);
});
