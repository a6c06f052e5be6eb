// The user's learning points as the service last told them, and the recent winners of prizes.
import {createReducer} from '@reduxjs/toolkit';
import type {GiftRecipient} from '@/api/loyalty/records';
import {getLoyaltyListUser, getTotalPointLoyalty} from './actions';

/** The total is missing until the service has told it. */
type LoyaltyState = {totalPoints?: number | null};

export const loyalty = createReducer<LoyaltyState>({}, builder => {
  builder.addCase(getTotalPointLoyalty, (state, {payload}) => {
    state.totalPoints = payload.getTotalPoint;
  });
});

export const loyaltyListUser = createReducer({loyaltyListUser: [] as GiftRecipient[]}, builder => {
  builder.addCase(getLoyaltyListUser.success, (state, {payload: {data, isLoadMore}}) => {
    state.loyaltyListUser = isLoadMore ? [...state.loyaltyListUser, ...data] : data;
  });
});
