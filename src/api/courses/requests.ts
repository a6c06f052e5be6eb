// Requests of the courses that a user has or is offered. Each resolves to the whole response, whose
// body is {status, data, msg}, and rejects as the course client does.
import type {AxiosResponse} from 'axios';
import type {ApiResponse} from '../config';
import courseHttpClient from '../courseHttpClient';
import type {FeedCourseData} from '../feed/records';
import type {CoursePracticeDaily, PracticeDayTab} from '../practice/records';
import {listOf} from '../records';
import {pathOf} from '../requestUrl';
import type {
  CourseBannerAd,
  CourseInventory,
  CourseRecord,
  FeedCourseRecord,
  PracticePost,
  PracticeQuestion,
  UserWatchingItem,
} from './records';

type CourseAnswer<Data> = Promise<AxiosResponse<ApiResponse<Data>>>;

export const getCourseV5 = (): CourseAnswer<FeedCourseData> =>
  courseHttpClient.get('v1/feed/courseV5');

export const getCourseV6 = (): CourseAnswer<FeedCourseRecord> =>
  courseHttpClient.get('v1/feed/courseV6');

/** The pinned course stands first, also when the list has it further down. */
export const coursesOf = (inventory?: CourseInventory | null): CourseRecord[] => [
  ...(inventory?.stickyCourse ? [inventory.stickyCourse] : []),
  ...listOf(inventory?.courses),
];

type Inventory = CourseInventory & {courses: CourseRecord[]};

/** Its body holds `data` alone, and `courses` includes the pinned course. */
export async function getInventoryV3(): Promise<AxiosResponse<{data: Inventory}>> {
  const response = await courseHttpClient.get<ApiResponse<CourseInventory> | string>(
    'courses/inventoryV3',
  );
  if (typeof response.data === 'string') throw new Error('The inventory is not JSON');
  const inventory = response.data?.data;
  return {...response, data: {data: {...inventory, courses: coursesOf(inventory)}}};
}

export const getCourseDetail = (courseId?: number): CourseAnswer<CourseRecord> =>
  courseHttpClient.get(pathOf`course/${courseId}/unitV2`);

/** The days of a course, for the strip on which a user moves between them. */
export const getPregnantAssistant = (courseId: number): CourseAnswer<PracticeDayTab> =>
  courseHttpClient.get(pathOf`courses/${courseId}/scrollbarItems`);

type DayOfCourse = {week?: number; day?: number; courseId?: number};

export const getPregnantAssistantDetail = (day: DayOfCourse): CourseAnswer<CoursePracticeDaily> =>
  courseHttpClient.get(pathOf`courses/${day.courseId}/practiceDailyV2`, {params: day});

export const getCourseWatching = (courseId?: number): CourseAnswer<UserWatchingItem[]> =>
  courseHttpClient.get(pathOf`courses/${courseId}/user_watching`);

export const getPostDetail = (postId: number): CourseAnswer<PracticePost> =>
  courseHttpClient.get(pathOf`v1/posts/${postId}`);

/** The newest question about a practice. */
export const getCommentLecture = (practiceId: number): CourseAnswer<{posts?: PracticeQuestion[]}> =>
  courseHttpClient.get(pathOf`practice/${practiceId}/q_a?limit=1&offset=0`);

export const getBannerCourseAds = (courseId?: number): CourseAnswer<CourseBannerAd[]> =>
  courseHttpClient.get(pathOf`course/${courseId}/ads`);

/** The films that stand in for a locked practice. */
export const getVideoCourseAds = <VideoAd>(courseId?: number): CourseAnswer<VideoAd[]> =>
  courseHttpClient.get(pathOf`v1/courses/${courseId}/video-ads`);
