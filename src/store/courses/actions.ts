// Action creators of the user's courses.
import {asyncAction} from '../actions';
import type {Callbacks} from '../serviceCall';

export const GET_USER_COURSES = 'COURSE/GET_USER_COURSES';
export const GET_USER_COURSES_SUCCESS = 'COURSE/GET_USER_COURSES_SUCCESS';
export const GET_USER_COURSES_ERROR = 'COURSE/GET_USER_COURSES_ERROR';

export type CourseInventory = {courses?: unknown[]; stickyCourse?: unknown};
type InventoryCallbacks = Callbacks<unknown[]>;

// The older actions carry their fields beside the type, not in a payload.
export const getUserCourses = (
  callbackSuccess?: InventoryCallbacks['callbackSuccess'],
  callbackError?: InventoryCallbacks['callbackError'],
) => ({type: GET_USER_COURSES, callbackSuccess, callbackError});
export const getUserCoursesSuccess = (data: CourseInventory) => ({
  type: GET_USER_COURSES_SUCCESS,
  data,
});
export const getUserCoursesError = (results: unknown) => ({
  type: GET_USER_COURSES_ERROR,
  payload: {results},
});

export type CourseTrial = {product?: {id?: number}; status?: {status?: number}};

type CourseTrialRequest = {
  courseId?: number | string;
  /** Where the trial was asked for: a value of REGISTER_TRIAL_COURSE_SOURCE. */
  ecInternalSource?: string;
  name?: string;
  phone?: string;
  message?: string;
  disableLead?: boolean;
  postId?: number | string;
  practiceId?: number | string;
} & Callbacks<CourseTrial | undefined>;

export const requestCourseTrial = asyncAction<CourseTrialRequest, void>(
  'COURSE/REQUEST_COURSE_TRIAL',
  'COURSE/REQUEST_COURSE_TRIAL_SUCCESS',
  'COURSE/REQUEST_COURSE_TRIAL_ERROR',
);

/** One of the practices that go with another one. */
export type RecommendedPractice = {
  practiceId: number;
  name?: string;
  image?: string;
  /** A code of PRACTICE_TYPE. */
  type?: number;
  /** 0 keeps the practice from those who don't own the course. */
  trial?: number;
  isCompleted?: number;
  exerciseId?: number;
  exerciseType?: number;
};

export type SuggestedPractices = {practices?: RecommendedPractice[]};

export const getSuggestPracticesProgress = asyncAction<
  {practiceId: number | string} & Callbacks<SuggestedPractices | undefined>
>(
  'COURSE/GET_SUGGEST_PRACTICES',
  'COURSE/GET_SUGGEST_PRACTICES_SUCCESS',
  'COURSE/GET_SUGGEST_PRACTICES_ERROR',
);
