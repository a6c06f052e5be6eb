// Loads the user's courses, and asks for trials of new ones.
import {call, put} from 'redux-saga/effects';
import {type ApiResponse, getRequestUrl, url} from '@/api';
import {request} from '@/api/request';
import {callService, refusalOf} from '../serviceCall';
import {on, type Workers} from '../workers';
import {
  type CourseInventory,
  type CourseTrial,
  GET_USER_COURSES,
  getSuggestPracticesProgress,
  type getUserCourses,
  getUserCoursesError,
  getUserCoursesSuccess,
  requestCourseTrial,
  type SuggestedPractices,
} from './actions';

/** An accepted trial starts it too, and then nobody waits for the outcome. */
function* onGetUserCourses({
  callbackSuccess,
  callbackError,
}: Partial<ReturnType<typeof getUserCourses>> & {type: string}) {
  try {
    const answer: ApiResponse<CourseInventory> = yield call(
      request,
      getRequestUrl(url.courses, {partial: url.inventory}),
    );
    if (answer.status === 1) {
      // The callback runs before the put, so the store does not have this answer yet while the
      // caller handles it. An answer without courses gives the caller an empty list.
      callbackSuccess?.(answer.data?.courses ?? []);
      yield put(getUserCoursesSuccess(answer.data ?? {}));
    } else {
      // A refusal passes no argument, while the catch below passes the error on.
      callbackError?.();
      yield put(getUserCoursesError(answer));
    }
  } catch (error) {
    callbackError?.(error);
    yield put(getUserCoursesError(error));
  }
}

function* onRequestCourseTrial({payload}: ReturnType<typeof requestCourseTrial.request>) {
  // Takes out the course and the callbacks, so that `fields` holds just what belongs in the body.
  const {courseId, ecInternalSource, callbackSuccess, callbackError, ...fields} = payload;
  // An empty or missing source leaves the field out of the body altogether.
  const source = ecInternalSource ? {ec_internal_source: ecInternalSource} : {};
  try {
    const answer: ApiResponse<CourseTrial> = yield call(
      request,
      getRequestUrl(url.courses, {parentId: courseId, action: url.requestTrial}),
      'POST',
      {...fields, ...source},
    );
    if (answer.status === 1) {
      // Put before the callback, because this action also starts `onGetUserCourses`: the courses
      // are asked for again before the caller hears of the trial.
      yield put(requestCourseTrial.success());
      callbackSuccess?.(answer.data);
    } else {
      // Here the caller comes first and the store second. The caller gets what `refusalOf` makes
      // of the answer, the failure action the answer itself.
      callbackError?.(refusalOf(answer));
      yield put(requestCourseTrial.failure(answer));
    }
  } catch (error) {
    callbackError?.(error);
    yield put(requestCourseTrial.failure(error));
  }
}

function* onGetSuggestPractices({payload}: ReturnType<typeof getSuggestPracticesProgress.request>) {
  const {practiceId, callbackSuccess, callbackError} = payload;
  const address = getRequestUrl(url.v1Practices, {
    parentId: practiceId,
    action: url.recommendPractices,
  });
  yield* callService(() => request<ApiResponse<SuggestedPractices>>(address), {
    ...getSuggestPracticesProgress,
    callbackSuccess,
    // Wrapped so that the caller's function gets no argument, whatever the reason of the failure.
    callbackError: () => callbackError?.(),
  });
}

export const courseWorkers: Workers = {
  watchGetDataBoxCoursePost: on([GET_USER_COURSES, requestCourseTrial.success], onGetUserCourses),
  watchUserRequestCourseTrial: on(requestCourseTrial.request, onRequestCourseTrial),
  watchGetSuggestPracticesProgress: on(getSuggestPracticesProgress.request, onGetSuggestPractices),
};
