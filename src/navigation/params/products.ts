// The props of the screens of the product page and its reviews.
import type {SourceTraits} from '@/analytics/records';
import type {CartAddResult, ReviewProposal} from '@/api/cart/records';
import type {Id} from '@/api/records';
import type {ReviewImage} from '@/api/reviews/records';
import type {GiftPromotion, ProductRecord, VariantCombination} from '@/api/shop/records';
import type {Screens} from '../Screens';

export type ProductDetailProps = {
  productId: Id;
  /** The post in which the product was recommended, and the user who is credited with it. */
  referPostId?: Id | null;
  referUserId?: Id | null;
  /** The coupon that has led here. */
  referCouponId?: Id | null;
  analyticsTraits?: Partial<SourceTraits> | null;
};

type ReviewImages = {images?: ReviewImage[]; productId?: Id};

export type ProductsParams = {
  [Screens.ProductDetail]: ProductDetailProps;
  [Screens.ProductGifts]: {gifts: GiftPromotion[]};
  [Screens.ProductElementPickerModal]: {
    data: Pick<ProductRecord, 'id' | 'name' | 'images' | 'price' | 'priceMarket' | 'promotions'>;
    quantity?: number | null;
    /** "addToCart" names the button after the cart; anything else names it "Mua Ngay". */
    type?: string;
    promotionInfoGift?: GiftPromotion | null;
    selectedGiftIndex?: number;
    referPostId?: Id | null;
    referUserId?: Id | null;
    adId?: Id | null;
    sourceScreen?: string | null;
    addToCartSuccess?: (result: CartAddResult) => void;
    /** Nothing is added: the choice goes to `onUpdateVariant`. */
    isUpdateVariant?: boolean;
    hideUpdateQuantity?: boolean;
    onUpdateVariant?: (combination: VariantCombination, image: string, quantity: number) => void;
  };

  [Screens.ProductRatingReviews]: {product?: ProductRecord | null};
  [Screens.ListImageReview]: ReviewImages;
  [Screens.DetailListImage]: ReviewImages & {
    idxSelected?: number;
    /** Takes the photos that the pager holds when its cross closes it. */
    callback?: (images: ReviewImage[]) => void;
  };
  [Screens.WriteReview]: {
    productId: number;
    productName?: string | null;
    productImage?: string;
    /** The form can only be read. */
    hasWriteReview?: boolean;
    /** Where the user came from, for the event of sending. */
    directFrom?: string;
    /** Called when the review has been accepted. */
    callback?: () => void;
  };
  [Screens.ModalReviewProductEc]: {data?: ReviewProposal | null};
};
