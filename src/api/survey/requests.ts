// What the onboarding and the trial of a course ask of the service.

import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import type {CoursePracticeDaily} from '../practice/records';
import type {Id} from '../records';
import {request} from '../request';
import {getRequestUrl, type Query} from '../requestUrl';
import type {
  CourseInfoRecord,
  DataAnswer,
  LessonGroupRecord,
  TrialExercise,
  TrialExerciseDetail,
} from './records';

type Answer<Data> = ApiResponse<Data | null | undefined>;

/** The public side of a course: its banners, and more that the screens keep as it is. */
export const getInfoCourseReal = (courseId: Id) =>
  request<Answer<CourseInfoRecord>>(
    getRequestUrl(url.course31, {parentId: courseId, action: 'info'}),
  );

export const getInfoCourseTrial = (courseId: Id) =>
  request<Answer<TrialExercise[]>>(
    getRequestUrl(url.course31, {parentId: courseId, action: 'trialExercises'}),
  );

export const getInfoListLesson = (courseId: Id) =>
  request<Answer<LessonGroupRecord[]>>(
    getRequestUrl(url.course31, {parentId: courseId, action: 'list-lessons'}),
  );

/** Says among other things how the user is enrolled in the course. */
export const getPraticeCourseInfo = (courseId: Id) =>
  request<Answer<CoursePracticeDaily>>(
    getRequestUrl(url.courses, {parentId: courseId, action: url.practiceDailyV2}),
  );

export const getTrialExercises = (exerciseId: Id) =>
  request<Answer<TrialExerciseDetail>>(getRequestUrl(url.trialExercises, {parentId: exerciseId}));

/** The same read, under the name by which the modals know it. */
export const getSurvey = getTrialExercises;

export const postSurvey = (exerciseId: Id, dataAnswer: DataAnswer) =>
  request(
    getRequestUrl(url.trialExercises, {parentId: exerciseId, partial: url.submitAnswer}),
    'POST',
    {dataAnswer},
  );

export type BearingStatus = {title?: string; description?: string; hook?: string};

/** What the service has to say about a due date or a birthday, "DD-MM-YYYY". */
export async function getInfoBearingStatus(query: {type: 'pregnancy' | 'infancy'; date: string}) {
  const address = getRequestUrl(url.onBoardingInfoBearingStatus, null, query);
  const {data} = await request(address);
  return data as BearingStatus | null | undefined;
}

/** An empty result means no: the code was not sent, or is not the right one. */
async function ask(path: string, query: Query): Promise<unknown> {
  const {status, data} = await request(getRequestUrl(path, null, query));
  return status === 0 ? undefined : data;
}

export const sendOnBoardingOTP = (query: {phone: string}) => ask(url.onBoardingSendOTP, query);

/** The token is the code that the user typed. */
export const verifyOnBoardingOTP = (query: {token: string}) => ask(url.onBoardingVerifyOTP, query);
