// The records of the home feed, as the service sends them.
import type {PostRecord} from '../posts/records';

/** Lies on a sponsored post; with both `content` and `action` the post is a sponsored article. */
export type AdRecord = {
  id: number;
  /** A code of ADS_TYPES: the kind of ad, for the reports. */
  type?: number;
  /** A code of ADS_TYPE: where a tap leads. */
  targetType?: number;
  targetId?: number;
  content?: string;
  action?: string;
  url?: string;
};

/** A sponsored post and its place in the feed. */
export type AdPlacement = {position?: number; post?: PostRecord | null};

export type FeedBanner = {
  id: number;
  type?: number;
  title?: string;
  image?: string;
  /** 100 opens the address outside the application, 11 inside; any other opens the post editor. */
  endPointType?: number;
  endPointUrl?: string;
  position?: number;
};

export type PostRow = {
  type: 'normalPost' | 'videoPost';
  id: number;
  /** The background is for a post that holds nothing but text. */
  data: PostRecord & {colorBackground: string};
};

/** The id is the place of the banners in the feed. */
export type BannerRow = {
  type: 'adBanner';
  id: string;
  data: {id: string; banners: FeedBanner[]};
};

export type FeedRow = PostRow | BannerRow;
