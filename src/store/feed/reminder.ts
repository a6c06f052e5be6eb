// What the feed reminds of: experts to follow, a product to review, a voucher about to expire.
import {createAction, createReducer} from '@reduxjs/toolkit';
import {asyncAction} from '../actions';
import {logoutSuccess} from '../app/actions';

export type FeedReminderData = {
  influencers: {
    id: number;
    name: string;
    avatar?: string;
    introduction?: string;
    type?: number;
    statistic?: {numberQuestion: number; numberFollower: number};
    isFollow?: boolean;
  }[];
  reviewProduct: {orderItemId: number; id: number; name: string; image?: string} | null;
  cartVoucher: {
    reminder: {image: string; description: string};
    reminderCartId: number;
    /** Unix seconds. */
    endTime: number;
    products: {items: unknown[]; totalPrice: number};
    couponCode: string;
    cartId: number;
  } | null;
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
    .addCase(hideFeedReminders.request, () => ({...nothing, isLoading: false}))
    .addCase(logoutSuccess, () => initialState);
});
