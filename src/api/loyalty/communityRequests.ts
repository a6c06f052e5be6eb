// The calls of the community points, which posts and answers earn, and of the reward coupons.
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import type {Id} from '../records';
import {request} from '../request';
import {getRequestUrl, type Query} from '../requestUrl';
import {sendOrFindNewIn} from '../sendOrFind';
import type {
  CommunityCouponRecord,
  CommunityGuide,
  CommunityLevel,
  CouponExchangeList,
  LeaderboardPage,
  PointSource,
  RankingPeriod,
  RewardedComment,
  RewardedPost,
  WalletList,
} from './records';

/**
 * The reads of points differ only in `partial` and query; `fetchCommunityPoint` gives neither.
 */
const readPoints = <Data>(partial?: string, query?: Query) =>
  request<ApiResponse<Data>>(getRequestUrl(url.communityPoints, {partial}, query));

const readCoupons = <Data>(partial: string, query?: Query) =>
  request<ApiResponse<Data>>(getRequestUrl(url.communityCoupons, {partial}, query));

export type LeaderboardQuery = {type: RankingPeriod; offset: number; limit: number};

export const fetchCommunityPoint = () => readPoints<CommunityLevel>();

export const fetchCommunityLeaderboard = ({limit, offset, type}: LeaderboardQuery) =>
  readPoints<LeaderboardPage>(url.leaderboard, {limit, offset, type});

/**
 * The source itself is the `partial` of the address. The type stays a union whichever source is
 * asked for, so the caller has to tell posts from answers.
 */
export const fetchPointHistory = ({type}: {type: PointSource}) =>
  readPoints<(RewardedPost | RewardedComment)[]>(type);

export const fetchCommunityGuide = () => readPoints<CommunityGuide>(url.guide);

export const fetchExchangeableCoupons = () => readCoupons<CouponExchangeList>(url.exchangeable);

export const fetchUserCoupons = ({list}: {list: WalletList}) =>
  readCoupons<CommunityCouponRecord[]>('list', {list});

/**
 * Here the offer's id is part of the address, as `parentId`, while an exchange sends it in the
 * query.
 */
export const fetchCouponDetail = ({saleCouponId}: {saleCouponId: Id}) =>
  request<ApiResponse<Partial<CommunityCouponRecord>>>(
    getRequestUrl(url.communityCoupons, {parentId: saleCouponId, action: url.detail}),
  );

/**
 * An exchange whose answer was lost is looked for among the active coupons. All exchanges share
 * this one object.
 */
const ownCoupons = sendOrFindNewIn(() => fetchUserCoupons({list: 'active'}));

/**
 * The id may be text while a record holds a number, so both go through Number: '7' finds the
 * coupon of offer 7. Without this comparison, a coupon that another exchange added meanwhile could
 * be taken for this one's. A record whose offer is undefined gives NaN, which equals nothing.
 */
export const postCouponExchange = ({saleCouponId}: {saleCouponId: Id}) =>
  ownCoupons.sendOrFind(
    owned => Number(owned.saleCouponId) === Number(saleCouponId),
    () =>
      request<ApiResponse<CommunityCouponRecord>>(
        getRequestUrl(url.communityCoupons, {partial: url.exchange}, {saleCouponId}),
        'POST',
      ),
  );
