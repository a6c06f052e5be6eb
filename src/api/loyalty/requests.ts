// The calls of the learning points. The service keeps the balance and decides every grant.
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import type {Id} from '../records';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';
import type {GiftRecipient, LoyaltyCompletion, LoyaltyInfo} from './records';

const WINNERS_A_PAGE = 5;

/** `location` is a value of LOCATION_LOYALTY. */
export async function fetchInfoLoyalty(location: number) {
  const address = getRequestUrl(url.bannerInfo, {partial: url.pointLoyalty}, {location});
  return (await request<ApiResponse<LoyaltyInfo | null> | undefined>(address))?.data;
}

/** A caller gives one of the two ids. */
export const postLoyaltyComplete = (lessonId?: Id, practiceId?: Id) =>
  request<ApiResponse<LoyaltyCompletion | null>>(getRequestUrl(url.loyaltyComplete), 'POST', {
    lessonId,
    practiceId,
  });

/** Reports that a coupon is being used. Nobody waits for it, so it never rejects. */
export const logCouponId = (couponId: Id) =>
  request(getRequestUrl(url.logCouponId, null, {couponId})).catch(() => undefined);

export const fetchGiftRecipients = (offset: number) =>
  request<ApiResponse<GiftRecipient[]>>(
    getRequestUrl(url.bannerInfo, {partial: url.loyaltyListUser}, {offset, limit: WINNERS_A_PAGE}),
  );
