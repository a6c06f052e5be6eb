import {act, fireEvent, screen} from '@testing-library/react';
import {GENDER} from '@/api/family/records';
import {PRESS_WINDOW} from '@/components/hooks/usePressDebounce';
import {Storage} from '@/session/Storage';
import {createNewChild, setPregnancyDueDate} from '@/store/family/actions';
import {renderScreen} from '@/testing/renderScreen';
import {sleep} from '@/utils/timing';
import {ModalInputDateTime} from './Modals/ModalInputDateTime';
import {ModalUpdateInfoBaby} from './Modals/ModalUpdateInfoBaby';
import {CreateNewChild} from './Records/CreateNewChild';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', {name}));

it.each([
  ['due date', ModalInputDateTime, /^Nhập ngày/, 'LƯU LẠI', undefined],
  ['first son', ModalUpdateInfoBaby, /^Nhập ngày/, 'LƯU LẠI', GENDER.boy],
  ['daughter', CreateNewChild, /^Ngày sinh/, 'Cập nhật', GENDER.girl],
])('a %s stays as it is while it is being saved', async (_name, Form, date, save, gender) => {
  Object.assign(Storage, {isLogin: true, user: {id: 1}});
  const {dispatched} = renderScreen(<Form componentId="form" />);
  if (gender === GENDER.girl) fireEvent.click(screen.getByText('Con gái'));
  press(date);
  press('Xong');
  press(save);
  await act(() => sleep(PRESS_WINDOW));
  const saving = document.body.innerHTML;
  press(date);
  for (const role of ['radio', 'tab']) {
    for (const choice of screen.queryAllByRole(role)) fireEvent.click(choice);
  }
  expect(document.body.innerHTML).toBe(saving);

  const request = dispatched.find(
    action => createNewChild.request.match(action) || setPregnancyDueDate.request.match(action),
  ) as ReturnType<typeof createNewChild.request>;
  expect(request.payload.gender).toBe(gender);
  await act(async () => request.payload.callbackError?.());
  await act(() => sleep(PRESS_WINDOW));
  press(date);
  expect(screen.queryByText('Xong')).not.toBeNull();
});
