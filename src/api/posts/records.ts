// Posts of the community and their comments, as the service sends them. Any field but the id may be
// missing or null.
import type {AdRecord} from '../feed/records';
import type {Sent} from '../records';

export type PostAuthor = Sent<{
  id?: number;
  name?: string;
  avatar?: string;
  /** 1 shows the verified tick. */
  hasTick?: number;
  /** A code of USER_TYPES. */
  type?: number;
  /** 1 when the signed-in user follows the writer. */
  isFollow?: number;
}>;

/** Lies on a photo; the position is in points. */
type ImageTag = Sent<{
  id: number;
  objId?: number;
  name?: string;
  /** A code of TAG_TYPE_MAP. */
  type?: number;
  positionX?: number;
  positionY?: number;
}>;

export type PostImage = Sent<{
  url?: string;
  /** For the post on its own. */
  full_url?: string;
  bigger_url?: string;
  /** Width divided by height; 1 when missing. */
  ratio?: number;
  tags?: ImageTag[];
}>;

export type PostVideo = Sent<{
  url?: string;
  thumbnail?: string;
  /** An animated preview. */
  gifUrl?: string;
  previewUrl?: string;
  ratio?: number;
}>;

export type PostTopic = Sent<{id: number; name?: string}>;

export type PostProduct = Sent<{
  id: number;
  name?: string;
  images?: string | {url?: string}[];
  price?: number;
  priceMarket?: number;
  promotions?: {infoBestPrice?: {bestPrice?: number | null} | null};
  productBuy?: number;
  categoryId?: number;
  /** The user who recommends it. */
  referId?: number;
}>;

/** What a question was asked from. */
export type PostOrigin = Sent<{
  title?: string;
  desc?: string;
  image?: string;
  courseId?: number;
  /** The course's id in the service's own numbering. */
  courseVemaloId?: number;
  unitId?: number;
  exerciseId?: number;
  exerciseType?: number;
}>;

export type PostRecord = Sent<{
  id: number;
  user?: PostAuthor;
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
  contentHeadings?: {level: number; title: string}[];
  /** A code of POST_EDIT_MODE. */
  editMode?: number;
  /** A code of CONTENT_TYPES. */
  contentType?: number;
  /** A code of POST_TYPE. */
  type?: number;
  /** Unix seconds. */
  createdAt?: number;
  images?: PostImage[];
  /** Only the first one is ever used. */
  videos?: PostVideo[];
  sensitive?: number;
  topics?: PostTopic[];
  products?: PostProduct[];
  productLinks?: string[];
  /** On a sponsored post. */
  ads?: AdRecord;
  extraData?: PostOrigin;
  questionableId?: number;
  /** "lesson", "practice" or "exercise_item". */
  questionableType?: string;
  numberLike?: number;
  /** 1 when the signed-in user likes the post. */
  isLikePost?: number;
  /** Replies included. */
  numberComment?: number;
  /** The public web address. */
  url?: string;
  hasDeleted?: boolean;
  isSaved?: number;
  /** The box that the post was served from. */
  source?: string;
  isAds?: number;
  algoVersion?: number;
  group?: {id?: number};
  stageFilterValueId?: number;
}> & {
  /** The few that cards preview. */
  comments?: CommentRecord[] | null;
  /** Added by the list, for a post that holds nothing but text. */
  colorBackground?: string;
  /** Added by the list: when it asked for the post, in milliseconds. */
  readAt?: number;
};

export type CommentRecord = Sent<{
  /** While a comment is being sent, its id is the time of its writing in milliseconds. */
  id: number;
  user?: Pick<PostAuthor, 'id' | 'name' | 'avatar' | 'type'>;
  /** With mention markup. */
  content?: string;
  image?: string;
  /** Width divided by height; 1 when missing. */
  imageRatio?: number;
  /** Unix seconds, under either name. */
  createdAt?: number;
  createAt?: number;
  /** 1 when the signed-in user likes the comment. */
  isLike?: number;
  numberLike?: number;
  numberReply?: number;
  /** What the comment earned its writer. */
  point?: number;
}> & {
  /** A top-level comment has them. */
  replies?: CommentRecord[] | null;
  /** Only of a comment that this user has just written: true until the service has confirmed it. */
  isDisabled?: boolean;
};

/** A comment as it is written; the photo is a picked one. */
export type NewComment = {
  content?: string;
  image?: {uri?: string; ratio?: number} | null;
  replyTo?: ReplyTarget;
  /** The form that gets it back when it can't be sent. */
  form?: string;
  /** The id of the newest comment that its writer has seen under the post. */
  newestId?: number;
};

/** A person who is being answered, and the top-level comment that the answer goes to. */
export type ReplyTarget = {id?: number | string; name: string; obj?: string; commentId?: number};

export type CommentOrder = 'highlight' | 'newest';
