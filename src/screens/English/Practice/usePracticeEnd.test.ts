import {act} from '@testing-library/react';
import {whenScored} from '@/components/course/speech/whenScored';
import {isLogin, showLogin} from '@/navigation/guards';
import {pushModal, showToast} from '@/navigation/modals';
import type {setCompletePractice} from '@/store/practice/actions';
import {renderScreenHook} from '@/testing/renderScreen';
import {seeProgress, useKeepProgress} from './progress';
import {usePracticeEnd} from './usePracticeEnd';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/components/course/speech/whenScored');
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

it.each([
  ['hands in with the score of what was said just before', true, [{mark: 50}]],
  ['stays when that got no score', false, []],
])('%s', async (_what, isScored, sent) => {
  let mark = 25;
  jest.mocked(whenScored).mockImplementationOnce(async () => {
    mark = 50;
    return isScored;
  });
  const {result, dispatched} = renderScreenHook(() => usePracticeEnd(practice, () => mark));
  result.current.askToLeave();
  const dialog = jest.mocked(pushModal).mock.lastCall?.[1] as {onComplete: () => Promise<void>};
  await act(dialog.onComplete);
  expect(dispatched).toMatchObject(sent);
});
