import {fireEvent, screen} from '@testing-library/react';
import {getPropertyVariants} from '@/api/shop/productRequests';
import {renderScreen} from '@/testing/renderScreen';
import {ProductElementPickerModal} from '.';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/shop/productRequests', () => ({
  getProduct: async () => null,
  getPropertyVariants: jest.fn(),
}));

it('sells no product whose variants could not be read', async () => {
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
