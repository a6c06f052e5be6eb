/** The `status` of an order. */
export const ORDER_STATUS = {
  STATUS_ORDER_REMOVED: -9,
  STATUS_ORDER_LOST_GOOD: -8,
  STATUS_ORDER_CANCELED_BY_POLICY: -5,
  STATUS_ORDER_RETURNED: -4,
  STATUS_ORDER_RETURNING: -3,
  STATUS_ORDER_CANCEL: -1,
  STATUS_ORDER_NEW: 0,
  STATUS_ORDER_PENDING: 1,
  STATUS_ORDER_PROCESS: 2,
  STATUS_ORDER_DELIVERED: 6,
  STATUS_ORDER_DONE: 9,
} as const;

/** The tabs of the order list. */
export const ORDER_LIST_STATUS = {
  complete: 'complete',
  notYetDone: 'notYetDone',
  process: 'process',
  cancel: 'cancel',
  back: 'back',
} as const;

/** `cod` is cash on delivery. */
export const METHOD_PAYMENT = {
  cod: 1,
  credit: 2,
} as const;

export const PROMOTION_TYPE = {
  flashSale: 1,
  bundle: 2,
  bulk: 3,
  gift: 4,
} as const;

/** The type of a timed promotion that is shown under a name of its own. */
export const NAMED_PROMOTION_TYPE = 6;

/** The `objectType` of ratings and reviews. */
export const RATING_TYPE = {
  product: 'product',
  practice: 'practice',
} as const;

/** The format of a product's description. */
export const PRODUCT_DETAIL_CONTENT_TYPE = {
  html: 1,
  markdown: 2,
} as const;

/** The topic under which questions about a product are posted. */
export const TOPIC_ID_COMMENT_PRODUCT = 393;

/** Page size of a category's product list; a shorter page is the last. */
export const ITEM_CATEGORRY_PRODUCT_PAGE = 100;
