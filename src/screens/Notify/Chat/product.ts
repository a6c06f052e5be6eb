// A chat that was opened to ask about a product.
import {getBestPrice} from '@/analytics/records';
import type {ChatProduct} from '@/api/chat/records';
import type {ProductRecord} from '@/api/shop/records';
import {itemOf} from '@/components/products/selection';
import {logEvent} from '@/platform/analytics';

/** Without a product, all its fields are empty. */
export function metaDataOf(product?: ProductRecord | null): ChatProduct {
  const images = product?.images;
  // A plain string is the address itself, with no name. Of a list only the first image counts, and
  // an empty or missing list falls back to `{}`, which gives empty strings below.
  const {name, url} = (typeof images === 'string' ? {name: '', url: images} : images?.[0]) ?? {};
  return {
    image_name: name ?? '',
    productId: Number(product?.id) || 0,
    image: url ?? '',
    name: product?.name ?? '',
  };
}

/**
 * `useSendMessage` calls this at most once per mounted chat, when the product's first message goes
 * out and before the server has answered.
 */
export const logChatLead = (product: ProductRecord) =>
  logEvent('generate_chat_lead', {
    ad_id: null,
    ad_type: null,
    source_box_name: null,
    source_position: null,
    source_tab_name: null,
    value: getBestPrice(product),
    currency: 'vnd',
    items: [{...itemOf(product), quantity: 1}],
  });
