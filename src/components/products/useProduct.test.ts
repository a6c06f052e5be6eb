import {waitFor} from '@testing-library/react';
import {productKeys} from '@/api/shop/productQueries';
import {getProduct} from '@/api/shop/productRequests';
import {renderScreenHook} from '@/testing/renderScreen';
import {useProduct} from './useProduct';

jest.mock('@/api/shop/productRequests', () => ({getProduct: jest.fn()}));

it.each([
  ['no product', async () => null, {product: undefined, isNotOnSale: true}],
  ['nothing at all', () => Promise.reject(), {product: {id: 5, price: 90}, isNotOnSale: false}],
])('a product that was seen before gets %s for an answer', async (_case, answer, outcome) => {
  jest.mocked(getProduct).mockImplementation(answer);
  const {result, queryClient, rerender} = renderScreenHook(
    ({id}: {id?: number}) => useProduct(id),
    {
      initialProps: {},
    },
  );
  queryClient.setQueryData(productKeys.one(5), {id: 5, price: 90});
  rerender({id: 5});
  expect(result.current.product?.price).toBe(90);
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(result.current).toMatchObject({...outcome, isLoading: false});
});
