import {act} from '@testing-library/react';
import {pushModal, showToast} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import type {getDeliveryLocation} from '@/store/cart/deliveryActions';
import {renderScreenHook} from '@/testing/renderScreen';
import {useLeadForm} from './useLeadForm';

jest.mock('@/analytics/events', () => ({logUserInfo: jest.fn()}));
jest.mock('@/navigation', () => ({
  pushModal: jest.fn(async () => {}),
  showToast: jest.fn(),
  whileBusy: (work: () => unknown) => work(),
}));

it('opens no empty list of provinces, and reads it again at the next press', async () => {
  const {result, dispatched} = renderScreenHook(() => useLeadForm({componentId: 'lead'}));
  const asked = () => (dispatched.at(-1) as ReturnType<typeof getDeliveryLocation.request>).payload;

  const failing = result.current.pickProvince();
  await act(async () => asked().callbackError?.());
  await failing;
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(pushModal).not.toHaveBeenCalled();

  const provinces = [{id: 1, name: 'Hà Nội'}];
  const opening = result.current.pickProvince();
  await act(async () => asked().callbackSuccess?.({provinces, districts: []}));
  await opening;
  expect(pushModal).toHaveBeenCalledWith(
    Screens.ProvincePicker,
    expect.objectContaining({data: provinces}),
  );
});

it('opens no list of places while the form is being sent', async () => {
  const province = {id: 1, name: 'Hà Nội'};
  const district = {id: 101, name: 'Ba Đình', provinceId: 1};
  const delivery = {provinces: [province], districts: [district], address: {province, district}};
  const {result} = renderScreenHook(() => useLeadForm({componentId: 'lead'}), {state: {delivery}});
  act(() => result.current.change('phone', '0900000001'));
  act(() => result.current.change('address', '12 Nguyễn Trãi'));
  act(() => result.current.confirm());
  jest.mocked(pushModal).mockClear();
  await act(() => result.current.pickProvince());
  await act(() => result.current.pickDistrict());
  expect(pushModal).not.toHaveBeenCalled();
});
