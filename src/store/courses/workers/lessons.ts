// Loads units and lessons, and reports how far a user has come in them.
import {call} from 'redux-saga/effects';
import {type ApiResponse, getRequestUrl, post, url} from '@/api';
import type {CourseLessonRecord, CourseRecord} from '@/api/courses/records';
import {accepted} from '@/api/envelope';
import type {Id} from '@/api/records';
import {request} from '@/api/request';
import {sendOrFind} from '@/api/sendOrFind';
import {EVENT} from '@/config/constants/events';
import {Services} from '@/session/services';
import {on, type Workers} from '../../workers';
import * as actions from '../actions';
import {types, typesOf} from '../actionTypes';
import {callCourses, read, refuseWithoutCourse, resultsOf, withAnswer} from './calls';

/**
 * Reads the units, lessons and videos of a course, and reports to the service what the user has
 * watched and completed. A worker typically builds an address and leaves the outcome to
 * `callCourses`, together with the result actions and the callbacks. Play time is the exception:
 * it is sent with a bare call and no result action follows. Completing a lesson also emits an
 * event for listeners outside the store. Some actions keep their fields in `payload` and others at
 * the top level, so each worker has to match the way its action is built.
 */
function* onGetShowcase({payload}: ReturnType<typeof actions.getListUnitCourse.request>) {
  const {courseId, callbackSuccess, callbackError} = payload;
  const results = actions.getListUnitCourse;
  if (!courseId) return yield* refuseWithoutCourse(results.failure, callbackError);
  const address = getRequestUrl(url.courseEng, {parentId: courseId, action: 'unitV2'});
  yield* callCourses(() => read<CourseRecord>(address), {
    ...results,
    callbackSuccess: course => callbackSuccess?.(course ?? null),
    callbackError,
  });
}

function* onGetNextLessons(action: ReturnType<typeof actions.getNextLessonShowcase>) {
  const {courseId, lessonId, unitId, callbackSuccess, callbackError} = action;
  const parts = {parentId: courseId, action: url.lesson};
  const address = getRequestUrl(url.courses, parts, {lessonId, unitId});
  yield* callCourses(() => read<CourseLessonRecord[]>(address), {
    success: actions.getNextLessonShowcaseSuccess,
    failure: actions.getNextLessonShowcaseError,
    // Missing lessons arrive as null, which the caller can tell from an empty list.
    callbackSuccess: lessons => callbackSuccess?.(lessons ?? null),
    callbackError,
  });
}

/**
 * Without `action` this is the address of the lesson itself, with `url.complete` that of its
 * completion.
 */
const ofLesson = (lessonId: Id, action?: string) =>
  getRequestUrl(url.lesson, {parentId: lessonId, action});

/**
 * Answers like an accepted submission when the lesson already stands as completed. Otherwise it
 * gives undefined, which means only that no completion was found. A read that throws is not caught
 * here.
 */
async function findCompleted(lessonId: Id): Promise<ApiResponse | undefined> {
  const lesson = accepted(await read<CourseLessonRecord>(ofLesson(lessonId)));
  return lesson?.isCompleted ? {status: 1} : undefined;
}

function* onComplete({payload}: ReturnType<typeof actions.submitLessonComplete.request>) {
  const {lessonId, callbackSuccess, callbackError} = payload;
  // Hands `sendOrFind` the submission and a way to look up a completion that is already recorded.
  // Both are functions, so neither runs before it is called.
  const send = () =>
    sendOrFind(
      () => request(ofLesson(lessonId, url.complete), 'POST'),
      () => findCompleted(lessonId),
    );
  // The wrapping also covers a completion that was looked up: `{status: 1}` becomes `{status: 1,
  // data: {status: 1}}`, so the success action has an answer to carry in both cases.
  const isAccepted = yield* callCourses(() => withAnswer(send()), {
    ...actions.submitLessonComplete,
    // Drops the wrapped answer, so the caller learns of the success and nothing else.
    callbackSuccess: () => callbackSuccess?.(),
    callbackError,
  });
  // Comes after the callback and only for an accepted run, so listeners never hear of a completion
  // that was refused.
  if (isAccepted) Services.EventEmitter.emit(EVENT.updateStatusNormal, lessonId);
}

function* onReportWatching({
  params,
  lessonId,
}: ReturnType<typeof actions.updateWatchingVideoTimes>) {
  yield* callCourses(() => post(getRequestUrl(url.updateWatchingVideoTimes), params), {
    // Repeats what was reported instead of the answer, so whoever handles the action knows the
    // lesson and the times.
    success: () => actions.updateWatchingVideoTimesSuccess(params, lessonId),
    failure: actions.updateWatchingVideoTimesError,
  });
}

function* onGetVideo({payload}: ReturnType<typeof actions.getCourseLessonVideo.request>) {
  const parts = {parentId: payload.vemaloCourseId, partial: url.post, subId: payload.postId};
  const address = getRequestUrl(url.course, {...parts, action: 'play'});
  // The payload brings its callbacks. It is spread last, so a field in it named `success` or
  // `failure` would replace the result action.
  yield* callCourses(() => post<ApiResponse<{cdn?: string}>>(address), {
    ...actions.getCourseLessonVideo,
    ...payload,
  });
}

function* onPlayTime({
  payload: {time = 0, videoId},
}: ReturnType<typeof actions.updateVideoPlayTime>) {
  // The service spells the field this way.
  const body = {videoId, duaration: Math.floor(time)};
  const address = getRequestUrl(url.course, {action: 'logTime'});
  // A time of 12.7 is sent as 12. One of 0.4 is rounded down to 0, and then nothing is sent, just
  // as without a video id.
  if (videoId && body.duaration) yield call(request, address, 'POST', body, {}, true);
}

function* onGetUnits(action: ReturnType<typeof actions.getDataCourseUnits>) {
  const parts = {parentId: action.courseId, action: url.unit};
  const address = getRequestUrl(url.courseEng, parts, {postId: action.postId});
  // The result actions are spread after the action, so none of its fields can replace them.
  yield* callCourses(() => read(address), {
    ...action,
    ...resultsOf(typesOf('GET_DATA_COURSE_UNITS')),
  });
}

function* onGetLessonsOfUnit(action: ReturnType<typeof actions.getDataCourseLesson>) {
  const parts = {parentId: action.courseId, partial: url.unit, subId: action.unitId};
  const address = getRequestUrl(url.courseEng, {...parts, action: url.lessonEng});
  yield* callCourses(() => read(address), {
    ...action,
    // Written out because this success action carries the lessons, while those of `resultsOf`
    // carry no data.
    success: data => ({type: types.GET_DATA_COURSE_LESSON_SUCCESS, data}),
    failure: () => ({type: types.GET_DATA_COURSE_LESSON_ERROR}),
  });
}

/**
 * `on` takes a type name as well as an action creator, and both are used here.
 */
export const lessonWorkers = {
  watchGetCourseShowcase: on(actions.getListUnitCourse.request, onGetShowcase),
  watchGetNextLessonShowcase: on(types.GET_NEXT_LESSON_SHOWCASE, onGetNextLessons),
  watchSubmitLessonComplete: on(actions.submitLessonComplete.request, onComplete),
  watchUpdateWatchingVideoTimes: on(types.UPDATE_WATCHING_VIDEO_TIME, onReportWatching),
  watchGetCourseLessonVideo: on(actions.getCourseLessonVideo.request, onGetVideo),
  // The service takes no reports of players yet.
  watchVideoStateChange: on(types.LOG_VIDEO_STATE, () => {}),
  watchLessonDurationChane: on(actions.updateVideoPlayTime, onPlayTime),
  watchGetDataCourseUnit: on(types.GET_DATA_COURSE_UNITS, onGetUnits),
  watchGetDataCourseLesson: on(types.GET_DATA_COURSE_LESSON, onGetLessonsOfUnit),
} satisfies Workers;
