// Action creators of the community points and the reward coupons. No slice keeps what they bring.
import type {LeaderboardQuery} from '@/api/loyalty/communityRequests';
import type {
  CommunityCouponRecord,
  CommunityGuide,
  CommunityLevel,
  CouponExchangeList,
  LeaderboardPage,
  PointSource,
  RewardedComment,
  RewardedPost,
  WalletList,
} from '@/api/loyalty/records';
import type {Id} from '@/api/records';
import {requestAction} from '../requestWorker';

/**
 * The first type is what the service answers, the second what the request takes, the reverse of
 * asyncAction. A single name is enough, as the success and error types are derived from it.
 */
export const getCommunityLeaderboard = requestAction<LeaderboardPage, LeaderboardQuery>(
  'USER/GET_COMMUNITY_LEADERBOARD',
);

export const getCommunityGuide = requestAction<CommunityGuide>('USER/GET_COMMUNITY_GUIDE');

export const getCommunityPoint = requestAction<CommunityLevel>('USER/GET_COMMUNITY_POINT');

/**
 * The entries may be posts or comments, so a reader has to tell the two records apart.
 */
export const getCommunityPointHistory = requestAction<
  (RewardedPost | RewardedComment)[],
  {type: PointSource}
>('USER/GET_COMMUNITY_POINT_HISTORY');

export const getUserCoupons = requestAction<CommunityCouponRecord[], {list: WalletList}>(
  'USER/GET_USER_COUPON',
);

export const getExchangeableCoupons = requestAction<CouponExchangeList>(
  'COUPON/GET_EXCHANGEABLE_COUPON',
);

/**
 * void because the success callback is called without data; the success action still carries the
 * whole answer.
 */
export const exchangeCoupon = requestAction<void, {saleCouponId: Id}>('COUPON/EXCHANGE_COUPON');

/**
 * Partial, so a screen must be ready for any field to be missing.
 */
export const getCouponDetail = requestAction<Partial<CommunityCouponRecord>, {saleCouponId: Id}>(
  'COUPON/GET_COUPON_DETAIL',
);
