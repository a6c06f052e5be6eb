/*
 * Puts the cart, coupon, address, order and purchase domains into one list, in that order.
 */
import type {Domain} from '../../service';
import {addAddresses} from './addresses';
import {addCart} from './cart';
import {addCartCoupons} from './coupons';
import {addOrders} from './orders';
import {addPurchases} from './purchases';

export const cartDomains: Domain[] = [
  addCart,
  addCartCoupons,
  addAddresses,
  addOrders,
  addPurchases,
];
