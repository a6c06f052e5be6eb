// A post carries products or links, never both.
import type {CommissionProductRecord, PostAttachment} from '@/api/composer/records';
import type {LinkPreviewRecord} from '@/platform/linkPreview';

const MOST_ATTACHMENTS = 3;

/** Takes the item out, or puts it first; then the oldest one may have to go. */
function toggled<Item>(items: Item[], item: Item, key: keyof Item): Item[] {
  const others = items.filter(other => other[key] !== item[key]);
  return others.length < items.length ? others : [item, ...others].slice(0, MOST_ATTACHMENTS);
}

export const toggleProduct = (
  {productAttachments}: PostAttachment,
  product: CommissionProductRecord,
): PostAttachment => ({
  type: 'product',
  productAttachments: toggled(productAttachments, product, 'id'),
  linkAttachments: [],
});

export const toggleLink = (
  {linkAttachments}: PostAttachment,
  link: LinkPreviewRecord,
): PostAttachment => ({
  type: 'link',
  productAttachments: [],
  linkAttachments: toggled(linkAttachments, link, 'url'),
});
