import type {ApiResponse} from '../config';
import {accepted} from '../envelope';
import {sendOrCompare} from '../sendOrFind';
import type {RatingSummary} from '../shop/records';

/** Sends a review of something that is offered for one only until she has written it. */
export const reviewOnce = <Data>(
  send: () => Promise<ApiResponse<Data> | undefined>,
  fetchRatings: () => Promise<ApiResponse<RatingSummary>>,
) =>
  sendOrCompare<RatingSummary, ApiResponse<Data> | undefined>(
    send,
    async () => accepted(await fetchRatings()),
    (before, after) => (before.isShowBoxReview && !after.isShowBoxReview ? {status: 1} : undefined),
  );
