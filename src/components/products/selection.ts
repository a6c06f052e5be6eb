// What happens when a product is chosen from a list of the shop.
import {getBestPrice, getItemListName, type ListTraits} from '@/analytics/records';
import type {ProductRecord} from '@/api/shop/records';
import {pushToProductDetail, showWebview} from '@/navigation';
import {isLink} from '@/utils/validators';

/** What a list says about its cards. The card adds its position. */
export type ListItemTraits = ListTraits;

export const NO_TRAITS: ListItemTraits = {
  ad_type: null,
  ad_id: null,
  box_name: null,
  tab_name: null,
  product_cate_id: null,
};

/** Where a card stands. `index` counts from 0. */
export type CardPlace = {listName: string; index: number; analyticsTraits?: ListItemTraits | null};

export const itemOf = (product: ProductRecord) => ({
  item_id: String(product.id),
  item_name: product.name,
  item_category: String(product.categoryId ?? product.category?.id),
  price: getBestPrice(product),
});

/** The traits of the event "select_item". */
export const selectionOf = (
  product: ProductRecord,
  {listName, index, analyticsTraits}: CardPlace,
) => ({
  ...analyticsTraits,
  item_list_name: getItemListName(listName, analyticsTraits),
  content_type: 'product',
  items: [{...itemOf(product), index: index + 1}],
});

export function openDetail(
  {id}: ProductRecord,
  {index, analyticsTraits}: CardPlace,
  referral = {},
) {
  const traits = {...analyticsTraits, position: index + 1};
  pushToProductDetail(id, {...referral, analyticsTraits: traits})?.catch(() => {});
}

/** Opens the product's own web page where it has one. */
export function openLandingPageOrDetail(product: ProductRecord, place: CardPlace, referral = {}) {
  const {landingpage, name} = product;
  if (isLink(landingpage) && /^https?:/i.test(landingpage)) showWebview(landingpage, name ?? '');
  else openDetail(product, place, referral);
}
