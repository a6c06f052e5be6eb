import type {ExerciseRecord} from '@/api/exercises/records';
import {raise} from '@/navigation/fakeHost';
import {isLogin, showLogin} from '@/navigation/guards';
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

function open(exercise: ExerciseRecord = {items: questions}) {
  const {result, dispatched, unmount} = renderScreenHook(() =>
    useAttempt({exerciseId: 7, exerciseType: 2}, exercise),
  );
  return {
    ...result.current,
    leave: unmount,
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

it('keeps and hands in what was answered in the same test over it', () => {
  const below = open();
  const above = open();
  above.record(1, right('second'));
  above.leave();
  below.record(0, right('first'));
  expect(open().shown()).toEqual(['first', 'second']);
  below.handIn();
  expect(below.sent().payload.answers).toMatchObject([{submit: 'first'}, {submit: 'second'}]);
  expect(open().shown()).toEqual([undefined, undefined]);
});

it('stays open for a guest until she has signed in', () => {
  const attempt = open();
  attempt.record(0, right('first'));
  jest.mocked(isLogin).mockReturnValueOnce(false);
  expect(attempt.handIn()).toBe(false);
  expect(showLogin).toHaveBeenCalledTimes(1);
  expect(attempt.sent()).toBeUndefined();
  expect(attempt.handIn()).toBe(true);
  expect(attempt.sent().payload.answers).toMatchObject([{submit: 'first'}]);
});

it('judges an earlier answer by the solution of today', () => {
  open().record(0, right('first'));
  const corrected = open({items: [{id: 11, formatSolution: {answer: 'second'}}]});
  expect(corrected.initialAnswerOf(0)).toMatchObject({answer: 'first', correct: false});
});

it('lacks an answer where her earlier choice is no longer offered', () => {
  const asking = (...choices: string[]) =>
    open({items: [{id: 11, type: 1, formatSolution: {choices, answer: 'a'}}]});
  asking('a', 'b').record(0, right('b'));
  expect(asking('b', 'a').isComplete()).toBe(true);
  expect(asking('a', 'B').isComplete()).toBe(false);
});

describe('the time of a test', () => {
  const timed = {type: 2, timeLimit: 10, items: questions};
  const pass = (minutes: number) => jest.advanceTimersByTime(minutes * 60_000);
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it('goes on where it stood, and names all sittings', () => {
    const first = open(timed);
    pass(3);
    first.leave();
    pass(60);
    const second = open(timed);
    expect(second.minutesLeft).toBe(7);
    second.record(0, right('first'));
    pass(2);
    second.handIn();
    const {startTime, runtime} = second.sent().payload;
    expect([runtime, startTime + runtime]).toEqual([300, Math.round(Date.now() / 1000)]);
    pass(1);
    second.sent().payload.callbackError?.('refused');
    expect(open(timed).minutesLeft).toBe(5);
  });

  it('begins anew once it is handed in, also from a screen over another one', () => {
    const below = open(timed);
    below.record(0, right('first'));
    pass(3);
    open(timed).handIn();
    below.leave();
    expect(open(timed).minutesLeft).toBe(10);
  });

  it('goes on in the same test over it, and only one of the two hands it in', () => {
    const below = open(timed);
    below.record(0, right('first'));
    pass(4);
    raise('disappeared', {componentId: 'question'});
    const above = open(timed);
    expect(above.minutesLeft).toBe(6);
    above.handIn();
    above.leave();
    below.handIn();
    expect(below.sent()).toBeUndefined();

    above.sent().payload.callbackError?.('refused');
    const again = open(timed);
    again.handIn();
    expect(again.sent().payload.answers).toMatchObject([{submit: 'first'}]);
  });

  it('still strikes when it was up before', () => {
    const first = open(timed);
    pass(11);
    first.leave();
    expect(open(timed).minutesLeft).toBeGreaterThan(0);
  });
});
