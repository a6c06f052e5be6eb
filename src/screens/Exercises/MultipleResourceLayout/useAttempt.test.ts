import type {ExerciseQuestion} from '@/api/exercises/records';
import {isLogin} from '@/navigation/guards';
import {userLeft} from '@/session/owner';
import type {submitTest} from '@/store/exercises/actions';
import {closeApp} from '@/testing/closeApp';
import {renderScreenHook} from '@/testing/renderScreen';
import {useAttempt} from './useAttempt';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/analytics/events', () => ({logUserInfo: jest.fn()}));
jest.mock('@/navigation/guards');
jest.mocked(isLogin).mockReturnValue(true);

const questions = [{id: 11}, {id: 12}];
const right = (answer: string) => ({answer, correct: true});

function open(asked: ExerciseQuestion[] = questions) {
  const {result, dispatched} = renderScreenHook(() =>
    useAttempt({exerciseId: 7, exerciseType: 2}, asked),
  );
  return {
    ...result.current,
    shown: () => questions.map((_, index) => result.current.initialAnswerOf(index)?.answer),
    sent: () => dispatched[0] as ReturnType<typeof submitTest>,
  };
}

beforeEach(userLeft);

it.each([
  ['is under way', ['first', undefined]],
  ['has been taken', [undefined, 'second']],
])('when a test %s and the next attempt at it has begun, a new start shows %j', (state, shown) => {
  const first = open();
  first.record(0, right('first'));
  first.handIn();
  const second = open();
  expect(second.shown()).toEqual([undefined, undefined]);
  second.record(1, right('second'));
  if (state === 'has been taken') first.sent().payload.callbackSuccess?.({id: 900});
  closeApp();
  expect(open().shown()).toEqual(shown);
});

it('judges an earlier answer by the solution of today', () => {
  open().record(0, right('first'));
  const corrected = open([{id: 11, formatSolution: {answer: 'second'}}]);
  expect(corrected.initialAnswerOf(0)).toMatchObject({answer: 'first', correct: false});
});
