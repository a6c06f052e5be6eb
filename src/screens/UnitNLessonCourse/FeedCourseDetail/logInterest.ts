import {userTraits} from '@/analytics/userTraits';
import type {FeedCourseRecord} from '@/api/courses/records';
import {logEvent} from '@/platform/analytics';

/** Records that the user wanted more of the advertised course. */
export const logInterest = (
  event: string,
  {course}: FeedCourseRecord,
  extra?: Record<string, string>,
) => logEvent(event, {...userTraits(), Course_id: String(course?.id), ...extra});
