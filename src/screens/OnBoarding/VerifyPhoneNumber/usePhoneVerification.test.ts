/*
 * Asks for a code with fake timers and a fake navigation host, answers the request as if the
 * number were verified already, and counts the pops to the root. The two cases differ only in what
 * host.whenFree resolves to once the news has stood its time.
 */
import {act} from '@testing-library/react';
import {host} from '@/navigation/fakeHost';
import type {requestOtp} from '@/store/phoneVerification/actions';
import {renderScreenHook} from '@/testing/renderScreen';
import {usePhoneVerification} from './usePhoneVerification';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['moves on from the good news', true, 1],
  ['leaves her where she has gone meanwhile', false, 0],
])('%s', async (_case, isHere, moves) => {
  host.popToRoot.mockClear();
  host.whenFree.mockResolvedValueOnce(isHere);
  const {result, dispatched} = renderScreenHook(() => usePhoneVerification('check'));
  act(() => result.current.changePhone('0912345678'));
  act(() => result.current.sendCode());
  const [asked] = dispatched as ReturnType<typeof requestOtp>[];
  act(() => asked?.callbackSuccess({phoneVerified: true}));
  // The async form also lets the promise of whenFree settle, since the pop comes only after it.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(host.popToRoot).toHaveBeenCalledTimes(moves);
});
