// The calls of the learning points. The service keeps the balance and decides every grant.
import type {AxiosResponseTransformer} from 'axios';
import {axiosDefaults} from '../axiosDefaults';
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {answered} from '../envelope';
import type {Id} from '../records';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';
import type {GiftRecipient, LoyaltyCompletion, LoyaltyInfo} from './records';

const WINNERS_A_PAGE = 5;

/** `location` is a value of LOCATION_LOYALTY. */
export async function fetchInfoLoyalty(location: number) {
  const address = getRequestUrl(url.bannerInfo, {partial: url.pointLoyalty}, {location});
  return answered(await request<ApiResponse<LoyaltyInfo | null> | undefined>(address))?.data;
}

const failSignedOut: AxiosResponseTransformer = (data, _headers, status) => {
  if (status === 401) throw new Error('Not signed in');
  return data;
};

/**
 * A caller gives one of the two ids. A sign-in that has ended refuses no points: this rejects then, as it
 * does without an answer.
 */
export const postLoyaltyComplete = async (lessonId?: Id, practiceId?: Id) =>
  answered(
    await request<ApiResponse<LoyaltyCompletion | null>>(
      getRequestUrl(url.loyaltyComplete),
      'POST',
      {lessonId, practiceId},
      {transformResponse: [axiosDefaults.transformResponse ?? [], failSignedOut].flat()},
    ),
  );

/** Reports that a coupon is being used. Nobody waits for it, so it never rejects. */
export const logCouponId = (couponId: Id) =>
  request(getRequestUrl(url.logCouponId, null, {couponId})).catch(() => undefined);

export const fetchGiftRecipients = (offset: number) =>
  request<ApiResponse<GiftRecipient[]>>(
    getRequestUrl(url.bannerInfo, {partial: url.loyaltyListUser}, {offset, limit: WINNERS_A_PAGE}),
  );
