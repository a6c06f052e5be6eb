// Which courses a user has, and how she comes by new ones.

import {createAction} from '@reduxjs/toolkit';
import type {
  CourseInventory,
  CourseRecord,
  CourseTrial,
  CourseTrialRequest,
  LeadAddress,
  LeadProduct,
} from '@/api/courses/records';
import type {Id} from '@/api/records';
import type {Query} from '@/api/requestUrl';
import type {CourseInfoRecord, TrialExercise} from '@/api/survey/records';
import {asyncAction} from '../../actions';
import type {Callbacks, OnError, OnSuccess} from '../../serviceCall';
import {types, typesOf} from '../actionTypes';

/**
 * Builds a creator for a fixed type. The three reads made with it take the same callbacks and
 * differ in their type alone, so whatever handles them has to go by the type.
 */
const inventoryAction =
  (type: string) => (callbackSuccess?: OnSuccess<CourseRecord[]>, callbackError?: OnError) => ({
    type,
    callbackSuccess,
    callbackError,
  });

export const getUserCourses = inventoryAction(types.GET_USER_COURSES);
export const refreshUserCourses = inventoryAction(types.REFRESH_USER_COURSES);
/** Reads them anew without an indicator. */
export const rereadUserCourses = inventoryAction(types.REREAD_USER_COURSES);
/**
 * The inventory sits in data beside the type, whereas the error below wraps its results in a
 * payload. A reducer has to read the two differently.
 */
export const getUserCoursesSuccess = (data: CourseInventory) => ({
  type: types.GET_USER_COURSES_SUCCESS,
  data,
});
export const getUserCoursesError = (results: unknown) => ({
  type: types.GET_USER_COURSES_ERROR,
  payload: {results},
});

/**
 * There is one callback, which takes the pinned state as a boolean, and none for an error. The
 * course may be null as well as absent.
 */
export const pinCourseAction = asyncAction<{
  courseId?: Id | null;
  callback?: (isPinned: boolean) => void;
}>('COURSE/PIN-COURSE', 'COURSE/PIN-COURSE-SUCCESS', 'COURSE/PIN-COURSE-FAILURE');

/**
 * typesOf supplies the three types that the other actions here write out by hand: request, success
 * and failure. The success carries no payload, so the trial itself reaches the caller through
 * callbackSuccess.
 */
export const requestCourseTrial = asyncAction<
  CourseTrialRequest & {
    courseId?: Id;
    /** Where the trial was asked for: a value of REGISTER_TRIAL_COURSE_SOURCE. */
    ecInternalSource?: string;
  } & Callbacks<CourseTrial | undefined>,
  void
>(...typesOf('REQUEST_COURSE_TRIAL'));

/**
 * All the fields are optional, so a lead without a phone number passes the compiler.
 */
export const submitCourseSaleLead = asyncAction<
  {phone?: string; saleInfo?: LeadProduct | null; address?: LeadAddress} & Callbacks
>(...typesOf('SUBMIT_COURSE_SALE_LEAD'));

/**
 * No success or error creator goes with this one; the callbacks travel in the action as plain
 * fields.
 */
export const getCoursePremiumSale = (
  courseId?: Id,
  callbackSuccess?: OnSuccess,
  callbackError?: OnError,
) => ({type: types.GET_COURSE_PREMIUM_SALE, courseId, callbackSuccess, callbackError});

/**
 * Takes a single callback for success, unlike the requests that take a pair.
 */
export const getFeedCourse = asyncAction<{params?: Query; callback?: OnSuccess}>(
  'COURSE/GET-FEED-COURSE',
  'COURSE/GET-FEED-COURSE-SUCCESS',
  'COURSE/GET-FEED-COURSE-FAILURE',
);

export const getSuggestCourseProducts = asyncAction<
  {offset?: number; limit?: number} & Callbacks<unknown[]>
>(...typesOf('GET_SUGGEST_COURSES'));

// What the onboarding of a course has read is kept in the slice as it came.
export const callApiTrailCourse = createAction<{
  courseId: Id;
  dataTrailCourse?: TrialExercise[] | null;
}>(types.GET_INFO_TRIAL_COURSES);
/**
 * Holds one record, where the action above holds a list. In both the course is required, and what
 * was read may be absent or null.
 */
export const getDataRealCourses = createAction<{
  courseId: Id;
  dataRealCourses?: CourseInfoRecord | null;
}>(types.GET_INFO_REAL_COURSES);
