// How a product goes into the cart, from its page or from the quick-buy sheet.
import type {AddToCartParams} from '@/api/cart/records';
import type {ParamsOf} from '@/navigation';
import type {Screens} from '@/navigation/Screens';

/**
 * Derived from the route, so a change to the sheet's parameters shows up here as a type error.
 */
export type QuickBuyParams = ParamsOf<typeof Screens.ProductElementPickerModal>;

export const ADDED = 'Đã thêm sản phẩm vào giỏ hàng!';
export const NOT_ADDED = 'Không thể thêm sản phẩm vào giỏ hàng. Xin vui lòng thử lại sau!';

/**
 * Optional parts are spread in only when they are complete, so their keys are otherwise absent
 * rather than null. A variant of 0 is left out, a gift needs an id above 0, and a referral needs
 * both the post and the user. A gift whose chosen package doesn't exist is sent with `giftPackage`
 * 0.
 */
export function additionOf(
  params: QuickBuyParams,
  quantity: number,
  productVariant?: number,
): AddToCartParams {
  const {promotionInfoGift: gift, selectedGiftIndex = 0, referPostId, referUserId} = params;
  return {
    adId: params.adId ?? null,
    sourceScreen: params.sourceScreen ?? null,
    productId: params.data.id,
    numberProductIncrement: quantity,
    ...(productVariant && {productVariant}),
    ...(gift?.id &&
      gift.id > 0 && {
        promotionGiftId: gift.id,
        giftPackage: gift.giftPackage?.[selectedGiftIndex]?.id ?? 0,
      }),
    ...(referPostId && referUserId && {referPostId, referUserId}),
  };
}
