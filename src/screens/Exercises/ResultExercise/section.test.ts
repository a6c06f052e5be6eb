/*
 * Checks that containerInfoOf puts the ids at the level named by the type; the ids are the same in
 * each row, so only the type makes the difference.
 */
import type {ExerciseLogRecord} from '@/api/exercises/records';
import {containerInfoOf} from './section';

it.each([
  ['lesson', ['5', '8', '12']],
  ['unit', ['0', '5', '12']],
  [null, ['0', '0', '12']],
  ['practice', ['0', '0', '0']],
])('places an exercise of a %s', (type, [lessonId, unitId, courseId]) => {
  const log = {exercise: {exercisable: {type, id: 5, unitId: 8, courseId: 12}}};
  expect(containerInfoOf(log as ExerciseLogRecord)).toEqual({lessonId, unitId, courseId});
});
