// What the service tells of learning points, community points and the coupons that both buy.
import type {Id, Sent} from '../records';

/** A recent winner of the lucky wheel. */
export type GiftRecipient = Sent<{
  name?: string;
  avatar?: string;
  /** The name of the prize. */
  nameTicket?: string;
  /** Shows a verified mark. */
  isCheckUser?: boolean;
}>;

export type LoyaltyInfo = Sent<{
  banner?: string[];
  /** The width of the banners divided by their height. */
  banner_ratio?: number;
  totalPoints?: number;
}>;

export type LoyaltyCompletion = Sent<{
  /** What this completion earned. */
  points?: number;
  totalPoints?: number;
}>;

/** Where a coupon is used. Without one it is good for the whole shop. */
export type CouponRedirect = Sent<{
  /** "landingPage", "product", or anything else for the shop. */
  type?: string;
  id?: Id;
  /** The title of the landing page. */
  name?: string;
}>;

/** A reward coupon: on offer, owned, or in detail. */
export type CommunityCouponRecord = Sent<{
  id: number;
  name?: string;
  image?: string;
  /** The price in community points. */
  point?: number;
  /** Markdown; only the detail has it. */
  desc?: string;
  /** The offer that an owned coupon came from. */
  saleCouponId?: number;
  /** A date and time as text, or milliseconds. */
  expiredAt?: string | number;
  redirect?: CouponRedirect;
}>;

export type WalletList = 'active' | 'used' | 'expired';
export type CouponStatus = WalletList | 'exchangeable';

/** A prize of the wheel. Its `point` is the user's new total of learning points. */
export type SpinWheelResult = Partial<CommunityCouponRecord> & {
  /** The prize is only a wish, which `name` holds. */
  isGoodLuck?: boolean | null;
};

export type ExchangeCategory = Sent<{id: number; name?: string; coupons?: CommunityCouponRecord[]}>;

export type CouponExchangeList = Sent<{
  communityLevel?: {point?: number; userRank?: number};
  exchangableCoupons?: ExchangeCategory[];
}>;

export type UserLevel = Sent<{image?: string; pointToNextLevel?: number}>;

export type CommunityLevel = Sent<{
  point?: number;
  communityLevel?: UserLevel;
  /** The lines of a description are separated by CR LF. */
  levels?: {image?: string; name?: string; description?: string}[];
}>;

export type RankingPeriod = 'total' | 'week' | 'month';

export type RankedMember = Sent<{id?: number; name?: string; avatar?: string; point?: number}>;

export type LeaderboardPage = Sent<{
  /** The members from the asked offset on. */
  top?: RankedMember[];
  /** The user, between those just above and just below her. */
  surroundUser?: RankedMember[];
  /** 1 is the first place; 0 is none. */
  userRank?: number;
}>;

export type CommunityGuide = Sent<{guide?: string}>;

export type PointSource = 'fromPosts' | 'fromAnswers';

type Videos = {url?: string; gifUrl?: string}[];

export type RewardedPost = Sent<{
  id: number;
  contentType?: number;
  content?: string;
  images?: {url?: string}[];
  videos?: Videos;
  numberLike?: number;
  numberComment?: number;
  communityPointByQuestion?: number;
}>;

export type RewardedComment = Sent<{
  id: number;
  content?: string;
  image?: string;
  post?: {id?: number; videos?: Videos};
  numberLike?: number;
  numberReply?: number;
  communityPointByAnswer?: number;
}>;
