// The records of the home feed, as the service sends them.

import type {PostRecord} from '../posts/records';
import type {PracticeContent} from '../practice/records';
import type {Sent} from '../records';
import type {Query} from '../requestUrl';

/** Lies on a sponsored post; with both `content` and `action` the post is a sponsored article. */
export type AdRecord = Sent<{
  id: number;
  /** A code of ADS_TYPES: the kind of ad, for the reports. */
  type?: number;
  /** A code of ADS_TYPE: where a tap leads. */
  targetType?: number;
  targetId?: number;
  content?: string;
  action?: string;
  url?: string;
}>;

/** A sponsored post and its place in the feed. */
export type AdPlacement = {position?: number | null; post?: PostRecord | null};

export type FeedBanner = Sent<{
  id: number;
  type?: number;
  title?: string;
  image?: string;
  /** 100 opens the address outside the application, 11 inside; any other opens the post editor. */
  endPointType?: number;
  endPointUrl?: string;
  position?: number;
}>;

export type PostRow = {
  type: 'normalPost' | 'videoPost';
  id: number;
  /** The background is for a post that holds nothing but text. */
  data: PostRecord & {colorBackground: string};
};

/** The id is the place of the banners in the feed. */
export type BannerRow = {
  type: 'adBanner';
  id: string;
  data: {id: string; banners: FeedBanner[]};
};

export type FeedRow = PostRow | BannerRow;

export type CourseLesson = Sent<{
  /** Short: it stands in a tab. */
  title?: string;
  /** The lesson of today. */
  active?: boolean;
  /** Asks the service for the card of this lesson. */
  queryParam?: Query;
}>;

export type LessonProgress = Sent<{
  title?: string;
  content?: string;
  /** The width of the filled part of the bar. */
  completion?: number | `${number}%`;
  mark?: number;
}>;

export type Students = Sent<{feature?: {avatar?: string}[]; count?: number}>;

export type CoursePractice = Sent<{
  id: number;
  name?: string;
  /** A code of PRACTICE_TYPE. */
  type?: number;
  content?: PracticeContent;
  isCompleted?: boolean | number;
  post?: {
    id?: number;
    images?: {bigger_url?: string}[];
    videos?: {previewUrl?: string}[];
  };
}>;

/** The course card of the feed. */
export type FeedCourseData = Sent<{
  course?: {
    id: number;
    /** A code of PRACTICE_COURSE_STATUS. */
    status?: number;
    /** A code of COURSE_TYPE. */
    type?: number;
    banner?: string;
    name?: string;
    /** The line that advertises the course, its button, and where that leads. */
    feed_ad_title?: string;
    feed_ad_cta?: string;
    feed_button_url?: string;
  };
  photo?: string;
  title?: string;
  content?: string;
  description?: string;
  /** The child whom an early-childhood course is about. */
  baby?: {id?: number};
  lessons?: CourseLesson[];
  currentProgress?: LessonProgress;
  live?: {students?: Students};
  /** Today's practices; only the first one is shown. */
  practice?: CoursePractice[];
}>;
