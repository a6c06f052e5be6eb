// The analytics events of the course card. All values go out as texts.
import {PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {logEvent} from '@/platform/analytics';
import {Storage} from '@/session/Storage';

export const textOf = (value: unknown) => String(value ?? '');

export const ownsNothing = (courseStatus = 0) => courseStatus < PRACTICE_COURSE_STATUS.own;

type CardEvent = 'feed_practice_impression' | 'feed_practice_view' | 'feed_practice_click';
type CardReport = {
  courseId?: number;
  courseStatus?: number;
  /** Says how far the pregnancy or the child is. */
  title?: string;
  postId?: number;
};

/** Who doesn't own the course is reported twice, first by an event of her own. */
export function reportCard(event: CardEvent, {courseId, courseStatus, title, postId}: CardReport) {
  const isTrial = ownsNothing(courseStatus);
  const details = {
    User_ID: textOf(Storage.user?.id),
    Course_id: textOf(courseId),
    preg_date: textOf(title),
    post_id: textOf(postId),
    Course_status: isTrial ? 'trial' : 'paid',
  };
  if (isTrial) logEvent(`${event}_trial_user`, details);
  logEvent(event, details);
}

type PracticeReport = {
  practiceId: number;
  courseId: number;
  courseStatus?: number;
  boxName: 'feed_lecture' | 'feed_check_list';
};

export const reportPractice = (
  event: 'practice_item_impression' | 'practice_item_click',
  {practiceId, courseId, courseStatus, boxName}: PracticeReport,
) =>
  logEvent(event, {
    course_id: textOf(courseId),
    practice_id: textOf(practiceId),
    status: textOf(courseStatus),
    box_name: boxName,
  });
