/*
 * Checks that a refusal ends the wait with an empty address, and that the reason is shown just to
 * a user who is still in the lesson. The refusal is played by calling the error callback of the
 * dispatched request.
 */
import {act} from '@testing-library/react';
import {host} from '@/navigation/fakeHost';
import {showAlert} from '@/platform/alert';
import type {getCourseLessonVideo} from '@/store/courses/actions';
import {renderScreenHook} from '@/testing/renderScreen';
import {useVideoAddress} from './useVideoAddress';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));

it.each([
  ['is still in the lesson', true, 1],
  ['has gone on to another one', false, 0],
])('says why there is nothing to play to a user who %s', async (_case, isHere, alerts) => {
  // The mock is shared by the rows, so its count starts again for each.
  jest.mocked(showAlert).mockClear();
  host.whenFree.mockResolvedValueOnce(isHere);
  const player = {current: null};
  const {result, dispatched} = renderScreenHook(() => useVideoAddress(9, 7100, player));
  const [asked] = dispatched as ReturnType<typeof getCourseLessonVideo.request>[];
  await act(async () => asked?.payload.callbackError?.('Trial'));
  expect(result.current).toEqual({});
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});
