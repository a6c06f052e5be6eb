import {QueryClient} from '@tanstack/react-query';
import {act, fireEvent, screen} from '@testing-library/react';
import {reviewKeys, useAllReviewsSummary, useProductRates} from '@/api/reviews/queries';
import {getProductRatingSummary} from '@/api/shop/productRequests';
import {renderScreen} from '@/testing/renderScreen';
import {openWriteReview} from './openReviews';
import {ProductRates} from './ProductRates';

jest.mock('@/api/shop/productRequests', () => ({getProductRatingSummary: jest.fn()}));
jest.mock('@/navigation/guards', () => ({
  isLogin: () => true,
  requireLogin: (open: () => void) => open(),
}));
jest.mock('./openReviews', () => ({openWriteReview: jest.fn()}));

const Rates = () => (
  <ProductRates ratingData={useAllReviewsSummary(7).data} productData={{id: 7}} />
);
const CourseRates = () => (
  <ProductRates ratingData={useProductRates(7).data} productData={{id: 7}} />
);

it('offers a review as soon as the service does, also to someone who has read them before', async () => {
  const summary = {average: 5, detail: {5: 1}, isShowBoxReview: false};
  const queryClient = new QueryClient({
    defaultOptions: {queries: {staleTime: Infinity, gcTime: Infinity}},
  });
  queryClient.setQueryData(reviewKeys.rates(7), summary);
  jest.mocked(getProductRatingSummary).mockResolvedValue({...summary, isShowBoxReview: true});
  renderScreen(<Rates />, {queryClient});
  expect(screen.queryByText('Viết đánh giá')).toBeNull();
  expect(await screen.findByText('Viết đánh giá')).toBeTruthy();
});

it('takes the offer away on the page below too once the review is accepted', async () => {
  const summary = {average: 5, detail: {5: 1}, isShowBoxReview: true};
  jest.mocked(getProductRatingSummary).mockResolvedValue(summary);
  renderScreen(
    <>
      <CourseRates />
      <Rates />
    </>,
  );
  await act(async () => {});
  const [, offer] = screen.getAllByText('Viết đánh giá');
  fireEvent.click(offer as HTMLElement);
  await act(async () => jest.mocked(openWriteReview).mock.lastCall?.[1]());
  expect(screen.queryByText('Viết đánh giá')).toBeNull();
});
