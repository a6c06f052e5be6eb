// The queries about a product's ratings, its reviews and their photos.
import {useQuery} from '@tanstack/react-query';
import {checkedPage, pagedQuery} from '../paging';
import {type Id, listOf} from '../records';
import {
  getProductRatingSummary,
  getProductReviewImages,
  getProductReviews,
} from '../shop/productRequests';
import type {ProductReview, ReviewImage} from './records';

type ProductId = Id | null | undefined;

const under = (id: ProductId, ...rest: unknown[]) => ['product', Number(id), ...rest];

export const reviewKeys = {
  // These are read at each opening. The second is for the screen of all reviews and for courses.
  rating: (id: ProductId) => under(id, 'rating'),
  rates: (id: ProductId) => under(id, 'rates'),
  first: (id: ProductId) => under(id, 'reviews'),
  firstImages: (id: ProductId) => under(id, 'reviews', 'images'),
  // The screen of all reviews keeps these for as long as they are fresh.
  images: (id: ProductId) => under(id, 'rating', 'images'),
  pages: (id: ProductId, filter: string) => under(id, 'reviews', {filter}),
};

const atEachOpening = (id: ProductId) =>
  ({enabled: Boolean(id), refetchOnMount: 'always'}) as const;

/** A review without its post has nothing to show. */
export const isShowable = (review: ProductReview | null) => Boolean(review?.post);

export const useProductRates = (id: ProductId) =>
  useQuery({
    queryKey: reviewKeys.rating(id),
    queryFn: () => getProductRatingSummary(id ?? 0),
    ...atEachOpening(id),
  });

const firstFive = (reviews: ProductReview[]) => listOf(reviews).filter(isShowable).slice(0, 5);

export const useProductReviews = (id: ProductId) =>
  useQuery({
    queryKey: reviewKeys.first(id),
    queryFn: async () => checkedPage(await getProductReviews<ProductReview>(id ?? 0)),
    select: firstFive,
    ...atEachOpening(id),
  });

const readImages = (id: ProductId) => getProductReviewImages<ReviewImage>(id ?? 0);

const firstSix = (images: ReviewImage[]) => images.slice(0, 6);

export const useProductReviewImages = (id: ProductId) =>
  useQuery({
    queryKey: reviewKeys.firstImages(id),
    queryFn: () => readImages(id),
    select: firstSix,
    ...atEachOpening(id),
  });

export const useAllReviewsSummary = (id: ProductId) =>
  useQuery({
    queryKey: reviewKeys.rates(id),
    queryFn: () => getProductRatingSummary(id ?? 0),
    ...atEachOpening(id),
  });

export const useAllReviewsImages = (id: ProductId) =>
  useQuery({queryKey: reviewKeys.images(id), queryFn: () => readImages(id), enabled: Boolean(id)});

/** `filter` is a key such as "star|5", or empty for all reviews. */
export const reviewPagesQuery = (id: ProductId, filter: string) => ({
  ...pagedQuery({
    queryKey: reviewKeys.pages(id, filter),
    load: ({offset}) => getProductReviews<ProductReview>(id ?? 0, filter, offset),
    endsOn: 'emptyPage',
  }),
  enabled: Boolean(id),
});
