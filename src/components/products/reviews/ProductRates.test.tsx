import {QueryClient} from '@tanstack/react-query';
import {screen} from '@testing-library/react';
import {reviewKeys, useAllReviewsSummary} from '@/api/reviews/queries';
import {getProductRatingSummary} from '@/api/shop/productRequests';
import {renderScreen} from '@/testing/renderScreen';
import {ProductRates} from './ProductRates';

jest.mock('@/api/shop/productRequests', () => ({getProductRatingSummary: jest.fn()}));
jest.mock('@/navigation/guards', () => ({isLogin: () => true}));

const Rates = () => <ProductRates ratingData={useAllReviewsSummary(7).data} />;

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
