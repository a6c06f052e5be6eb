// What the service sends about products. Amounts are whole đồng, times Unix seconds, and names are
// spelled as the service spells them.
import type {Id, Sent} from '../records';

export type GiftItem = Sent<{
  id?: number;
  name?: string;
  image?: string;
  numberItem?: number;
  /** The price that is shown for the gift. */
  importPrice?: number;
  /** What one piece costs when it is bought. */
  originPrice?: number;
}>;

export type GiftPromotion = Sent<{
  id?: number;
  name?: string;
  giftPackage?: {id?: number; products?: GiftItem[]}[];
}>;

type ProductVariant = Sent<{
  id: number;
  name?: string;
  price?: number;
  priceMarket?: number;
}>;

/** One product of a deal. */
export type BundleLine = Sent<{
  id: number;
  name?: string;
  image?: string;
  /** The price of one piece within the deal. */
  price?: number;
  originPrice?: number;
  /** The quantity; one when missing. */
  number?: number;
  variants?: ProductVariant;
  categoryId?: number;
}>;

/** Products that cost less when they are bought with the product that names the deal. */
export type ProductBundle = Sent<{id?: number; name?: string; products?: BundleLine[]}>;

export type BestPrice = Sent<{
  /** The price after the best running promotion; 0 when there is none. */
  bestPrice?: number;
  promotionElement?: {
    /** Above 0 when the promotion is drawn over the product's picture. */
    id?: number;
    /** 1 is a flash sale, 6 a promotion with a count-down of its own. */
    type?: number;
    name?: string;
    endtAt?: number;
    waterMark?: string;
  };
}>;

/** A product as lists, posts and the product page get it. Lists leave out much of it. */
export type ProductRecord = Sent<{
  id: Id;
  name?: string;
  /** Some lists send one address in place of the list: read it with `imagesOf`. */
  images?: string | {id?: number; url?: string; name?: string}[];
  /** A YouTube video. */
  video?: {videoId?: string; thumb?: string};
  price?: number;
  /** The list price; there is none when it is 0 or equals the price. */
  priceMarket?: number;
  promotions?: {
    infoBestPrice?: BestPrice;
    infoGift?: GiftPromotion[];
    infoBundle?: ProductBundle[];
    /** Discounts for buying several pieces. */
    infoBulk?: {name?: string}[];
    infoCoupon?: {name?: string}[];
  };
  voucherName?: string;
  /** Pieces offered and sold, while the product is in the running flash sale. */
  flashSale?: {productTotal?: number; productNumberBuy?: number};
  productVoteCount?: number;
  /** The sum of the stars of all ratings. */
  productVoteTotal?: number;
  /** How many were sold. */
  productBuy?: number;
  numberReview?: number;
  /** In a post the rating from 0 to 5; under a review the sum of all stars. */
  numberStar?: number;
  numberQa?: number;
  /** The category of the lowest level; some lists send only `categoryId`. */
  category?: {id?: number; name?: string};
  categoryId?: number;
  brand?: {name?: string};
  partner?: {name?: string; shop?: {name?: string}};
  sku?: unknown[];
  /** The variant with which the product goes into a deal. */
  variant?: ProductVariant;
  /** Selling points. */
  usp?: string[];
  /** `typeData` is a value of PRODUCT_DETAIL_CONTENT_TYPE. */
  content?: {hook?: string; image?: string; desc?: string; typeData?: number};
  buyNowButtonSubtext?: string;
  /** The product's page on the web site. */
  url?: string;
  /** Sent when the user earns a commission by recommending the product. */
  refer?: {commission_money?: number};
  /** Sent when the product sells a course; some lists send only `courseId`. */
  course?: {id?: number};
  courseId?: number;
  /** A web page that some cards open in place of the product page. */
  landingpage?: string;
  isLike?: number;
  /** Who recommends the product in a post. */
  referId?: Id;
}>;

export type VariantGroup = Sent<{
  name?: string;
  items?: {id: number; name?: string; image?: string}[];
}>;

export type VariantCombination = ProductVariant &
  Sent<{
    firstProductPropertyValue?: number;
    secondProductPropertyValue?: number;
    /** Both values, as in "12-21". The second is 0 when there is one group. */
    firstSecond?: string;
    /** 1 is in stock, 0 sold out. */
    status?: number;
  }>;

export type ProductVariantMatrix = Sent<{
  name?: string;
  image?: string;
  price?: number;
  priceMarket?: number;
  /** At most two groups. */
  variant?: VariantGroup[];
  combination?: VariantCombination[];
}>;

export type RatingSummary = Sent<{
  average?: number;
  /** The number of ratings for each of "1" to "5" stars. */
  detail?: Record<string, number | string>;
  isShowBoxReview?: boolean;
}>;

export type BundlePrice = Sent<{
  totalPrice?: number;
  totalpriceMarket?: number;
  saveMoney?: number;
}>;

/** The addresses of a product's pictures, in whichever form they were sent. */
export function imagesOf({images}: Pick<ProductRecord, 'images'>): string[] {
  if (typeof images === 'string') return images ? [images] : [];
  return Array.isArray(images) ? images.flatMap(image => image?.url || []) : [];
}
