// Requests of the courses that a user has or is offered. Each resolves to the whole response, whose
// body is {status, data, msg}, and rejects as the course client does.
import type {AxiosResponse} from 'axios';
import type {ApiResponse} from '../config';
import courseHttpClient from '../courseHttpClient';

type CourseAnswer<Data> = Promise<AxiosResponse<ApiResponse<Data>>>;

/** The course that the feed shows to the user. */
export type FeedCourseData = {
  course?: {
    id?: number;
    name?: string;
    banner?: string;
    feed_ad_title?: string;
    feed_ad_cta?: string;
    feed_button_url?: string;
  };
};

export const getCourseV5 = (): CourseAnswer<FeedCourseData> =>
  courseHttpClient.get('v1/feed/courseV5');

export const getInventoryV3 = (): CourseAnswer<{courses?: {id: number}[]}> =>
  courseHttpClient.get('courses/inventoryV3');

/** A day of a practice course. */
export type PracticeDay = {
  title?: string;
  queryParam?: {week?: number; day?: number};
  /** Set on today. */
  active?: boolean | number;
};

/** The days of a course, for the strip on which a user moves between them. */
export const getPregnantAssistant = (courseId: number): CourseAnswer<{items?: PracticeDay[]}> =>
  courseHttpClient.get(`courses/${courseId}/scrollbarItems`);

/** What a day of a practice course brings. */
export type CoursePracticeDaily = {
  /** The headline of the week or the day. */
  title?: string;
  /** The unborn child in that week. */
  photo?: string;
  content?: string;
  /** How tall and heavy a child of that age is. */
  description?: string;
  /** Centimetres and grams. */
  pregnancyInfo?: {height?: number; weight?: number};
  course?: {
    id?: number;
    /** A code of PRACTICE_COURSE_STATUS. */
    status?: number;
    totalStudent?: number;
    numberLike?: number;
    numberComment?: number;
    defaultPracticeCover?: string;
    babyImage?: string;
  };
  practices?: {
    id?: number;
    name?: string;
    /** A code of PRACTICE_TYPE. */
    type?: number;
    content?: {postId?: number};
  }[];
};

type DayOfCourse = {week?: number; day?: number; courseId?: number};

export const getPregnantAssistantDetail = (day: DayOfCourse): CourseAnswer<CoursePracticeDaily> =>
  courseHttpClient.get(`courses/${day.courseId}/practiceDailyV2`, {params: day});

/** Somebody who is in the course now, and what she is doing there. */
export type UserWatchingItem = {id: number; name?: string; action?: string};

export const getCourseWatching = (courseId?: number): CourseAnswer<UserWatchingItem[]> =>
  courseHttpClient.get(`courses/${courseId}/user_watching`);

/** The post that a practice was published with. */
export type PracticePost = {id?: number; images?: {url?: string}[]};

export const getPostDetail = (postId: number): CourseAnswer<PracticePost> =>
  courseHttpClient.get(`v1/posts/${postId}`);

export type PracticeQuestion = {user?: {avatar?: string; name?: string}; content?: string};

/** The newest question about a practice. */
export const getCommentLecture = (practiceId: number): CourseAnswer<{posts?: PracticeQuestion[]}> =>
  courseHttpClient.get(`practice/${practiceId}/q_a`, {params: {limit: 1, offset: 0}});

/** The course that the feed advertises, with its post. */
export type AdvertisedCourse = {
  course?: {
    id?: number;
    name?: string;
    banner?: string;
    userBought?: boolean | number;
    totalStudent?: number;
    feedAdTitle?: string;
    feedAdCta?: string;
    feed_button_url?: string;
  };
  post?: PracticePost & {title?: string; numberLike?: number; numberComment?: number};
};

export const getCourseV6 = (): CourseAnswer<AdvertisedCourse> =>
  courseHttpClient.get('v1/feed/courseV6');
