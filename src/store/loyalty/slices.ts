// The user's learning points as the service last told them, and the recent winners of prizes.
import {createReducer} from '@reduxjs/toolkit';
import type {GiftRecipient} from '@/api/loyalty/records';
import {logoutSuccess} from '../app/actions';
import {getLoyaltyListUser, getTotalPointLoyalty} from './actions';

type LoyaltyState = {totalPoints?: number | null};

const noPoints: LoyaltyState = {totalPoints: 0};

export const loyalty = createReducer(noPoints, builder => {
  builder
    .addCase(getTotalPointLoyalty, (state, {payload}) => {
      state.totalPoints = payload.getTotalPoint;
    })
    .addCase(logoutSuccess, () => noPoints);
});

export const loyaltyListUser = createReducer({loyaltyListUser: [] as GiftRecipient[]}, builder => {
  builder.addCase(getLoyaltyListUser.success, (state, {payload: {data, isLoadMore}}) => {
    state.loyaltyListUser = isLoadMore ? [...state.loyaltyListUser, ...data] : data;
  });
});
