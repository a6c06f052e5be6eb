// What the service sends for the course card.
import type {DimensionValue} from 'react-native';
import type {Query} from '@/api/requestUrl';
import type {PracticeContent} from '@/components/DailyPracticePost/PracticePostItemMedia';

export type CourseLesson = {
  /** Short: it stands in a tab. */
  title?: string;
  /** The lesson of today. */
  active?: boolean;
  /** Asks the service for the card of this lesson. */
  queryParam?: Query;
};

export type LessonProgress = {
  title?: string;
  content?: string;
  /** The width of the filled part of the bar. */
  completion?: DimensionValue;
  mark?: number;
};

export type Students = {feature?: {avatar?: string}[]; count?: number};

export type CoursePractice = {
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
};

export type FeedCourseData = {
  course?: {
    id: number;
    /** A code of PRACTICE_COURSE_STATUS. */
    status?: number;
    /** A code of COURSE_TYPE. */
    type: number;
    banner?: string;
    name?: string;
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
  /** Of today; only the first one is shown. */
  practice?: CoursePractice[];
};
