/*
 * Renders the variant sheet with faked requests and a fake navigation host, and checks what it
 * shows, dispatches and says in a toast. The variants come from a mocked getPropertyVariants,
 * which each test sets up before rendering. The last test plays the store's worker by hand: it
 * calls the success callback carried by the dispatched request.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {productKeys} from '@/api/shop/productQueries';
import {getPropertyVariants} from '@/api/shop/productRequests';
import {host} from '@/navigation/fakeHost';
import type {addItemsToCart} from '@/store/cart/actions';
import {renderScreen} from '@/testing/renderScreen';
import {sleep} from '@/utils/timing';
import {ProductElementPickerModal} from '.';

// Jest lifts these calls above the imports, so the factory has to load the fake with require.
jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/shop/productRequests', () => ({
  getProduct: async () => null,
  getPropertyVariants: jest.fn(),
}));

it('sells no product whose variants could not be read', async () => {
  // The first request fails and later ones succeed, so the retry button is what brings the
  // variants and the buy button.
  jest
    .mocked(getPropertyVariants)
    .mockRejectedValueOnce(new Error('Network Error'))
    .mockResolvedValue({variant: [{name: 'Màu', items: [{id: 1, name: 'Hồng'}]}]});
  renderScreen(<ProductElementPickerModal componentId="sheet" data={{id: 107}} />);

  const retry = await screen.findByText('Thử lại');
  expect(screen.queryByText('Mua Ngay')).toBeNull();
  fireEvent.click(retry);
  await screen.findByText('Hồng');
  expect(screen.queryByText('Mua Ngay')).not.toBeNull();
});

it('sells no pair that was sold out while the sheet was open', async () => {
  const matrixWith = (status: number) => ({
    variant: [{name: 'Màu', items: [{id: 1, name: 'Hồng'}]}],
    combination: [{id: 10701, firstProductPropertyValue: 1, firstSecond: '1-0', status}],
  });
  jest.mocked(getPropertyVariants).mockResolvedValue(matrixWith(1));
  const {queryClient, dispatched} = renderScreen(
    <ProductElementPickerModal componentId="sheet" data={{id: 107}} />,
  );
  fireEvent.click(await screen.findByText('Hồng'));
  await act(async () => {
    // The cached matrix is swapped while the value stays chosen: the pair 1-0 is still found, but
    // its status is now 0.
    queryClient.setQueryData(productKeys.offers('infoVariants', 107), matrixWith(0));
    await sleep(0);
  });
  fireEvent.click(screen.getByText('Mua Ngay'));
  expect(JSON.stringify(host.showOverlay.mock.lastCall)).toContain('Phân loại này đã hết hàng');
  expect(dispatched).toEqual([]);
});

it('opens no cart for who has closed the sheet while she waited', async () => {
  // Without variants there is nothing to choose, so the button adds at once.
  jest.mocked(getPropertyVariants).mockResolvedValue(null);
  const addToCartSuccess = jest.fn();
  const {dispatched, unmount} = renderScreen(
    <ProductElementPickerModal
      componentId="sheet"
      data={{id: 101}}
      addToCartSuccess={addToCartSuccess}
    />,
  );
  fireEvent.click(await screen.findByText('Mua Ngay'));
  unmount();
  const {payload} = dispatched.at(-1) as ReturnType<typeof addItemsToCart.request>;
  await act(async () => {
    payload.callbackSuccess?.({quantity: 1});
    await sleep(0);
  });
  // The item is in the cart, so she gets the toast, but the opener isn't called back.
  expect(addToCartSuccess).not.toHaveBeenCalled();
  expect(JSON.stringify(host.showOverlay.mock.lastCall)).toContain('Đã thêm sản phẩm');
});
