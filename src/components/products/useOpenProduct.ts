import {getItemListName, type ListTraits, useAnalytics} from '@/analytics';
import type {Id} from '@/api/records';
import type {ProductRecord} from '@/api/shop/records';
import {itemOf, openDetail} from './selection';

export type ProductPlace = {
  listName: string;
  postId?: Id;
  analyticsTraits?: ListTraits | null;
  /** Runs before the product opens. */
  onPressItem?: () => void;
};

/** Opens a product that a post links, and reports that it was chosen. */
export function useOpenProduct({listName, postId, analyticsTraits, onPressItem}: ProductPlace) {
  const analytics = useAnalytics();
  return (product: ProductRecord, index: number) => {
    analytics.product('select_item', {
      item_list_name: getItemListName(listName, analyticsTraits),
      content_type: 'product',
      items: [{...itemOf(product), price: product.price, index: index + 1}],
      ...analyticsTraits,
    });
    onPressItem?.();
    const referral = product.referId ? {referUserId: product.referId, referPostId: postId} : {};
    openDetail(product, {listName, index, analyticsTraits}, referral);
  };
}
