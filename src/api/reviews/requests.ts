// Requests about the reviews of products. Those that return the whole answer serve the workers.
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {type Id, listOf} from '../records';
import {request} from '../request';
import {getRequestUrl, type Query} from '../requestUrl';
import {pathId} from '../shop/reading';
import type {RatingSummary} from '../shop/records';
import type {OrderReviewProduct, ProductReview, ReviewCriteria, ReviewImage} from './records';

/** `objectType` is a value of RATING_TYPE. */
export async function fetchDataCriteriaProduct(objectType: string): Promise<ReviewCriteria> {
  const address = getRequestUrl(url.reviews, {partial: 'show'}, {objectType});
  // Unlike the other requests here, this one gives the bare list, so its caller doesn't see the
  // `status`.
  return listOf((await request<ApiResponse<ReviewCriteria>>(address)).data);
}

export const fetchOrderReviewProducts = (orderId: Id) =>
  request<ApiResponse<OrderReviewProduct[]>>(
    getRequestUrl(url.reviews, {partial: 'order', subId: orderId}),
  );

/**
 * The reads below differ only in `partial` and the query. The product's id goes into the path by
 * way of `pathId`, and the answer is passed on whole.
 */
const askAbout = async <Data>(productId: Id, partial: string, query?: Query) =>
  request<ApiResponse<Data>>(
    getRequestUrl(url.shopProduct, {parentId: pathId(productId), partial}, query),
  );

export const fetchRatings = (productId: Id) => askAbout<RatingSummary>(productId, url.ratings);

/**
 * An empty `filter` is left out of the query: offset 20, limit 10 and '' give `{offset: 20, limit:
 * 10}`, while "star|5" is added under `filter`.
 */
export const fetchReviewPage = (productId: Id, offset: number, limit: number, filter?: string) =>
  askAbout<ProductReview[]>(productId, url.reviews, {offset, limit, ...(filter && {filter})});

export const fetchReviewImagePage = (productId: Id, offset: number, limit: number) =>
  askAbout<ReviewImage[]>(productId, url.imagesOfReviews, {offset, limit});
