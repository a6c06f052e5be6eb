import {getItemListName, type ListTraits, useAnalytics} from '@/analytics';
import type {Id} from '@/api/records';
import {pushToProductDetail} from '@/navigation';
import type {ProductRecord} from './useProductItem';

export type ProductInPost = ProductRecord & {
  category?: {id?: Id} | null;
  categoryId?: Id;
  /** Who recommends the product in the post. */
  referId?: Id | null;
};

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
  return (product: ProductInPost, index: number) => {
    analytics.product('select_item', {
      item_list_name: getItemListName(listName, analyticsTraits),
      content_type: 'product',
      items: [
        {
          item_id: String(product.id),
          price: product.price,
          index: index + 1,
          item_category: String(product.categoryId ?? product.category?.id),
          item_name: product.name,
        },
      ],
      ...analyticsTraits,
    });
    onPressItem?.();
    pushToProductDetail(product.id, {
      ...(product.referId && {referUserId: product.referId, referPostId: postId}),
      analyticsTraits: {...analyticsTraits, position: index + 1},
    })?.catch(() => {});
  };
}
