import type {FeedCourseData, PracticeDay} from '@/api/courses/requests';
import type {FeedRow, PostRow} from '@/api/feed/records';

export type CourseHead = {
  courseData?: FeedCourseData;
  /** The days of the course. */
  assistantItems?: (PracticeDay & {id: string})[];
  /** Which look of the course card the user gets. */
  configFeedCourse: string;
};
/** The card of the user's course, above the posts of the community. */
export type CourseRow = {id: 999999; type: 'feedCourse'; data: CourseHead};
export type DisplayedRow = FeedRow | CourseRow;

export const isPost = (row: DisplayedRow | undefined): row is PostRow =>
  row?.type === 'normalPost' || row?.type === 'videoPost';

/** A post that comes on two pages shows once, at its first place. */
export function withoutRepeats(rows: readonly FeedRow[]): FeedRow[] {
  const ids = new Set<FeedRow['id']>();
  return rows.filter(({id}) => !ids.has(id) && ids.add(id));
}
