import type {Id} from '@/api/records';

/** What the boxes of a course know about it, and hand on to the screens that they open. */
export type InCourse = {
  courseId: Id;
  courseName?: string;
  /** A code of PRACTICE_COURSE_STATUS. */
  courseStatus?: number;
  /** The id under which the course's videos are played. */
  courseVemaloId?: Id;
};
