// What the service sends about the shop's pages: categories, banners, sales and filters.
import type {Id, Sent} from '../records';
import type {ProductRecord} from './records';

export type Category = {
  /** In the menu of the shop's home, -1 stands for all categories. */
  id: number;
  name?: string | null;
  image?: string | null;
  /** Sent with the top searches: how many of its products were sold. */
  productBuy?: number | null;
  children?: Category[] | null;
};

/** `endPointType` is a value of ADS_TYPE. */
export type Banner = Sent<{
  id?: number;
  name?: string;
  image?: string;
  position?: number;
  endPointType?: number;
  endPointId?: number;
  endPointUrl?: string;
  /** A banner of the home's carousel has these in place of `image`. */
  displayData?: {image?: {url?: string}; backgroundImage?: {url?: string}};
}>;

export type BannerPlace = Sent<{
  banners?: Banner[];
  /** The picture behind all banners, and the colour of the rows under them. */
  position?: {displayData?: {color?: string; image?: {url?: string}}};
}>;

export type HeaderBannerSet = {leftBanner?: Banner; middleBanner?: Banner; rightBanner?: Banner};

export type TopMenuEntry = Sent<{
  name?: string;
  image?: string;
  /** `type` is 1 for a landing page, 2 for the flash sale and 3 for a category. */
  endpoint?: {type?: number; value?: Id};
}>;

export type FlashSale = Sent<{
  id?: Id;
  name?: string;
  banner?: string;
  startTime?: number;
  endTime?: number;
  products?: ProductRecord[];
}>;

/** The sale on the shop's home, marked when the service says that it runs. */
export type HomeSale = FlashSale & {isRunning?: boolean};

/** A category that is advertised on the shop's home. */
export type CategoryAdBox = Sent<{
  id?: number;
  type?: number;
  name?: string;
  endPointUrl?: string;
  /** `objType` is a value of ADS_TYPE, and `objValue` the id of the target. */
  banners?: {id?: number; image?: string; objType?: number; objValue?: number}[];
  category?: {id?: number; name?: string; products?: ProductRecord[]};
}>;

/** The products that a page lists: those of a category, or of a landing page. */
export type Listing =
  | {type: 'category'; data: {categoryId: Id}}
  | {type: 'landingPage'; data: {landingPageId: Id; referCouponId?: Id}};

export type ProductSort =
  {position: 'desc'} | {created_at: 'desc'} | {product_price: 'asc' | 'desc'};

export type PriceRange = {from: number; to: number};
export type AttributeChoice = {attribute?: Id | null; attributeValue: (Id | null | undefined)[]};

/** A key is there only while something is chosen for it. */
export type ProductFilterRecord = {
  categoryId?: number | null;
  star?: number | null;
  rangePrice?: PriceRange;
  attributes?: AttributeChoice[];
};

export type FilterOption<Query> = Sent<{label?: string; display?: {image?: string}}> & {
  query?: Query | null;
};
export type FilterSection<Query> = {label?: string | null; items?: FilterOption<Query>[] | null};
export type AttributeGroup = FilterSection<{attributeValue?: Id | null}> & {
  query?: {attribute?: Id | null} | null;
};

export type ProductFilterOptions = {
  children?: FilterSection<ProductFilterRecord> | null;
  ratings?: FilterSection<ProductFilterRecord> | null;
  price?: Sent<{label?: string; query?: {rangePrice?: Partial<PriceRange>}}> | null;
  attributes?: AttributeGroup[] | null;
};
