import {EVENT} from '@/config/constants/events';
import {Services} from '@/session/services';
import {anAnswer, aRefusal} from '@/testing/builders';
import {request} from '../request';
import type {PracticeDetailRecord} from './records';
import {postLessonPracticeComplete, postPracticeComplete} from './requests';

jest.mock('../request');
jest.mock('@/platform/crashReporter');

it.each([
  [
    'every list of an accepted completion',
    anAnswer({passed: false}),
    [
      [5, 40],
      [6, 100],
    ],
  ],
  ['nobody of a refused one', aRefusal(), []],
])('tells %s', async (_case, answer, expected) => {
  jest.mocked(request).mockResolvedValue(answer);
  const told: unknown[] = [];
  const listen = (...completion: unknown[]) => {
    told.push(completion);
    throw new Error('A list that fails');
  };
  Services.EventEmitter.on(EVENT.completeDailyPractice, listen);
  expect(await postPracticeComplete('5', 40)).toBe(answer);
  expect(await postLessonPracticeComplete(6, 100)).toBe(answer);
  Services.EventEmitter.off(EVENT.completeDailyPractice, listen);
  expect(told).toEqual(expected);
});

it.each([
  [69, false, []],
  [69, true, [69]],
  [70, undefined, [70]],
])('a practice that is done from 70 on: mark %i, passed %s', async (mark, passed, expected) => {
  jest.mocked(request).mockResolvedValue(anAnswer({passed}));
  const told: number[] = [];
  const listen = (_id: number, done: number) => told.push(done);
  Services.EventEmitter.on(EVENT.completeDailyPractice, listen);
  await postPracticeComplete(5, mark, 70);
  Services.EventEmitter.off(EVENT.completeDailyPractice, listen);
  expect(told).toEqual(expected);
});

describe('a completion without an answer', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it.each<[string, PracticeDetailRecord, number, string, number]>([
    ['was taken', {isComplete: 1, mark: 75}, 75, 'taken', 0],
    ['was taken, and left it undone', {isComplete: 0, mark: 20}, 20, 'taken', 70],
    ['never arrived', {isComplete: 0, mark: 0}, 0, 'failed', 0],
    ['never arrived for a practice done before', {isComplete: 1, mark: 40}, 75, 'failed', 0],
    ['was taken, where marks are not told', {isComplete: 1}, 75, 'taken', 0],
  ])('%s', async (_case, record, mark, expected, doneFrom) => {
    jest.mocked(request).mockImplementation(async (address, method) => {
      if (method === 'POST') throw undefined;
      // Another practice, which is done, is completed at the same time.
      return anAnswer(address.includes('/practices/5') ? record : {isComplete: 1, mark});
    });
    const outcomes = Promise.all(
      [5, 6].map(id =>
        postPracticeComplete(id, mark, doneFrom).then(
          answer => (answer?.status === 1 ? 'taken' : 'refused'),
          () => 'failed',
        ),
      ),
    );
    await jest.advanceTimersByTimeAsync(20_000);
    expect(await outcomes).toEqual([expected, 'taken']);
  });
});
