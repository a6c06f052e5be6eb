// The reviews that users write, of products and of practices.
import type {Account} from '../../accounts';
import {answer, notFound, refuse} from '../../envelope';
import {type Domain, uploadOriginOf} from '../../service';
import {awaitingReview} from '../cart/purchases';
import {buyerOf, type Review} from '../cart/state';
import {findProduct, type Product} from '../shop/data/products';
import {CRITERIA} from './data/words';
import {practiceReviewsOf, talkAbout} from './state';

type NewReview = {
  star?: number;
  objectType?: string;
  objectValue?: number;
  productId?: number;
  desc?: string;
  images?: {name?: string}[];
  selectedCriteriaOptions?: unknown;
};

const MOST_PHOTOS = 8;
const REVIEW = 4;

export const addNewReviews: Domain = service => {
  const {api, accounts, community} = service;

  /** Returns how many more products of her orders wait for a review. */
  function keep(account: Account, product: Product, review: Review) {
    const buyer = buyerOf(service, account);
    buyer.reviews.set(product.id, review);
    const post = community.addPost({
      by: account.id,
      topic: 'reviews',
      kind: 'review',
      text: review.text,
      products: [product.id],
      isOnProductPage: true,
      submitted: {type: REVIEW, contentType: REVIEW, topics: [], images: review.images},
    });
    talkAbout(service, product).reviews.unshift({star: review.star, post});
    return awaitingReview(buyer).length;
  }

  api.get<{Querystring: {objectType?: string}}>('/api/reviews/show', async ({query}) =>
    answer(CRITERIA.get(query.objectType ?? '') ?? []),
  );

  api.post<{Body?: NewReview}>('/api/reviews', async request => {
    const account = accounts.require(request);
    const {star = 0, desc, images, ...body} = request.body ?? {};
    const photos = Array.isArray(images) ? images : [];
    if (![1, 2, 3, 4, 5].includes(star) || typeof desc !== 'string' || !desc.trim()) {
      return refuse('Mẹ chọn số sao và viết vài lời nhé');
    }
    if (photos.length > MOST_PHOTOS) return refuse('Chỉ được đăng tối đa 8 ảnh');
    if (body.objectType === 'practice') {
      practiceReviewsOf(service, account.id).add(Number(body.objectValue));
      return answer(null);
    }
    const product = findProduct(body.productId);
    if (!product) return notFound;
    const number = keep(account, product, {
      star,
      text: desc,
      images: photos.map(photo => `${uploadOriginOf(request, service)}/files/${photo?.name}`),
      selectedCriteriaOption: body.selectedCriteriaOptions,
    });
    return answer({number});
  });
};
