// What the service is sent when an order is placed.
import {isNullOrEmpty} from '@/utils/validators';
import {listOf} from '../records';
import type {CartBundle, CartCoupon, CartCustomer, CartGifts, CartItem} from './records';

export type NewOrder = {
  items: CartItem[];
  bundle: CartBundle[];
  customer: Omit<CartCustomer, 'province' | 'district'> & {
    provinceId: number;
    districtId: number;
    customer_note: string;
  };
  customer_note: string;
  methodPayment: number;
  /** An order names only the first of the cart's coupons. */
  coupon?: CartCoupon;
  discountValue?: number | null;
};

const orderedGift = ({id, name, gifts}: CartGifts) => ({
  id,
  name,
  gift_package: gifts?.productGift?.package,
  products: listOf(gifts?.productGift?.item).map(item => ({
    productId: item?.id,
    numberItem: item?.numberItem,
  })),
});

/** The service wants the gift of a single line in a list, and that of a bundle's product bare. */
const orderedLine = ({gifts, ...line}: CartItem) =>
  gifts && !isNullOrEmpty(gifts) ? {...line, gifts: [orderedGift(gifts)]} : line;
const orderedBundleProduct = ({gifts, ...product}: CartItem) =>
  gifts && !isNullOrEmpty(gifts) ? {...product, gifts: orderedGift(gifts)} : product;

export const orderBody = ({coupon, discountValue, ...order}: NewOrder) => ({
  items: order.items.map(orderedLine),
  bundle: order.bundle.map(one => ({...one, products: one.products.map(orderedBundleProduct)})),
  customer: order.customer,
  customer_note: order.customer_note,
  methodPayment: order.methodPayment,
  ...(coupon && {
    coupon: {
      id: coupon.id,
      value: coupon.type === 'free_ship' ? 'freeship' : discountValue,
      code: coupon.code,
    },
  }),
});

export type CreateOrderRequest = ReturnType<typeof orderBody>;
