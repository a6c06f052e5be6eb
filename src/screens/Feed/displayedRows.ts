import type {FeedCourseData, FeedRow, PostRow} from '@/api/feed/records';
import type {PracticeDay} from '@/api/practice/records';

export type CourseHead = {
  courseData?: FeedCourseData;
  /** The days of the course. */
  assistantItems?: (PracticeDay & {id: string})[];
  /** Which look of the course card the user gets. */
  configFeedCourse: string;
};
/** The card of the user's course, above the posts of the community. */
type CourseRow = {id: 999999; type: 'feedCourse'; data: CourseHead};
export type DisplayedRow = FeedRow | CourseRow;

export const isPost = (row: DisplayedRow | undefined): row is PostRow =>
  row?.type === 'normalPost' || row?.type === 'videoPost';
