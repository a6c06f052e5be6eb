// Loads the user's courses, pins one, and asks for trials and offers of new ones.
import {type ApiResponse, getRequestUrl, post, url} from '@/api';
import type {CourseInventory, CourseSaleLead, CourseTrial} from '@/api/courses/records';
import {listOf} from '@/api/records';
import {request} from '@/api/request';
import {Storage} from '@/session/Storage';
import {failureOf, serviceWorker} from '../../serviceCall';
import {on, type Workers} from '../../workers';
import * as actions from '../actions';
import {types, typesOf} from '../actionTypes';
import {callCourses, read, refuseWithoutCourse, resultsOf, withData} from './calls';

/** An accepted trial starts it too, and then nobody waits for the outcome. */
const onGetUserCourses = serviceWorker({
  onlyLatest: true,
  // The action plays no part in the address: whichever of the listed types starts the run, the
  // same inventory is read.
  send: (_action: Partial<ReturnType<typeof actions.getUserCourses>> & {type: string}) =>
    read<CourseInventory>(getRequestUrl(url.courses, {partial: url.inventory})),
  // Tells three outcomes apart. A refusal calls `callbackError` with no argument; otherwise, when
  // nothing was accepted or refused, the error is handed on.
  tell: ({callbackSuccess, callbackError}, outcome) => {
    if (outcome.type === 'accepted') callbackSuccess?.(listOf(outcome.answer.data?.courses));
    else if (outcome.type === 'refused') callbackError?.();
    else callbackError?.(outcome.error);
  },
  // Either action ends the loading flags in the reducer. Missing data becomes an empty object,
  // because the reducer reads `stickyCourse` from it and would throw on undefined.
  conclude: outcome =>
    outcome.type === 'accepted'
      ? actions.getUserCoursesSuccess(outcome.answer.data ?? {})
      : actions.getUserCoursesError(failureOf(outcome)),
});

const onPinCourse = serviceWorker({
  send: ({payload: {courseId}}: ReturnType<typeof actions.pinCourseAction.request>) =>
    post(getRequestUrl(url.courses, {action: url.setStickyCourse}), {courseId}),
  // One callback serves all outcomes: true when the pin was accepted, false for a refusal and for
  // a failed request alike.
  tell: ({payload}, {type}) => payload.callback?.(type === 'accepted'),
  conclude: outcome =>
    outcome.type === 'accepted'
      ? actions.pinCourseAction.success(outcome.answer)
      : actions.pinCourseAction.failure(failureOf(outcome)),
});

function* onRequestTrial({payload}: ReturnType<typeof actions.requestCourseTrial.request>) {
  // Whatever is not taken out here ends up in the body, so a new callback in the payload must be
  // named here too.
  const {courseId, ecInternalSource, callbackSuccess, callbackError, ...fields} = payload;
  const {success, failure} = actions.requestCourseTrial;
  // A missing id or 0 stops here. The `return` matters, since `refuseWithoutCourse` only reports
  // and does not end this worker itself.
  if (!courseId) return yield* refuseWithoutCourse(failure, callbackError);
  const address = getRequestUrl(url.courses, {parentId: courseId, action: url.requestTrial});
  // Spreading undefined or an empty string adds nothing, so the field is there only when a source
  // was given.
  const body = {...fields, ...(ecInternalSource && {ec_internal_source: ecInternalSource})};
  const answer = yield* callCourses(
    () => request<ApiResponse<CourseTrial>>(address, 'POST', body),
    {
      // The success action carries no trial. `callbackSuccess` is missing from these outcomes
      // because it is called by hand below.
      success: () => success(),
      failure,
      callbackError,
    },
  );
  // The success action comes first here, so that the inventory is on its way already.
  if (answer) callbackSuccess?.(answer.data);
}

function* onSubmitSaleLead({payload}: ReturnType<typeof actions.submitCourseSaleLead.request>) {
  const {phone, saleInfo, address, ...callbacks} = payload;
  // The phone falls back with `||`, so an empty entry also gives way to the stored user's number,
  // and at last to an empty string. Missing prices and a missing product are sent as 0. The
  // address is spread last, so its fields would win over others of the same name.
  const lead: CourseSaleLead = {
    name: Storage.user?.name ?? '',
    phone: phone || Storage.user?.phone || '',
    originalPrice: saleInfo?.originalPrice ?? 0,
    salePrice: saleInfo?.salePrice ?? 0,
    productId: saleInfo?.productId ?? 0,
    gifts: listOf(saleInfo?.gift),
    ...address,
  };
  const target = getRequestUrl(url.courseEng, {action: 'submitLead'});
  // Missing data becomes null before the outcome is told, so an accepted lead without data gives
  // the caller null and not undefined.
  yield* callCourses(() => withData(request(target, 'POST', lead), data => data ?? null), {
    ...actions.submitCourseSaleLead,
    ...callbacks,
  });
}

function* onGetPremiumSale(action: ReturnType<typeof actions.getCoursePremiumSale>) {
  const address = getRequestUrl(url.courseEng, {parentId: action.courseId, action: url.sale});
  // The action is flat, so spreading it brings its callbacks along. The result actions come second
  // and would win over a field of the same name.
  yield* callCourses(() => withData(read(address), data => data ?? null), {
    ...action,
    ...resultsOf(typesOf('GET_COURSE_PREMIUM_SALE')),
  });
}

const onGetFeedCourse = serviceWorker({
  onlyLatest: true,
  send: ({payload}: ReturnType<typeof actions.getFeedCourse.request>) =>
    read(getRequestUrl(url.feed, {partial: 'courseV2'}, payload.params)),
  // The callback hears of acceptance only; a refusal or a failed request shows just in the failure
  // action.
  tell: ({payload}, outcome) =>
    outcome.type === 'accepted' && payload.callback?.(outcome.answer.data),
  conclude: outcome =>
    outcome.type === 'accepted'
      ? actions.getFeedCourse.success(outcome.answer)
      : actions.getFeedCourse.failure(failureOf(outcome)),
});

function* onGetSuggested({payload}: ReturnType<typeof actions.getSuggestCourseProducts.request>) {
  const {offset, limit, callbackSuccess, callbackError} = payload;
  const address = getRequestUrl(url.shop, {partial: 'list-course'}, {offset, limit});
  yield* callCourses(() => read<unknown[]>(address), {
    ...actions.getSuggestCourseProducts,
    // The caller gets a list even when the answer has no data.
    callbackSuccess: products => callbackSuccess?.(listOf(products)),
    callbackError,
  });
}

/**
 * The first worker listens to four types. In the reducer of `slice.ts`, a plain load sets
 * `isLoading` and a refresh sets `isRefresh`, while a reread has no case there and so runs without
 * a flag.
 */
export const enrolmentWorkers = {
  watchGetDataBoxCoursePost: on(
    [
      types.GET_USER_COURSES,
      types.REFRESH_USER_COURSES,
      types.REREAD_USER_COURSES,
      actions.requestCourseTrial.success,
    ],
    onGetUserCourses,
  ),
  watchPinCourseRequest: on(actions.pinCourseAction.request, onPinCourse),
  watchUserRequestCourseTrial: on(actions.requestCourseTrial.request, onRequestTrial),
  watchSubmitCourseSaleLead: on(actions.submitCourseSaleLead.request, onSubmitSaleLead),
  watchGetCoursePremiumSale: on(types.GET_COURSE_PREMIUM_SALE, onGetPremiumSale),
  watchUserGetFeedCourse: on(actions.getFeedCourse.request, onGetFeedCourse),
  watchGetSuggestCourseProducts: on(actions.getSuggestCourseProducts.request, onGetSuggested),
} satisfies Workers;
