// Action creators of product reviews.
import type {CriteriaSelection} from '@/api/reviews/requests';
import type {PickedPhoto} from '@/platform/photoPicker';
import {asyncAction} from '../actions';

export type NewReview = {
  /** 1 to 5. */
  star: number;
  productId: number;
  title: string;
  desc: string;
  /** Not uploaded yet. */
  images?: readonly PickedPhoto[];
  numberProductReview?: number;
  selectedCriteriaOptions?: CriteriaSelection;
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
