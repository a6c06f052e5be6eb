// Reads of a course's folders and study plan. Each resolves to the answer's data alone, which is
// missing after a refusal, and rejects as `request` does.
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {answered} from '../envelope';
import type {Id} from '../records';
import {request} from '../request';
import {getRequestUrl, type Query} from '../requestUrl';
import type {CourseFolder} from './records';

const dataOf = async <Data>(address: string) =>
  answered(await request<ApiResponse<Data | null> | undefined>(address))?.data ?? undefined;

const ofCourse = (courseId: Id | undefined, action: string, query?: Query | null) =>
  getRequestUrl(url.dailyCourse, {parentId: courseId, action}, query);

export const fetchCourseFolders = (courseId?: Id) =>
  dataOf<CourseFolder[]>(ofCourse(courseId, url.folders));

/** The filter of the study plan; `active` is the query that is selected at first. */
export const fetchCourseFilters = <Filter = {active?: Query}>(courseId?: Id) =>
  dataOf<{filter?: Filter}>(ofCourse(courseId, url.courseFilter));

export const fetchDataPractice = <Practice>(courseId?: Id, query?: Query | null) =>
  dataOf<{course?: {banner?: string}; practices?: Practice[]}>(
    ofCourse(courseId, url.practiceData, query),
  );

export const fetchCustomerService = () =>
  dataOf<{link?: string}>(getRequestUrl('v1/customerService'));
