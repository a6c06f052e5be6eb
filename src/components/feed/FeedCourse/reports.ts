// The analytics events of the course cards. All values but flags go out as texts.
import {PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {logEvent} from '@/platform/analytics';
import {Storage} from '@/session/Storage';

/** How the first card writes a value; the later ones write a missing one as "undefined". */
export const textOf = (value: unknown) => String(value ?? '');

export const ownsNothing = (courseStatus?: number | null) =>
  (courseStatus ?? 0) < PRACTICE_COURSE_STATUS.own;

/** What the list around a card can say that the user sees. */
export type Sighting = 'feed_practice_impression' | 'feed_practice_view';

type CardReport = {
  courseId?: number | null;
  courseStatus?: number | null;
  /** Says how far the pregnancy or the child is. */
  title?: string | null;
  postId?: number | null;
};

/** Who doesn't own the course is reported twice, first by an event of her own. */
export function reportCard(
  event: Sighting | 'feed_practice_click',
  {courseId, courseStatus, title, postId}: CardReport,
  write = textOf,
) {
  const isTrial = ownsNothing(courseStatus);
  const details = {
    User_ID: write(Storage.user?.id),
    Course_id: write(courseId),
    preg_date: write(title),
    post_id: write(postId),
    Course_status: isTrial ? 'trial' : 'paid',
  };
  if (isTrial) logEvent(`${event}_trial_user`, details);
  logEvent(event, details);
}

export const familyFlags = () => ({
  has_baby: Boolean(Storage.user?.babies?.length),
  is_pregnant: Boolean(Storage.user?.userPregnancy),
});

export const reportRegistration = (
  {courseId, postId}: {courseId?: number | null; postId?: number | string | null},
  write = textOf,
) =>
  logEvent('Feedcourse_trial_register_button_click', {
    User_ID: write(Storage.user?.id),
    Course_id: write(courseId),
    post_id: write(postId),
    ...familyFlags(),
  });

type PracticeReport = {
  practiceId: number;
  courseId: number;
  courseStatus?: number | null;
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
