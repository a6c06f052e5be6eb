import {EVENT} from '@/config/constants/events';
import {Services} from '@/session/services';
import {anAnswer, aRefusal} from '@/testing/builders';
import {request} from '../request';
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
