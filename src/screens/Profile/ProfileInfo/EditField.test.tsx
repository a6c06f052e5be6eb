import {fireEvent, screen, waitFor} from '@testing-library/react';
import {put} from '@/api';
import {host} from '@/navigation/fakeHost';
import {Screens} from '@/navigation/Screens';
import {signInEnded} from '@/session/endedSignIn';
import {Storage} from '@/session/Storage';
import {renderScreen} from '@/testing/renderScreen';
import {EditIntroduction} from './editScreens';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api', () => ({...jest.requireActual('@/api'), put: jest.fn()}));

it('leads to the sign-in when the last one has ended, and keeps what was written', () => {
  Object.assign(Storage, {user: {id: 42}, isLogin: true, accessToken: 'old'});
  signInEnded('old');
  host.isOpen.mockReturnValue(false);
  renderScreen(<EditIntroduction componentId="screen" screenName={Screens.EditIntroduction} />);
  const field = screen.getByRole('textbox');
  fireEvent.change(field, {target: {value: 'Mẹ của Bống'}});
  fireEvent.click(screen.getByRole('button', {name: 'Lưu lại'}));
  expect(host.showModal).toHaveBeenCalledTimes(1);
  expect(put).not.toHaveBeenCalled();
  expect(field).toHaveProperty('value', 'Mẹ của Bống');
});

it('takes no more words while these are being saved, and goes on after a failure', async () => {
  Object.assign(Storage, {user: {id: 42}, isLogin: true, accessToken: 'new'});
  host.isOpen.mockReturnValue(true);
  let refuse = () => {};
  jest.mocked(put).mockReturnValue(
    new Promise(resolve => {
      refuse = () => resolve({status: 0});
    }),
  );
  renderScreen(<EditIntroduction componentId="screen" screenName={Screens.EditIntroduction} />);
  const field = screen.getByRole('textbox');
  fireEvent.change(field, {target: {value: 'Mẹ của Bống'}});
  fireEvent.click(screen.getByRole('button', {name: 'Lưu lại'}));
  await waitFor(() => expect(field).toHaveProperty('readOnly', true));
  refuse();
  await waitFor(() => expect(field).toHaveProperty('readOnly', false));
});
