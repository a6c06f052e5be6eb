// The lists of a course's exercises and tests, and the results of attempts.
import type {
  CourseExerciseTree,
  ExerciseLogRecord,
  ExerciseRecord,
  TestLeaderboard,
} from '@/api/exercises/records';
import type {Id} from '@/api/records';
import type {OnError, OnSuccess} from '../../serviceCall';
import {types} from '../actionTypes';

/**
 * Makes creators that take no arguments and carry nothing but their type. A reducer can learn from
 * them that a load has ended, but not what it brought; the records go to the callbacks of the
 * request.
 */
const bare = (type: string) => () => ({type});

/** An answer without data arrives as an empty record. */
type OnList = OnSuccess<ExerciseRecord[] | Record<string, never>>;

/**
 * The whole tree of a course goes to callbackSuccess. The course may be undefined, and the action
 * is created all the same, so whoever handles it has to cope with that.
 */
export const getAllEnglishExercises = (
  courseId?: Id,
  callbackSuccess?: OnSuccess<CourseExerciseTree>,
  callbackError?: OnError,
) => ({type: types.GET_ALL_COURSE_EXERCISES, courseId, callbackSuccess, callbackError});
export const getAllCourseExercisesSuccess = bare(types.GET_ALL_COURSE_EXERCISES_SUCCESS);
export const getAllCourseExercisesError = bare(types.GET_ALL_COURSE_EXERCISES_ERROR);

/**
 * The arguments are positional: a caller who wants callbacks but no type has to pass undefined for
 * exerciseType. The callback may get an empty record in place of a list, so it has to check for an
 * array before it maps or counts.
 */
export const getCourseExercises = (
  courseId?: Id,
  exerciseType?: number,
  callbackSuccess?: OnList,
  callbackError?: OnError,
) => ({
  type: types.GET_DATA_COURSE_EXERCISES,
  courseId,
  exerciseType,
  callbackSuccess,
  callbackError,
});
export const getCourseExercisesSuccess = bare(types.GET_DATA_COURSE_EXERCISES_SUCCESS);
export const getCourseExercisesError = bare(types.GET_DATA_COURSE_EXERCISES_ERROR);

/**
 * Has the same shape as the request for a course, with the unit in place of the course. The field
 * is named unitId, so a handler can't treat the two alike.
 */
export const getDataUnitExercises = (
  unitId?: Id,
  exerciseType?: number,
  callbackSuccess?: OnList,
  callbackError?: OnError,
) => ({type: types.GET_DATA_UNIT_EXERCISES, unitId, exerciseType, callbackSuccess, callbackError});
export const getDataUnitExercisesSuccess = bare(types.GET_DATA_UNIT_EXERCISES_SUCCESS);
export const getDataUnitExercisesError = bare(types.GET_DATA_UNIT_EXERCISES_ERROR);

/**
 * The same again for a lesson, with success and error types of its own.
 */
export const getDataLessonExercises = (
  lessonId?: Id,
  exerciseType?: number,
  callbackSuccess?: OnList,
  callbackError?: OnError,
) => ({
  type: types.GET_DATA_LESSON_EXERCISES,
  lessonId,
  exerciseType,
  callbackSuccess,
  callbackError,
});
export const getDataLessonExercisesSuccess = bare(types.GET_DATA_LESSON_EXERCISES_SUCCESS);
export const getDataLessonExercisesError = bare(types.GET_DATA_LESSON_EXERCISES_ERROR);

/** An answer without data arrives as an empty record. */
export type ExerciseResult = {exerciseLogData: ExerciseLogRecord; leaderBoardData: TestLeaderboard};

/**
 * Both ids have the same type, so the compiler won't notice when the exercise and the log of the
 * attempt are swapped. One callback gets both records, and either of them may be empty.
 */
export const getCourseExerciseResult = (
  exerciseId?: Id,
  exerciseUserLogId?: Id,
  exerciseType?: number,
  callbackSuccess?: OnSuccess<ExerciseResult>,
  callbackError?: OnError,
) => ({
  type: types.GET_DATA_COURSE_EXERCISE_RESULT,
  exerciseId,
  exerciseUserLogId,
  exerciseType,
  callbackSuccess,
  callbackError,
});
export const getCourseExerciseResultSuccess = bare(types.GET_DATA_COURSE_EXERCISE_RESULT_SUCCESS);
export const getCourseExerciseResultError = bare(types.GET_DATA_COURSE_EXERCISE_RESULT_ERROR);

/**
 * The course is required here, unlike in the lists above. Both parts of the answer are typed as
 * unknown and have to be narrowed before use.
 */
export const getCourseExerciseStatistic = (
  courseId: Id,
  callbackSuccess?: OnSuccess<{chartData: unknown; statisticData: unknown}>,
  callbackError?: OnError,
) => ({type: types.GET_COURSE_EXERCISE_STATISTIC, courseId, callbackSuccess, callbackError});

/**
 * No shape is given for the answer, unlike for that of a course.
 */
export const getLessonExerciseStatistic = (
  lessonId: Id,
  callbackSuccess?: OnSuccess,
  callbackError?: OnError,
) => ({type: types.GET_LESSON_EXERCISE_STATISTIC, lessonId, callbackSuccess, callbackError});

/**
 * Like the other two statistics, it has no success or error creator beside it.
 */
export const getUnitExerciseStatistic = (
  unitId: Id,
  callbackSuccess?: OnSuccess,
  callbackError?: OnError,
) => ({type: types.GET_UNIT_EXERCISE_STATISTIC, unitId, callbackSuccess, callbackError});
