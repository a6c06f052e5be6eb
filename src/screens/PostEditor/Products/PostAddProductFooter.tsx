import type {PostAttachment} from '@/api/composer/records';
import {ChoiceFooter} from '../kit/ChoiceFooter';

type PostAddProductFooterProps = {
  attachment: PostAttachment;
  /** Takes the attachment without the item whose chip was closed. */
  onChange: (attachment: PostAttachment) => void;
  onPressNext: () => void;
};

/** The attached products, or the attached links. */
export function PostAddProductFooter({
  attachment,
  onChange,
  onPressNext,
}: PostAddProductFooterProps) {
  const {type, productAttachments: products, linkAttachments: links} = attachment;
  const chips =
    type === 'product'
      ? products.map(({id, name}) => ({
          key: id,
          label: name ?? '',
          onDelete: () =>
            onChange({...attachment, productAttachments: products.filter(one => one.id !== id)}),
        }))
      : links.map(({url, title}) => ({
          key: url,
          label: title ?? url,
          onDelete: () =>
            onChange({...attachment, linkAttachments: links.filter(one => one.url !== url)}),
        }));
  return <ChoiceFooter noun="sản phẩm" chips={chips} onPressNext={onPressNext} />;
}
