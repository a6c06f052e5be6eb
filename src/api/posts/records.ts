// Posts of the community and their comments, as the service sends them. Any field but the id may be
// missing.
import type {AdRecord} from '../feed/records';

export type PostAuthor = {
  id?: number;
  name?: string;
  avatar?: string;
  /** 1 shows the verified tick. */
  hasTick?: number;
  /** A code of USER_TYPES. */
  type?: number;
  /** 1 when the signed-in user follows the writer. */
  isFollow?: number;
};

/** Lies on a photo; the position is in points. */
export type ImageTag = {
  id: number;
  objId?: number;
  name?: string;
  /** A code of TAG_TYPE_MAP. */
  type?: number;
  positionX?: number;
  positionY?: number;
};

export type PostImage = {
  url?: string;
  /** For the post on its own. */
  full_url?: string;
  bigger_url?: string;
  /** Width divided by height; 1 when missing. */
  ratio?: number;
  tags?: ImageTag[] | null;
};

export type PostVideo = {
  url?: string;
  thumbnail?: string;
  /** An animated preview. */
  gifUrl?: string;
  previewUrl?: string;
  ratio?: number;
};

export type PostTopic = {id: number; name: string};

export type PostProduct = {
  id: number;
  name?: string;
  images?: string | {url?: string}[] | null;
  price?: number;
  priceMarket?: number;
  promotions?: {infoBestPrice?: {bestPrice?: number | null} | null} | null;
  productBuy?: number;
  categoryId?: number;
  /** The user who recommends it. */
  referId?: number;
};

/** What a question was asked from. */
export type PostOrigin = {
  title?: string;
  desc?: string;
  image?: string;
  courseId?: number;
  /** The course's id in the service's own numbering. */
  courseVemaloId?: number;
  unitId?: number;
  exerciseId?: number;
  exerciseType?: number;
};

export type PostRecord = {
  id: number;
  user?: PostAuthor | null;
  /** "none" stands for no title. */
  title?: string;
  /** Shown when `title` is empty. */
  seoTitle?: string;
  /** With mention markup. */
  content?: string;
  /** What cards show of a markdown post. */
  shortDescription?: string;
  /** The lead paragraph of a markdown post. */
  sapo?: string;
  contentHeadings?: {level: number; title: string}[] | null;
  /** A code of POST_EDIT_MODE. */
  editMode?: number;
  /** A code of CONTENT_TYPES. */
  contentType?: number;
  /** A code of POST_TYPE. */
  type?: number;
  /** Unix seconds. */
  createdAt?: number;
  images?: PostImage[] | null;
  /** Only the first one is ever used. */
  videos?: PostVideo[] | null;
  sensitive?: number;
  topics?: PostTopic[] | null;
  products?: PostProduct[] | null;
  productLinks?: string[] | null;
  /** On a sponsored post. */
  ads?: AdRecord | null;
  extraData?: PostOrigin | null;
  questionableId?: number | null;
  /** "lesson", "practice" or "exercise_item". */
  questionableType?: string | null;
  numberLike?: number;
  /** 1 when the signed-in user likes the post. */
  isLikePost?: number;
  /** Replies included. */
  numberComment?: number;
  /** The few that cards preview. */
  comments?: CommentRecord[] | null;
  /** The public web address. */
  url?: string;
  hasDeleted?: boolean;
  isSaved?: number;
  /** The box that the post was served from. */
  source?: string;
  isAds?: number;
  algoVersion?: number;
  group?: {id?: number} | null;
  stageFilterValueId?: number;
  /** Added by the feed, for a post that holds nothing but text. */
  colorBackground?: string;
};

export type CommentRecord = {
  /** Of a comment that is being sent: the time of its writing in milliseconds. */
  id: number;
  user?: Pick<PostAuthor, 'id' | 'name' | 'avatar' | 'type'> | null;
  /** With mention markup. */
  content?: string;
  image?: string;
  /** Width divided by height; 1 when missing. */
  imageRatio?: number;
  /** Unix seconds. */
  createAt?: number;
  /** 1 when the signed-in user likes the comment. */
  isLike?: number;
  numberLike?: number;
  numberReply?: number;
  /** Of a top-level comment. */
  replies?: CommentRecord[] | null;
  /** What the comment earned its writer. */
  point?: number;
  /** Only of a comment that this user has just written: true until the service has confirmed it. */
  isDisabled?: boolean;
};

/** A comment as it is written; the photo is a picked one. */
export type NewComment = {
  content?: string;
  image?: {uri?: string; ratio?: number} | null;
};

export type CommentOrder = 'highlight' | 'newest';
