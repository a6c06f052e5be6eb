// How many things are in the cart, and the places to which orders are delivered.
import {createReducer} from '@reduxjs/toolkit';
import {createCartOrder, getNumberProductInCart} from './actions';
import {
  type DeliveryLocation,
  getDeliveryLocation,
  type Places,
  setDeliveryAddress,
} from './deliveryActions';

type CartCount = {
  itemInCart: number;
  /** Until the service has counted, 0 says nothing. */
  isCounted?: boolean;
};

export const cart = createReducer<CartCount>({itemInCart: 0}, builder => {
  builder
    .addCase(getNumberProductInCart.success, (state, {payload}) => {
      state.itemInCart = payload.itemInCart;
      state.isCounted = true;
    })
    // Lines that were not ordered are counted again by the checkout.
    .addCase(createCartOrder.success, state => {
      state.itemInCart = 0;
    });
});

type WithCart = {cart: CartCount};

export const selectItemInCart = ({cart}: WithCart) => cart.itemInCart;

/** Nothing while nobody knows. */
export const selectKnownItemInCart = ({cart}: WithCart) =>
  cart.itemInCart || cart.isCounted ? cart.itemInCart : undefined;

const nowhere: Places & {address: DeliveryLocation | null} = {
  address: null,
  provinces: [],
  districts: [],
};

export const delivery = createReducer(nowhere, builder => {
  builder
    .addCase(getDeliveryLocation.success, (state, {payload}) => ({...state, ...payload}))
    .addCase(setDeliveryAddress.success, (state, {payload}) => ({...state, address: payload}));
});
