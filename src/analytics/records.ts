// Turns records of the application into parts of events.

/** Where in a list an item stood; the list's other traits may come along. */
export type ListTraits = {
  position?: number | string | null;
  tab_name?: string | null;
  box_name?: string | null;
  ad_id?: number | string | null;
  ad_type?: number | string | null;
  product_cate_id?: number | string | null;
  topic_id?: number | string | null;
};

/** What a screen learns about the list item that opened it. */
export type SourceTraits = {
  source_position: ListTraits['position'];
  source_tab_name: ListTraits['tab_name'];
  source_box_name: ListTraits['box_name'];
  ad_id: ListTraits['ad_id'];
  ad_type: ListTraits['ad_type'];
  source_product_cate_id?: ListTraits['product_cate_id'];
  source_topic_id?: ListTraits['topic_id'];
};

/** An empty text or 0 counts as no value. */
export const setSourceEvent = (traits?: ListTraits | null): SourceTraits => ({
  source_position: traits?.position || null,
  source_tab_name: traits?.tab_name || null,
  source_box_name: traits?.box_name || null,
  ad_id: traits?.ad_id || null,
  ad_type: traits?.ad_type || null,
  ...(traits?.product_cate_id && {source_product_cate_id: traits.product_cate_id}),
  ...(traits?.topic_id && {source_topic_id: traits.topic_id}),
});

export type DescribedPost = {
  title?: string | null;
  user?: {id?: number | string | null; name?: string | null} | null;
  topics?: readonly {name?: string | null}[] | null;
};

/** What a post is about and who wrote it. What it lacks is the text "undefined". */
export const getPostContent = (post?: DescribedPost | null) => ({
  content_title: String(post?.title ?? undefined),
  author_name: String(post?.user?.name ?? undefined),
  author_id: String(post?.user?.id ?? undefined),
  content_topic: String(post?.topics?.[0]?.name ?? undefined),
});

export type PricedProduct = {
  id: number | string;
  name?: string | null;
  price?: number | null;
  promotions?: {infoBestPrice?: {bestPrice?: number | null} | null} | null;
};

export const getBestPrice = ({promotions, price}: PricedProduct) =>
  promotions?.infoBestPrice?.bestPrice || price;

export type PostProduct = PricedProduct & {categoryId?: number | string | null};

/** The products attached to a post, as items of a shop event. */
export const getPostProductItemList = (products?: readonly PostProduct[] | null) =>
  (products ?? []).map((product, index) => ({
    item_id: String(product.id),
    item_name: product.name,
    item_category: String(product.categoryId),
    price: getBestPrice(product),
    index,
  }));

/** The list's name, then its box and tab where it has them. */
export const getItemListName = (listName: string, traits?: ListTraits | null): string =>
  [listName, ...[traits?.box_name, traits?.tab_name].filter(Boolean)].join('>>');
