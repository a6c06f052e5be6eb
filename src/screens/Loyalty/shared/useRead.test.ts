import {act} from '@testing-library/react';
import {getUserCoupons} from '@/store/loyalty/communityActions';
import {renderScreenHook} from '@/testing/renderScreen';
import {useRead} from './useRead';

it('reads anew on another day, and keeps what it knew meanwhile', async () => {
  jest.useFakeTimers({now: new Date('2026-12-26T22:30')});
  const {result, dispatched, unmount} = renderScreenHook(() =>
    useRead(getUserCoupons, {list: 'active'}),
  );
  const requests = () => dispatched.filter(getUserCoupons.request.match);
  await act(async () => requests()[0]?.payload.callbackSuccess?.([{id: 5}] as never));
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(requests()).toHaveLength(1);

  jest.setSystemTime(new Date('2026-12-27T07:30'));
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(requests()).toHaveLength(2);
  expect(result.current).toMatchObject({isReading: true, data: [{id: 5}]});
  unmount();
  jest.useRealTimers();
});
