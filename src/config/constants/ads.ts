/** The `type` of an ad: where a tap on it leads. */
export const ADS_TYPE = {
  article: 1,
  product: 2,
  shop: 3,
  officialAccount: 4,
  website: 5,
  landingPage: 7,
  pregnancyAssistance: 20,
  babyAssistance: 21,
  flashSale: 22,
  topicReview: 25,
  courseContentListing: 30,
} as const;

/** Names of ad kinds for the reports; an ad of any other type is reported as "null". */
export const ADS_TYPES: readonly {id: number; name: string}[] = [
  {id: 1, name: 'Bài viết'},
  {id: 5, name: 'Banner'},
  {id: 8, name: 'Box danh mục sản phẩm'},
];

// The `location` for which a banner, a floating ad or a points banner is asked.
export const BANNER_LOCATION = {
  homeEcHeroBanner: 137,
  positionTwo: 58,
  homeEcMidBanner: 135,
  homeEcLeftBanner: 134,
  homeEcRightBanner: 136,
} as const;

export const LOCATION_BUBBLE = {
  feed: 82,
  shop: 81,
} as const;

export const LOCATION_LOYALTY = {
  Feed: 1,
  Course: 2,
  ExchangeGifts: 3,
} as const;
