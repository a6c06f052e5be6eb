// The cart, and where its orders are delivered.
import {createReducer} from '@reduxjs/toolkit';
import {logoutSuccess} from '../app/actions';

export const cart = createReducer({itemCount: 0}, builder => {
  builder.addCase(logoutSuccess, state => {
    state.itemCount = 0;
  });
});

const noAddress: Record<string, unknown> = {};
export const delivery = createReducer(noAddress, builder => {
  builder.addCase(logoutSuccess, () => noAddress);
});
