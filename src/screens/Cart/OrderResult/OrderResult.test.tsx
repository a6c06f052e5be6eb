import {act} from '@testing-library/react';
import {host} from '@/navigation/fakeHost';
import {signedInAgain} from '@/session/endedSignIn';
import {renderScreen} from '@/testing/renderScreen';
import {CartOrderResult} from '.';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

it.each([
  ['leads back from a failed order', {errorMessage: 'Đơn hàng bị từ chối'}, 1],
  ['stays with a placed one', {orderId: 90, methodPayment: 1}, 0],
])('after another sign-in %s', async (_name, props, times) => {
  host.pop.mockClear();
  renderScreen(<CartOrderResult componentId="result" {...props} />);
  await act(async () => signedInAgain());
  expect(host.pop).toHaveBeenCalledTimes(times);
});
