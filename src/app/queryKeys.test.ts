/*
 * Checks that cached data of one id can't appear under another. Query builders are compared by the
 * keys they return for ids 1 and 2; hooks don't expose a key, so they are rendered and the entries
 * in the query cache are counted.
 */
import {conversationQuery} from '@/api/chat/queries';
import {useClassProfile, useClassStickyPosts} from '@/api/classes/queries';
import {usePostDetail} from '@/api/posts';
import {reviewPostsQuery} from '@/api/reviews/board';
import {
  reviewPagesQuery,
  useAllReviewsImages,
  useAllReviewsSummary,
  useProductRates,
  useProductReviewImages,
  useProductReviews,
} from '@/api/reviews/queries';
import {
  productQuestionsQuery,
  suggestedProductsQuery,
  useProductCoupons,
  useProductRecord,
  useProductsByCategory,
  useProductVariants,
  useProductVouchers,
} from '@/api/shop/productQueries';
import {
  categoryBestSellers,
  categoryTabProducts,
  useCategoryInformation,
  useLandingPageBanners,
} from '@/api/shop/queries';
import {useTopicProfile} from '@/api/topics/queries';
import {threadQuery} from '@/components/comments/cache/thread';
import {renderScreenHook} from '@/testing/renderScreen';

// The promise never settles, so queries that go through request stay pending and no answer has to
// be made up.
jest.mock('@/api/request', () => ({request: () => new Promise(() => {})}));

/**
 * With never[] for the rest, builders that take further parameters of whatever type still fit,
 * though the test passes the id alone.
 */
type PagesOf = (id: number, ...rest: never[]) => {queryKey: readonly unknown[]};

it.each<PagesOf>([
  categoryBestSellers,
  categoryTabProducts,
  conversationQuery,
  productQuestionsQuery,
  reviewPagesQuery,
  reviewPostsQuery,
  suggestedProductsQuery,
  threadQuery,
])('the pages of one id never show for another: %p', pagesOf => {
  expect(pagesOf(1).queryKey).not.toEqual(pagesOf(2).queryKey);
});

it.each<(id: number) => unknown>([
  useAllReviewsImages,
  useAllReviewsSummary,
  useCategoryInformation,
  useClassProfile,
  useClassStickyPosts,
  useLandingPageBanners,
  usePostDetail,
  useProductCoupons,
  useProductRates,
  useProductRecord,
  useProductReviewImages,
  useProductReviews,
  useProductsByCategory,
  useProductVariants,
  useProductVouchers,
  useTopicProfile,
])('what is read of one id never shows for another: %p', useRecord => {
  // Both ids are read in one render against one client. If a hook left the id out of its key, the
  // two reads would share an entry and the count would be 1.
  const {queryClient} = renderScreenHook(() => [useRecord(1), useRecord(2)]);
  expect(queryClient.getQueryCache().getAll()).toHaveLength(2);
});
