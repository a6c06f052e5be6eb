import {act, fireEvent, screen} from '@testing-library/react';
import {PRESS_WINDOW} from '@/components/hooks/usePressDebounce';
import {host, pushed} from '@/navigation/fakeHost';
import {perform, type Reply} from '@/store/cart/operation';
import {deferred} from '@/testing/builders';
import {renderScreen} from '@/testing/renderScreen';
import {sleep} from '@/utils/timing';
import {EditShipAddress} from './EditShipAddress';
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

it('saves an address once, however often she presses', async () => {
  const answer = deferred<Reply<unknown>>();
  jest.mocked(perform).mockClear().mockReturnValue(answer.promise);
  const [province, district] = [
    {id: 1, name: 'Hà Nội'},
    {id: 102, name: 'Ba Đình', provinceId: 1},
  ];
  const entry = {id: 8, name: 'Lan', phone: '0912345678', address: '5 Đội Cấn', province, district};
  renderScreen(<EditShipAddress componentId="editor" shipmentAddress={entry} />);
  const press = async () => {
    await sleep(PRESS_WINDOW);
    fireEvent.click(screen.getByText('Lưu'));
  };
  await press();
  await press();
  expect(perform).toHaveBeenCalledTimes(1);

  // After a refusal she may try again.
  await act(async () => answer.resolve({type: 'failed'}));
  await press();
  expect(perform).toHaveBeenCalledTimes(2);
});
