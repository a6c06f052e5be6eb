// Action creators of product reviews. No slice keeps their answers: those go to the callbacks.
import type {Id} from '@/api/records';
import type {
  OrderReviewProduct,
  ProductReview,
  ReviewImage,
  WrittenReview,
} from '@/api/reviews/records';
import type {RatingSummary} from '@/api/shop/records';
import {asyncAction} from '../actions';
import type {Callbacks, OnError} from '../serviceCall';

export type NewReview = WrittenReview & {
  productId: number;
  title: string;
  numberProductReview?: number;
  /** Takes how many bought products still wait for a review. */
  callbackSuccess?: (number: number) => void;
  /** Takes the service's message, if there is one. */
  callbackError?: (message?: string | null) => void;
};

export const postReviewProduct = asyncAction<NewReview, {productId: number}>(
  'RATING/POST_REVIEW_PRODUCT',
  'RATING/POST_REVIEW_PRODUCT_SUCCESS',
  'RATING/POST_REVIEW_PRODUCT_ERROR',
);

/** Reads the products of an order with their reviews. */
export const getListingProductReview = asyncAction<
  {orderId: Id} & Callbacks<OrderReviewProduct[] | undefined>
>(
  'RATING/GET_LISTING_PRODUCT_REVIEW',
  'RATING/GET_LISTING_PRODUCT_REVIEW_SUCCESS',
  'RATING/GET_LISTING_PRODUCT_REVIEW_ERROR',
);

/** Reads a product's rating summary together with its first reviews and photos. */
export const getProductRatingReview = asyncAction<{
  productId: Id;
  limitReviews: number;
  callbackSuccess?: (
    summary: RatingSummary,
    reviews?: ProductReview[],
    images?: ReviewImage[],
  ) => void;
  callbackError?: OnError;
}>(
  'RATING/GET_PRODUCT_RATING_REVIEW',
  'RATING/GET_PRODUCT_RATING_REVIEW_SUCCESS',
  'RATING/GET_PRODUCT_RATING_REVIEW_ERROR',
);

export type PageRequest<Item> = {
  productId: Id;
  offset: number;
  limit: number;
  callbackSuccess?: (page: Item[], isLast: boolean) => void;
  /** Takes the refusing answer, or the error. */
  callbackError?: OnError;
};

export const getListImageReview = asyncAction<PageRequest<ReviewImage>>(
  'RATING/GET_LIST_IMAGE_REVIEW',
  'RATING/GET_LIST_IMAGE_REVIEW_SUCCESSS',
  'RATING/GET_LIST_IMAGE_REVIEW_ERROR',
);

/** The filter is a key such as "star|5". */
export const getDataFilterReviews = asyncAction<PageRequest<ProductReview> & {filter?: string}>(
  'RATING/GET_DATA_FILTER_REVIEWS',
  'RATING/GET_DATA_FILTER_REVIEWS_SUCCESS',
  'RATING/GET_DATA_FILTER_REVIEWS_ERROR',
);
