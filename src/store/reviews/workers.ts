// Sends product reviews, their photos first, and reads them for whoever asks.
import type {PayloadAction, UnknownAction} from '@reduxjs/toolkit';
import {call, put} from 'redux-saga/effects';
import {type ApiResponse, getRequestUrl, post, url} from '@/api';
import {checkedPage} from '@/api/paging';
import {reviewOnce} from '@/api/reviews/once';
import {
  fetchOrderReviewProducts,
  fetchRatings,
  fetchReviewImagePage,
  fetchReviewPage,
} from '@/api/reviews/requests';
import {uploadImagesAsset} from '@/api/uploadDriver';
import {RATING_TYPE} from '@/config/constants/shop';
import {showToast} from '@/navigation/modals';
import {isNullOrEmpty} from '@/utils/validators';
import {failureOf, serviceWorker} from '../serviceCall';
import {on, type Workers} from '../workers';
import {
  getDataFilterReviews,
  getListImageReview,
  getListingProductReview,
  getProductRatingReview,
  type PageRequest,
  postReviewProduct,
} from './actions';

/**
 * How many photos come along with the rating summary. `limitReviews` of the action bounds the
 * reviews only.
 */
const FIRST_IMAGES = 5;

/**
 * Without `onlyLatest`, the callbacks of a review are called even if its run has been replaced,
 * while `conclude` is reached only by a run that wasn't. The photos go up first because the body
 * needs what the upload returns; if the upload throws, nothing is posted and the outcome is
 * `failed`.
 */
const onPostReviewProduct = serviceWorker({
  async send({payload}: ReturnType<typeof postReviewProduct.request>) {
    const {star, productId, title, desc, selectedCriteriaOptions} = payload;
    // A missing number becomes NaN, and NaN > 0 is false, so the body omits the field just as it
    // does for 0. With 3 the body gets `numberProductReview: 3`.
    const numberProductReview = Number(payload.numberProductReview);
    const images = payload.images?.length ? await uploadImagesAsset([...payload.images]) : [];
    // Photos that failed don't hold back the review: with three chosen and two uploaded, the toast
    // appears and the review goes out with two.
    if (images.length < (payload.images?.length ?? 0))
      showToast({message: 'Không thể tải ảnh lên'});
    const body = {
      star,
      productId,
      objectValue: productId,
      objectType: RATING_TYPE.product,
      title,
      desc,
      images,
      selectedCriteriaOptions,
      ...(numberProductReview > 0 && {numberProductReview}),
    };
    // Both calls are passed as functions, so neither is made before `reviewOnce` chooses to run
    // it.
    return reviewOnce(
      () => post<ApiResponse<{number?: number}>>(getRequestUrl(url.reviews), body),
      () => fetchRatings(productId),
    );
  },
  // An accepted answer without a number is told as 0. A refusal passes on its message, which may
  // be undefined, and a failed call passes null; the error itself travels only in the failure
  // action.
  tell: ({payload}, outcome) => {
    if (outcome.type === 'accepted') payload.callbackSuccess?.(outcome.answer.data?.number ?? 0);
    else payload.callbackError?.(outcome.type === 'refused' ? outcome.answer?.msg : null);
  },
  conclude: (outcome, {payload: {productId}}) => {
    if (outcome.type === 'accepted') return postReviewProduct.success({productId});
    return postReviewProduct.failure(failureOf(outcome));
  },
});

const onListingProductReview = serviceWorker({
  onlyLatest: true,
  // With `onlyLatest` and no `drop`, a caller whose run was replaced hears nothing, so a screen
  // must not count on one callback per request.
  send: ({payload}: ReturnType<typeof getListingProductReview.request>) =>
    fetchOrderReviewProducts(payload.orderId),
  tell: ({payload}, outcome) =>
    outcome.type === 'accepted'
      ? payload.callbackSuccess?.(outcome.answer.data)
      : payload.callbackError?.(failureOf(outcome)),
  conclude: outcome =>
    outcome.type === 'accepted'
      ? getListingProductReview.success(outcome.answer.data)
      : getListingProductReview.failure(failureOf(outcome)),
});

/**
 * Joins three reads into one result, which is why it doesn't use `serviceWorker`. If the run is
 * cancelled while it waits for them, neither a callback nor an action follows.
 */
function* getDataRatingProducReview({payload}: ReturnType<typeof getProductRatingReview.request>) {
  const {productId, limitReviews, callbackSuccess, callbackError} = payload;
  // The reads run side by side, and one rejection rejects them all: if only the photos fail, the
  // summary and the reviews are given up too.
  const read = () =>
    Promise.all([
      fetchRatings(productId),
      fetchReviewPage(productId, 0, limitReviews),
      fetchReviewImagePage(productId, 0, FIRST_IMAGES),
    ]);
  let answers: Awaited<ReturnType<typeof read>>;
  // The try covers the reads alone, so an error thrown by `callbackSuccess` further down doesn't
  // call `callbackError` as well.
  try {
    answers = yield call(read);
  } catch (error) {
    callbackError?.(error);
    yield put(getProductRatingReview.failure(error));
    return;
  }
  const [ratingData, reviewsData, imagesData] = answers;
  // `{}` counts as no summary. The callback then gets no reason and the failure action carries
  // null.
  if (!ratingData?.data || isNullOrEmpty(ratingData.data)) {
    callbackError?.();
    yield put(getProductRatingReview.failure(null));
    return;
  }
  callbackSuccess?.(ratingData.data, reviewsData?.data, imagesData?.data);
  yield put(getProductRatingReview.success({ratingData, reviewsData, imagesData}));
}

/** A worker that reads one page. An accepted answer without a list counts as an error. */
const pageWorker = <Item, Request extends PageRequest<Item>>(
  {success, failure}: Record<'success' | 'failure', (payload: unknown) => UnknownAction>,
  read: (request: Request) => Promise<ApiResponse<Item[]>>,
) =>
  serviceWorker<PayloadAction<Request>, Item[]>({
    onlyLatest: true,
    // The check stands here because `settle` in serviceCall.ts catches what `send` throws and
    // makes it a `failed` outcome; thrown from `tell`, it would escape the worker. A refusal skips
    // the check, so that it stays a refusal.
    async send({payload}) {
      const answer = await read(payload);
      if (answer?.status === 1) checkedPage(answer.data);
      return answer;
    },
    tell({payload}, outcome) {
      if (outcome.type !== 'accepted') return payload.callbackError?.(failureOf(outcome));
      const page = outcome.answer.data ?? [];
      // A short page is taken for the last one. With a limit of 20, 19 items end the list, while
      // exactly 20 don't, even if nothing follows; the next page is then empty and ends it.
      payload.callbackSuccess?.(page, page.length < payload.limit);
    },
    conclude: outcome =>
      outcome.type === 'accepted' ? success(outcome.answer.data) : failure(failureOf(outcome)),
  });

type ImagesRequest = Parameters<typeof getListImageReview.request>[0];
type ReviewsRequest = Parameters<typeof getDataFilterReviews.request>[0];

const getDataListImageReview = pageWorker(
  getListImageReview,
  ({productId, offset, limit}: ImagesRequest) => fetchReviewImagePage(productId, offset, limit),
);

const readFilteredPage = pageWorker(
  getDataFilterReviews,
  ({productId, offset, limit, filter}: ReviewsRequest) =>
    fetchReviewPage(productId, offset, limit, filter),
);

/**
 * Without a product id, such as 0, nothing is read and no failure action is put; the callback
 * alone is told. Otherwise `yield*` runs the page worker within this same run, so a cancellation
 * reaches it.
 */
function* getDataFilterReview(action: PayloadAction<ReviewsRequest>) {
  if (isNullOrEmpty(action.payload.productId)) action.payload.callbackError?.();
  else yield* readFilteredPage(action);
}

/**
 * The keys are the names by which `serve` finds each worker's policy, so renaming one takes a
 * matching entry in `WATCHERS`.
 */
export const reviewWorkers = {
  watchPostReviewProduct: on(postReviewProduct.request, onPostReviewProduct),
  watchGetListingProductReview: on(getListingProductReview.request, onListingProductReview),
  watchGetRatingProductReview: on(getProductRatingReview.request, getDataRatingProducReview),
  watchGetListImageReview: on(getListImageReview.request, getDataListImageReview),
  watchGetDataFilterReview: on(getDataFilterReviews.request, getDataFilterReview),
} satisfies Workers;
