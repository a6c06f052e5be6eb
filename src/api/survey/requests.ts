// What the onboarding and the trial of a course read from the service.

import {url} from '../endpoints';
import type {Id} from '../records';
import {request} from '../request';
import {getRequestUrl, type Query} from '../requestUrl';

/** The public side of a course: its banners, and more that the screens keep as it is. */
export const getInfoCourseReal = (courseId: Id) =>
  request(getRequestUrl(url.course31, {parentId: courseId, action: 'info'}));

export const getInfoCourseTrial = (courseId: Id) =>
  request(getRequestUrl(url.course31, {parentId: courseId, action: 'trialExercises'}));

export const getInfoListLesson = (courseId: Id) =>
  request(getRequestUrl(url.course31, {parentId: courseId, action: 'list-lessons'}));

/** Says among other things how the user is enrolled in the course. */
export const getPraticeCourseInfo = (courseId: Id) =>
  request(getRequestUrl(url.courses, {parentId: courseId, action: url.practiceDailyV2}));

export const getTrialExercises = (exerciseId: Id) =>
  request(getRequestUrl(url.trialExercises, {parentId: exerciseId}));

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
