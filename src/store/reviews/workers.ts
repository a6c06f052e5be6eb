// Sends product reviews, their photos first.
import {type ApiResponse, getRequestUrl, post, url} from '@/api';
import {uploadImagesAsset} from '@/api/uploadDriver';
import {RATING_TYPE} from '@/config/constants/shop';
import {serviceWorker} from '../serviceCall';
import {on, type Workers} from '../workers';
import {postReviewProduct} from './actions';

const onPostReviewProduct = serviceWorker({
  async send({payload}: ReturnType<typeof postReviewProduct.request>) {
    const {star, productId, title, desc, selectedCriteriaOptions} = payload;
    const numberProductReview = Number(payload.numberProductReview);
    const images = payload.images?.length ? await uploadImagesAsset([...payload.images]) : [];
    return post<ApiResponse<{number?: number}>>(getRequestUrl(url.reviews), {
      star,
      productId,
      objectValue: productId,
      objectType: RATING_TYPE.product,
      title,
      desc,
      images,
      selectedCriteriaOptions,
      ...(numberProductReview > 0 && {numberProductReview}),
    });
  },
  tell: ({payload}, outcome) => {
    if (outcome.type === 'accepted') payload.callbackSuccess?.(outcome.answer.data?.number ?? 0);
    else payload.callbackError?.(outcome.type === 'refused' ? outcome.answer?.msg : null);
  },
  conclude: (outcome, {payload: {productId}}) => {
    if (outcome.type === 'accepted') return postReviewProduct.success({productId});
    return postReviewProduct.failure(outcome.type === 'refused' ? outcome.answer : outcome.error);
  },
});

export const reviewWorkers: Workers = {
  watchPostReviewProduct: on(postReviewProduct.request, onPostReviewProduct),
};
