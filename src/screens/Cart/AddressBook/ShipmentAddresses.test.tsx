import {act, fireEvent, screen} from '@testing-library/react';
import {host, pushed} from '@/navigation/fakeHost';
import {perform} from '@/store/cart/operation';
import {renderScreen} from '@/testing/renderScreen';
import {ShipmentAddresses} from './ShipmentAddresses';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/store/cart/operation', () => ({
  ...jest.requireActual('@/store/cart/operation'),
  perform: jest.fn(async () => ({type: 'accepted', data: []})),
}));
jest.mock('./ShipmentAddressItem', () => ({ShipmentAddressItem: () => null}));

type Editor = {callbackUpdateAddress: (saved: object) => void};

it.each([
  ['without an address', undefined],
  ['that has one', 5],
])('a cart %s takes the one that she writes', async (_case, addressCurrentId) => {
  jest.clearAllMocks();
  const reload = jest.fn();
  const book = {componentId: 'book', cartId: 1, addressCurrentId, reLoadOrderData: reload};
  const {unmount} = renderScreen(<ShipmentAddresses {...book} />);
  fireEvent.click(await screen.findByText('Thêm địa chỉ mới'));

  const editor = pushed().at(-1)?.props as Editor;
  await act(async () => editor.callbackUpdateAddress({id: 8, name: 'Lan'}));
  unmount();

  const sent = jest.mocked(perform).mock.calls.map(([, , params]) => params);
  expect(sent.slice(1)).toEqual([{cartId: 1, shipmentAddressId: 8}]);
  expect(host.pop).toHaveBeenCalledWith('book');
  expect(reload).toHaveBeenCalledTimes(1);
});
