import {act} from '@testing-library/react';
import {VoiceRecognizerService} from '@/components/course/speech/VoiceRecognizerService';
import {isLogin, showLogin} from '@/navigation/guards';
import {pushModal, showLoading, showToast} from '@/navigation/modals';
import type {setCompletePractice} from '@/store/practice/actions';
import {renderScreenHook} from '@/testing/renderScreen';
import {seeProgress, useKeepProgress} from './progress';
import {usePracticeEnd} from './usePracticeEnd';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/analytics/events', () => ({logUserInfo: jest.fn()}));
jest.mock('@/navigation/goBack');
jest.mock('@/navigation/guards', () => ({isLogin: jest.fn(() => true), showLogin: jest.fn()}));
jest.mock('@/navigation/modals');

beforeEach(() => jest.clearAllMocks());

const practice = {componentId: 'vocabulary', practiceId: 5, courseId: 52};

it('leads a guest to the sign-in, and sends nothing', async () => {
  jest.mocked(isLogin).mockReturnValueOnce(false);
  const {result, dispatched} = renderScreenHook(() => usePracticeEnd(practice, () => 80));
  await act(() => result.current.submit());
  expect(showLogin).toHaveBeenCalledTimes(1);
  expect(dispatched).toEqual([]);
});

it.each([
  ['taken', undefined, 1, 0],
  ['refused', 'two words', 0, 1],
])(
  'a finished practice that is %s keeps %s, and brings %i congratulations and %i failures',
  async (outcome, kept, ...told) => {
    renderScreenHook(() => useKeepProgress(practice.practiceId, 'two words'));
    const {result, dispatched} = renderScreenHook(() => usePracticeEnd(practice, () => 80));
    await act(() => result.current.finish());
    const [sent] = dispatched as ReturnType<typeof setCompletePractice>[];
    await act(async () => {
      if (outcome === 'taken') sent?.callbackSuccess?.({passed: true}, 80);
      else sent?.callbackError?.('status = 0');
    });
    expect([pushModal, showToast].map(call => jest.mocked(call).mock.calls.length)).toEqual(told);
    expect(seeProgress(practice.practiceId)).toBe(kept);
  },
);

it.each([
  [undefined, 30, 30],
  [90, 0, 90],
  [60, 80, 80],
])('a mark of %s and a new one of %i count as %i', async (mark, newMark, counted) => {
  const {result, dispatched} = renderScreenHook(() =>
    usePracticeEnd({...practice, mark}, () => newMark),
  );
  await act(() => result.current.submit());
  expect(dispatched).toMatchObject([{mark: counted}]);
});

it('waits for the score of what was said just before handing in', async () => {
  jest.mocked(showLoading).mockResolvedValue('busy');
  jest.spyOn(VoiceRecognizerService, 'getState').mockResolvedValueOnce('RECOGNIZING');
  const listening = jest.spyOn(VoiceRecognizerService, 'addListener');
  let mark = 25;
  const {result, dispatched} = renderScreenHook(() => usePracticeEnd(practice, () => mark));
  result.current.askToLeave();
  const dialog = jest.mocked(pushModal).mock.lastCall?.[1] as {onComplete: () => Promise<void>};
  const handingIn = dialog.onComplete();
  await act(async () => {});
  expect(dispatched).toEqual([]);
  mark = 50;
  listening.mock.lastCall?.[1]({channel: 1, state: 'NONE'} as never);
  await act(() => handingIn);
  expect(dispatched).toMatchObject([{mark: 50}]);
});
