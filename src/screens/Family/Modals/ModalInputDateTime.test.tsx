/*
 * Checks that saving a first due date opens one further modal, and none when the navigation host
 * answers that it is not free.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {host} from '@/navigation/fakeHost';
import {Storage} from '@/session/Storage';
import {setPregnancyDueDate} from '@/store/family/actions';
import {renderScreen} from '@/testing/renderScreen';
import {ModalInputDateTime} from './ModalInputDateTime';

// The modal and the test get the same fake host, so calls made by one can be counted by the other.
jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/family/requests', () => ({fetchPregnancy: async () => null}));

it.each([
  ['celebrates a first due date', false, 1],
  ['celebrates nothing over another screen', true, 0],
])('%s', async (_case, isLeft, celebrations) => {
  host.showModal.mockClear();
  Object.assign(Storage, {isLogin: true, user: {id: 1}});
  const {dispatched} = renderScreen(<ModalInputDateTime componentId="sheet" />);
  // The order matters: the save button stays disabled until a date has been picked and confirmed.
  for (const name of [/^Nhập ngày dự sinh/, 'Xong', 'LƯU LẠI']) {
    fireEvent.click(screen.getByRole('button', {name}));
  }
  // No service answers here; the test calls the request's success callback itself, after the
  // host's answer is set.
  const request = dispatched.find(setPregnancyDueDate.request.match);
  if (isLeft) host.whenFree.mockResolvedValueOnce(false);
  await act(async () => request?.payload.callbackSuccess?.(undefined));
  expect(host.showModal).toHaveBeenCalledTimes(celebrations);
});
