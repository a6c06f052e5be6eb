/*
 * Checks what the address book and the address editor do when answers arrive late, are refused, or
 * come after the screen has closed. Requests go through a mocked perform, and the deferred replies
 * let a test unmount or press again before the answer exists. Navigation is a fake host, so a test
 * reads the pushed screen's props and calls them as the editor would.
 */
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
// Only perform is replaced. Unless a test says otherwise, each request is accepted with an empty
// list, which also answers the book's first load.
jest.mock('@/store/cart/operation', () => ({
  ...jest.requireActual('@/store/cart/operation'),
  perform: jest.fn(async () => ({type: 'accepted', data: []})),
}));
// The row becomes a plain button with the entry's name, so a click reaches onPressSelect directly,
// without the press debounce or the swipe check.
jest.mock('./ShipmentAddressItem', () => ({
  ShipmentAddressItem: ({
    data,
    onPressSelect,
  }: {
    data: {name: string};
    onPressSelect: () => void;
  }) => (
    <button type="button" onClick={onPressSelect}>
      {data.name}
    </button>
  ),
}));

type Editor = {callbackUpdateAddress: (saved: object) => void};

// Neither undefined nor 5 equals the new id 8, so in both cases the written address has to be sent
// as the cart's choice.
it.each([
  ['without an address', undefined],
  ['that has one', 5],
])('a cart %s takes the one that she writes', async (_case, addressCurrentId) => {
  // The mocks are shared by the cases, so calls left from the previous one would spoil the counts
  // below.
  jest.clearAllMocks();
  const reload = jest.fn();
  const book = {componentId: 'book', cartId: 1, addressCurrentId, reLoadOrderData: reload};
  const {unmount} = renderScreen(<ShipmentAddresses {...book} />);
  fireEvent.click(await screen.findByText('Thêm địa chỉ mới'));

  const editor = pushed().at(-1)?.props as Editor;
  // Stands in for a save in the editor: the book adds the entry and selects it at once.
  await act(async () => editor.callbackUpdateAddress({id: 8, name: 'Lan'}));
  unmount();

  // The third argument of perform holds the parameters. The first call is the loading of the list,
  // so slice(1) leaves just the selection.
  const sent = jest.mocked(perform).mock.calls.map(([, , params]) => params);
  expect(sent.slice(1)).toEqual([{cartId: 1, shipmentAddressId: 8}]);
  expect(host.pop).toHaveBeenCalledWith('book');
  expect(reload).toHaveBeenCalledTimes(1);
});

it('has the checkout read again when a choice is answered after she has gone back there', async () => {
  const answer = deferred<Reply<unknown>>();
  jest
    .mocked(perform)
    .mockResolvedValueOnce({type: 'accepted', data: [{id: 8, name: 'Lan'}]})
    .mockReturnValueOnce(answer.promise);
  const reload = jest.fn();
  const {unmount} = renderScreen(
    <ShipmentAddresses componentId="book" cartId={1} reLoadOrderData={reload} />,
  );
  fireEvent.click(await screen.findByText('Lan'));
  unmount();
  // The first reload comes from leaving while the choice is pending, the second from its answer.
  // The checkout may have read the cart before the choice took effect, so one reload wouldn't be
  // enough.
  expect(reload).toHaveBeenCalledTimes(1);
  await act(async () => answer.resolve({type: 'accepted', data: null}));
  expect(reload).toHaveBeenCalledTimes(2);
});

const [province, district] = [
  {id: 1, name: 'Hà Nội'},
  {id: 102, name: 'Ba Đình', provinceId: 1},
];
const entry = {id: 8, name: 'Lan', phone: '0912345678', address: '5 Đội Cấn', province, district};

it('names no address to choose when it was saved after she has left', async () => {
  const answer = deferred<Reply<unknown>>();
  jest.mocked(perform).mockReturnValueOnce(answer.promise);
  const onSaved = jest.fn();
  const {unmount} = renderScreen(
    <EditShipAddress
      componentId="editor"
      shipmentAddress={entry}
      callbackUpdateAddress={onSaved}
    />,
  );
  fireEvent.click(screen.getByText('Lưu'));
  unmount();
  await act(async () => answer.resolve({type: 'accepted', data: entry}));
  // The save succeeded, but the callback gets undefined instead of the entry, so the book loads
  // its list again and doesn't select the address.
  expect(onSaved).toHaveBeenCalledWith(undefined);
});

it('saves an address once, as it was when she pressed', async () => {
  const answer = deferred<Reply<unknown>>();
  // mockReturnValue gives every save the same promise. Once it is resolved as failed, the last
  // press gets that refusal immediately.
  jest.mocked(perform).mockClear().mockReturnValue(answer.promise);
  renderScreen(<EditShipAddress componentId="editor" shipmentAddress={entry} />);
  const press = async () => {
    // Waiting out the press window keeps the debounce from swallowing the second press, so a
    // single request proves that the pending save itself blocks it.
    await sleep(PRESS_WINDOW);
    await act(async () => fireEvent.click(screen.getByRole('button', {name: 'Lưu'})));
  };
  // The form counts as locked when the note field or an element around it has a class name
  // containing pointerEvents.
  const isLocked = () =>
    screen.getByRole('textbox', {name: 'Ghi chú:'}).closest('[class*=pointerEvents]') !== null;
  await press();
  await press();
  expect(perform).toHaveBeenCalledTimes(1);
  expect(isLocked()).toBe(true);

  // After a refusal she may try again.
  await act(async () => answer.resolve({type: 'failed'}));
  expect(isLocked()).toBe(false);
  await press();
  expect(perform).toHaveBeenCalledTimes(2);
});
