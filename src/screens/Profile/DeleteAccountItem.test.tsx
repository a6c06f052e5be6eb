import {fireEvent, screen} from '@testing-library/react';
import {requestAccountDeletion} from '@/api/profiles/requests';
import {onSignInEnded, signInEnded} from '@/session/endedSignIn';
import {Storage} from '@/session/Storage';
import {renderScreen} from '@/testing/renderScreen';
import {DeleteAccountItem} from './DeleteAccountItem';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/profiles/requests');

it.each([
  ['nothing more, once the account is gone', 1, 'Xóa tài khoản thành công!', 0],
  ['it, as long as the account is there', 0, 'Xóa tài khoản thất bại!', 1],
])('when her sign-in ends, tells %s', async (_what, status, outcome, times) => {
  Object.assign(Storage, {user: {id: 42}, isLogin: true, accessToken: `hers, ${status}`});
  jest.mocked(requestAccountDeletion).mockResolvedValue({status});
  const tell = jest.fn();
  onSignInEnded(tell);
  renderScreen(<DeleteAccountItem />);
  fireEvent.click(screen.getByText('Xóa tài khoản'));
  fireEvent.click(screen.getByText('Xoá'));
  await screen.findByText(outcome);
  signInEnded(`hers, ${status}`);
  expect(tell).toHaveBeenCalledTimes(times);
  fireEvent.click(screen.getByText('Đã hiểu'));
});
