// Loads the lists of exercises and tests, and the results of attempts.
import {getRequestUrl, url} from '@/api';
import type {ExerciseLogRecord, TestLeaderboard} from '@/api/exercises/records';
import type {Id} from '@/api/records';
import {EXERCISE_TYPE} from '@/config/constants/practices';
import type {Callbacks} from '../../serviceCall';
import {on, type Workers} from '../../workers';
import * as actions from '../actions';
import {type Operation, types, typesOf} from '../actionTypes';
import {callCourses, read, readTogether, resultsOf} from './calls';

/**
 * Reads lists of exercises, statistics and the results of attempts, and hands them to the
 * callbacks of the action. Where one address is enough, `reading` builds the whole worker from an
 * operation name and a function that makes the address. The two workers written out by hand join
 * two reads into one record, and they treat a refused half differently. All of them run through
 * `callCourses`, so a replaced run stays silent.
 */
const LEADERS = 5;

/** A worker that reads one address, and hands on an empty record when the answer has no data. */
const reading = <Action extends {type: string} & Callbacks<never>>(
  operation: Operation,
  addressOf: (action: Action) => string,
) =>
  on(typesOf(operation)[0], (action: Action) =>
    callCourses(() => read(addressOf(action)), {
      ...resultsOf(typesOf(operation)),
      // The cast is needed because `Action` is bound to `Callbacks<never>`. No type checks here
      // that the data fits what the caller expects.
      callbackSuccess: data => action.callbackSuccess?.((data ?? {}) as never),
      callbackError: action.callbackError,
    }),
  );

/**
 * Courses, units and lessons share this ending of the address; only the root and the id differ.
 * The type goes into the query and may be left out.
 */
const listAddress = (root: string, parentId?: Id, type?: number) =>
  getRequestUrl(root, {parentId, action: url.exercises}, {type});

/**
 * Used for courses, lessons and units, so a change here moves the statistics of all three.
 */
const statsAddress = (root: string, parentId: Id) =>
  getRequestUrl(root, {parentId, action: url.exerciseStats});

type ResultAsked = ReturnType<typeof actions.getCourseExerciseResult>;

/** A refusal of either read refuses the result: its zeros could be taken for a score. */
async function readResult({exerciseId, exerciseUserLogId, exerciseType}: ResultAsked) {
  const board = {parentId: exerciseId, action: url.leaderboard};
  // Both reads leave together, and if one throws, the whole result fails. Only a test has a
  // leaderboard; for other types an accepted, empty answer stands in, so that the check below
  // depends on the log alone.
  const [log, leaders] = await Promise.all([
    read<ExerciseLogRecord>(getRequestUrl(url.exerciseUserLogs, {parentId: exerciseUserLogId})),
    exerciseType === EXERCISE_TYPE.test
      ? read<TestLeaderboard>(getRequestUrl(url.exercises, board, {limit: LEADERS}))
      : {status: 1, data: {}, msg: ''},
  ]);
  const data = {exerciseLogData: log?.data ?? {}, leaderBoardData: leaders?.data ?? {}};
  const isAccepted = log?.status === 1 && leaders?.status === 1;
  // With a log of status 1 and a board of status 0 the result is refused and the log is dropped.
  // The message of the log is preferred, and the board's is used when that one is empty or
  // missing.
  return isAccepted ? {status: 1, data} : {status: 0, msg: log?.msg || leaders?.msg};
}

function* onGetResult(action: ResultAsked) {
  yield* callCourses<actions.ExerciseResult>(() => readResult(action), {
    success: actions.getCourseExerciseResultSuccess,
    failure: actions.getCourseExerciseResultError,
    // The type lets data be undefined, so the guard keeps the caller from getting a result without
    // its two parts.
    callbackSuccess: result => result && action.callbackSuccess?.(result),
    callbackError: action.callbackError,
  });
}

function* onGetCourseStatistic(action: ReturnType<typeof actions.getCourseExerciseStatistic>) {
  const {courseId, callbackSuccess, callbackError} = action;
  // The order counts: `gather` gets the answers in the order of these addresses, chart first. Both
  // are `unknown`, so swapping them would raise no type error.
  const addresses = [
    getRequestUrl(url.courseWatchingVideoTimes, null, {courseId}),
    statsAddress(url.courses, courseId),
  ];
  // A refused read brings no data and becomes an empty record, while the other half is still
  // delivered.
  const gather = (chart?: unknown, statistic?: unknown) => ({
    chartData: chart ?? {},
    statisticData: statistic ?? {},
  });
  const {success, failure} = resultsOf(typesOf('GET_COURSE_EXERCISE_STATISTIC'));
  // A success action is handed on only if the caller passed `callbackSuccess`.
  yield* callCourses(() => readTogether(addresses, gather), {
    success: callbackSuccess && success,
    failure,
    callbackSuccess: result => result && callbackSuccess?.(result),
    callbackError,
  });
}

/**
 * These keys are spread into one object with those of the other groups, so a key used twice would
 * silently replace a worker.
 */
export const exerciseListWorkers = {
  watchGetAllCourseExercises: reading(
    'GET_ALL_COURSE_EXERCISES',
    ({courseId}: ReturnType<typeof actions.getAllEnglishExercises>) =>
      getRequestUrl(url.courses, {parentId: courseId, action: url.allExercises}),
  ),
  watchGetDataCourseExercises: reading(
    'GET_DATA_COURSE_EXERCISES',
    ({courseId, exerciseType}: ReturnType<typeof actions.getCourseExercises>) =>
      listAddress(url.courses, courseId, exerciseType),
  ),
  watchGetDataUnitExercises: reading(
    'GET_DATA_UNIT_EXERCISES',
    ({unitId, exerciseType}: ReturnType<typeof actions.getDataUnitExercises>) =>
      listAddress(url.units, unitId, exerciseType),
  ),
  watchGetDataLessonExercises: reading(
    'GET_DATA_LESSON_EXERCISES',
    ({lessonId, exerciseType}: ReturnType<typeof actions.getDataLessonExercises>) =>
      listAddress(url.lesson, lessonId, exerciseType),
  ),
  watchGetDataExerciseResult: on(types.GET_DATA_COURSE_EXERCISE_RESULT, onGetResult),
  watchGetCourseExerciseStatistic: on(types.GET_COURSE_EXERCISE_STATISTIC, onGetCourseStatistic),
  watchGetLessonExerciseStatistic: reading(
    'GET_LESSON_EXERCISE_STATISTIC',
    ({lessonId}: ReturnType<typeof actions.getLessonExerciseStatistic>) =>
      statsAddress(url.lesson, lessonId),
  ),
  watchGetUnitExerciseStatistic: reading(
    'GET_UNIT_EXERCISE_STATISTIC',
    ({unitId}: ReturnType<typeof actions.getUnitExerciseStatistic>) =>
      statsAddress(url.units, unitId),
  ),
} satisfies Workers;
