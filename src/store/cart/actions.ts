// Action creators of the cart, its coupons and the order. No slice keeps what they bring but the
// count: screens take their results from the callbacks.
import type {CouponRemoval, VariantBefore} from '@/api/cart/once';
import type {NewOrder} from '@/api/cart/orderBody';
import type {
  AddToCartParams,
  CartAddResult,
  CartSelection,
  CouponRecord,
  CreateOrderResult,
  DeliveryEstimate,
  PlaceIds,
  ReviewProposal,
} from '@/api/cart/records';
import type {
  BundleVariantChange,
  CouponContext,
  QuantityChange,
  SimilarProductsPage,
  VariantChange,
} from '@/api/cart/requests';
import type {Id} from '@/api/records';
import {asyncAction} from '../actions';
import type {Replies} from './operation';

const cartAction = <Request, Success = unknown>(name: string, result = name) =>
  asyncAction<Request, Success>(`CART/${name}`, `CART/${result}_SUCCESS`, `CART/${result}_ERROR`);

export const getDataCart = cartAction<CartSelection & Replies>('GET_DATA_CART');

export const addItemsToCart = cartAction<
  {params: AddToCartParams} & Replies<CartAddResult | null>,
  {cartInfo: CartAddResult | null}
>('ADD_ITEM_TO_CART');

/** Brings a line to this quantity. */
export const updateQualityProduct = cartAction<
  {params: QuantityChange; quantity: number} & Replies
>('UPDATE_QUALITY_PRODUCT');

export const updateProductVariantInCart = cartAction<VariantChange & VariantBefore & Replies>(
  'UPDATE_PRODUCT_VARIANT_IN_CART',
);

export const updateBundleProductVariantInCart = cartAction<
  BundleVariantChange & VariantBefore & Replies
>('UPDATE_BUNDLE_PRODUCT_VARIANT_IN_CART');

export const getNumberProductInCart = cartAction<void, {itemInCart: number}>(
  'UPDATE_NUMBER_PRODUCT_IN_CART',
);

export const updateMethodPayment = cartAction<{cartId: number; method: number} & Replies>(
  'UPDATE_METHOD_PAYMENT',
);

export const createCartOrder = cartAction<NewOrder & Replies<CreateOrderResult | null>>(
  'CREATE_CART_ORDER',
);

/** Asks for the estimate alone; `setDeliveryAddress` also records the place. */
export const getInfoDelivery = cartAction<PlaceIds & Replies<DeliveryEstimate | null>>(
  'GET_INFO_DELIVERY',
);

export const getReviewProductEcom =
  cartAction<Replies<ReviewProposal | null>>('GET_REVIEW_PRODUCT_ECOM');

/** Takes the `orderItemId` of the proposal. */
export const hideReviewProductEcom = cartAction<{id: Id}>('HIDE_REVIEW_PRODUCT_ECOM');

export const getListCoupon = cartAction<
  CouponContext & {userId?: Id} & Replies<{listCoupon?: CouponRecord[] | null} | null>
>('GET_LIST_COUPON');

export const validateCoupon = cartAction<CouponContext & {couponCode: string} & Replies>(
  'VALIDATE_COUPON',
);

export const validateMultipleCoupons = cartAction<
  CouponContext & CartSelection & {couponCodes: string[]} & Replies
>('VALIDATE_MULTIPLE_COUPONS', 'VALIDATE_COUPON');

export const deleteCoupon = cartAction<CouponRemoval & Replies>('DELETE_COUPON');

export const deleteMultipleCoupons = cartAction<
  CartSelection & {idCart: number; idCoupons: number[]} & Replies
>('DELETE_MULTIPLE_COUPONS', 'DELETE_COUPON');

export const getOrderSuccessSimilarProducts = cartAction<SimilarProductsPage & Replies>(
  'GET_ORDER_SUCCESS_SIMILAR_PRODUCTS',
);

/** Asks for the shop's banners at a `location`, to be shown with a placed order. */
export const getOrderSuccessAdBanner = cartAction<{location: number} & Replies>(
  'GET_ORDER_SUCCESS_AD_BANNER',
);
