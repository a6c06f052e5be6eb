// What the feed reminds of: experts to follow, a product to review, a voucher about to expire.

import {createAction, createReducer} from '@reduxjs/toolkit';
import type {Sent} from '@/api/records';
import {asyncAction} from '../actions';

export type InfluencerRecord = Sent<{
  id?: number;
  name?: string;
  avatar?: string;
  introduction?: string;
  /** A code of USER_TYPES. */
  type?: number;
  statistic?: {numberQuestion?: number; numberFollower?: number};
  /** 1 when the signed-in user follows the expert. */
  isFollow?: number;
}>;

export type ReviewReminder = Sent<{
  orderItemId?: number;
  id?: number;
  name?: string;
  image?: string;
}>;

export type CartLine = Sent<{image?: string; name?: string; quantity?: number; price?: number}>;
export type CartVoucher = Sent<{
  reminder?: {image?: string; description?: string};
  reminderCartId?: number;
  /** Unix seconds. */
  endTime?: number;
  products?: {items?: CartLine[]; totalPrice?: number};
  couponCode?: string;
  cartId?: number;
}>;

/** Any field of the records may be missing. */
export type FeedReminderData = {
  influencers: InfluencerRecord[];
  reviewProduct: ReviewReminder | null;
  cartVoucher: CartVoucher | null;
};

const nothing: FeedReminderData = {influencers: [], reviewProduct: null, cartVoucher: null};
const initialState = {isLoading: true, ...nothing};

const ANSWERS = ['REMINDER/GET_FEED_REMINDER_SUCCESS', 'REMINDER/GET_FEED_REMINDER_ERROR'] as const;

export const getFeedReminders = asyncAction<void, Partial<FeedReminderData>>(
  'REMINDER/GET_FEED_REMINDER',
  ...ANSWERS,
);
export const refreshFeedReminders = asyncAction<void, Partial<FeedReminderData>>(
  'REMINDER/REFRESH_FEED_REMINDER',
  ...ANSWERS,
);
export const hideFeedReminders = asyncAction<{id: number; type: 'review' | 'cart'}>(
  'REMINDER/HIDE_FEED_REMINDER',
  'REMINDER/HIDE_FEED_REMINDER_SUCCESS',
  'REMINDER/HIDE_FEED_REMINDER_ERROR',
);
export const clearCartVoucherReminder = createAction('REMINDER/CLEAR_CART_VOUCHER_REMINDER');
/** Also empties the placeholders of the posts being uploaded. */
export const resetFeed = createAction('FEED/RESET_FEED');

export const reminder = createReducer(initialState, builder => {
  builder
    .addCase(getFeedReminders.success, (_state, {payload}) => ({
      isLoading: false,
      influencers: payload.influencers ?? [],
      reviewProduct: payload.reviewProduct ?? null,
      cartVoucher: payload.cartVoucher ?? null,
    }))
    .addCase(getFeedReminders.failure, state => {
      state.isLoading = false;
    })
    .addCase(clearCartVoucherReminder, state => {
      state.cartVoucher = null;
    })
    .addCase(refreshFeedReminders.request, () => initialState)
    // Hiding one clears all three, before the service answers.
    .addCase(hideFeedReminders.request, () => ({...nothing, isLoading: false}));
});
