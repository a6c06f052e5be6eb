// Serves the screens of community points and coupons.
import * as requests from '@/api/loyalty/communityRequests';
import {dataOr, requestWorker} from '../requestWorker';
import type {Workers} from '../workers';
import * as actions from './communityActions';

/**
 * Each entry ties one group of actions to one request function, and `requestWorker` makes the
 * worker out of the two; an `open` is passed only where the answer needs a step of its own.
 * `satisfies` checks the record against `Workers` and yet leaves its own keys in its type.
 */
export const communityPointWorkers = {
  watchGetCommunityLeaderboard: requestWorker(
    actions.getCommunityLeaderboard,
    requests.fetchCommunityLeaderboard,
  ),
  watchGetCommunityPointHistory: requestWorker(
    actions.getCommunityPointHistory,
    requests.fetchPointHistory,
    {open: dataOr([])},
  ),
  watchGetCommunityGuide: requestWorker(actions.getCommunityGuide, requests.fetchCommunityGuide),
  watchGetCommunityPoint: requestWorker(actions.getCommunityPoint, requests.fetchCommunityPoint),
  watchGetUserCoupons: requestWorker(actions.getUserCoupons, requests.fetchUserCoupons),
  watchExchangeUserCoupon: requestWorker(actions.exchangeCoupon, requests.postCouponExchange, {
    // Gives a pair, not the answer alone: {status: 1} becomes [[], {status: 1}].
    open: answer => [[], answer],
  }),
  watchGetExchangeableCoupons: requestWorker(
    actions.getExchangeableCoupons,
    requests.fetchExchangeableCoupons,
  ),
  watchGetExchangeableCouponDetail: requestWorker(
    actions.getCouponDetail,
    requests.fetchCouponDetail,
  ),
} satisfies Workers;
