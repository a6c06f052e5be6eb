// Requests about one product. Callers keep the answers in the query cache.
import type {CouponRecord} from '../cart/records';
import {post} from '../client';
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {accepted, refusalOf} from '../envelope';
import {PAGE_SIZE} from '../paging';
import {type Id, listOf} from '../records';
import {request} from '../request';
import {getRequestUrl, type Query} from '../requestUrl';
import {pathId, readData, readListIn} from './reading';
import type {BundlePrice, ProductRecord, ProductVariantMatrix, RatingSummary} from './records';

export const QUESTIONS_PER_PAGE = 2;

const addressUnder = (path: string) => (productId: Id, partial?: string, query?: Query) =>
  getRequestUrl(path, {parentId: pathId(productId), partial}, query);
const productAddress = addressUnder(url.shopProduct);
const detailAddress = addressUnder(url.shopProductV2);
const userAddress = addressUnder('v1/products');

const pageAt = (page: number) => ({offset: page * PAGE_SIZE, limit: PAGE_SIZE});
const readAccepted = async <Data>(address: string) =>
  accepted(await request<ApiResponse<Data | null>>(address)) ?? null;

/** Null when the service has no such product. The other arguments tell who led the user to it. */
export const getProduct = async (
  productId: Id,
  referUserId?: Id | null,
  referPostId?: Id | null,
  referCouponId?: Id | null,
  adTraits?: {ad_id?: unknown} | null,
  sourceScreen?: string | null,
) =>
  readData<ProductRecord>(
    detailAddress(productId, undefined, {
      referUserId: referUserId || 0,
      referPostId: referPostId || 0,
      referCouponId: referCouponId || 0,
      adId: String(adTraits?.ad_id || 0),
      sourceScreen: sourceScreen ?? '',
    }),
  );

/** Other products of the same top category. Pages count from 0. */
export const fetchCateLevel1Products = async (productId: Id, page = 0) =>
  listOf(
    await readAccepted<ProductRecord[]>(
      productAddress(productId, url.categoryLevel1Products, pageAt(page)),
    ),
  );

export const fetchCateLevel3Products = async (categoryId: Id) =>
  readData<ProductRecord[]>(
    getRequestUrl(url.shopCategory, {parentId: pathId(categoryId)}, {offset: 0, limit: 10}),
  );

/** `filter` is a key such as "star|5"; without one, all reviews are listed. */
export const getProductReviews = async <Review>(productId: Id, filter?: string, offset = 0) =>
  readData<Review[]>(
    productAddress(productId, url.reviews, {
      offset,
      limit: PAGE_SIZE,
      objectType: 'product',
      ...(filter && {filter}),
    }),
  );

/** Pages count from 0. */
export const getProductReviewImages = async <Image>(productId: Id, page = 0) =>
  listOf(await readAccepted<Image[]>(productAddress(productId, url.imagesOfReviews, pageAt(page))));

export const getProductRatingSummary = async (productId: Id) =>
  readAccepted<RatingSummary>(productAddress(productId, url.ratings));

/** It fails for a product that has no variants. */
export async function getPropertyVariants(productId?: Id | null) {
  if (!productId) throw new Error(refusalOf({}));
  return readAccepted<ProductVariantMatrix>(
    getRequestUrl(url.shop, {partial: url.productVariant, subId: pathId(productId)}),
  );
}

export const fetchShopInfo = async (productId: Id) =>
  readData<unknown>(detailAddress(productId, 'shop'));

export const fetchProductAttributes = async (productId: Id) =>
  readData<unknown>(detailAddress(productId, 'attributes'));

/** What a product costs with the chosen others of its deal. `productVariantId` is 0 for none. */
export async function calculateBundlePrice(
  productId: Id,
  productVariantId: number,
  bundleSelected: {variantId: number | null; productId: Id}[],
) {
  const address = detailAddress(productId, 'totalPriceBundleSelected');
  const answer = await post<ApiResponse<BundlePrice>>(address, {productVariantId, bundleSelected});
  return answer?.data ?? null;
}

/** A refusal fails, so that the caller takes the like back. */
export const likeProduct = async (productId: Id, isLike: 0 | 1) =>
  accepted(await request(userAddress(productId, 'like'), 'POST', {isLike}));

export const fetchProductsQnA = async <Question>(productId: Id, offset = 0) =>
  readData<Question[]>(productAddress(productId, 'qnas', {limit: QUESTIONS_PER_PAGE, offset}));

/** All coupons of a product, also those that the user's cart doesn't earn yet. */
export const fetchProductsCouponsAvailable = async (productId: Id) =>
  readListIn<CouponRecord>(userAddress(productId, 'coupons', {available: 0}), 'listCoupon');

export const fetchProductsVouchersAvailable = async (productId: Id) =>
  readListIn<CouponRecord>(userAddress(productId, 'coupons'), 'listCoupon');

/** The application's id of a product of the web site; nothing when the service knows none. */
export const getOneProductIdFromVemaloProductId = (webProductId: number) =>
  readData<number>(getRequestUrl('v1/products/vemalo', {parentId: webProductId}));
