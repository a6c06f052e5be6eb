// Action creators of the learning points.
import {createAction} from '@reduxjs/toolkit';
import type {GiftRecipient} from '@/api/loyalty/records';
import {asyncAction} from '../actions';

export const getTotalPointLoyalty = createAction<{getTotalPoint?: number | null}>(
  'LOYALTY/GET_TOTAL_POINT_LOYALTY',
);

/**
 * isLoadMore goes out with the request and comes back with the recipients, so the success can be
 * handled without looking up what was asked.
 */
export const getLoyaltyListUser = asyncAction<
  {isLoadMore: boolean},
  {data: GiftRecipient[]; isLoadMore: boolean}
>(
  'EXCHANGE_GIFTS/GET_GIFT_RECIPIENTS',
  'EXCHANGE_GIFTS/GET_GIFT_RECIPIENTS_SUCCESS',
  'EXCHANGE_GIFTS/GET_GIFT_RECIPIENTS_ERROR',
);
