// What the service sends about reviews, and what it asks for beside stars and a text.
import type {PostRecord} from '../posts/records';
import type {Sent} from '../records';

/** Its post carries the author, the text and the photos. */
export type ProductReview = {id: number; star?: number | null; post: PostRecord};

/** One photo of a review. */
export type ReviewImage = Sent<{url?: string; review?: {star?: number}}> & {
  post?: PostRecord | null;
};

export type Criterion = {
  title?: string;
  /** The answers to choose from; the first two are offered. */
  option?: {value?: string}[];
};
export type CriteriaGroup = {id: number; option?: Criterion[]};
export type ReviewCriteria = CriteriaGroup[];

/** One entry for each group: the index of the chosen answer for each of its criteria. */
export type CriteriaSelection = {id: number; selectedOption: number[]}[];

/** What the user has put into a review form. */
export type WrittenReview = {
  /** 1 to 5. */
  star: number;
  desc: string;
  /** They are not uploaded yet. */
  images?: readonly {uri: string; width: number; height: number; tags?: unknown[]}[];
  selectedCriteriaOptions?: CriteriaSelection;
};

/** A product of an order, with the review that its buyer has written, if any. */
export type OrderReviewProduct = Sent<{
  id: number;
  name?: string;
  image?: string;
  review?: {
    star?: number;
    text?: string;
    images?: {url?: string}[];
    selectedCriteriaOption?: CriteriaSelection;
  };
}>;
