import type {CourseLessonRecord} from '@/api/courses/records';
import {PRACTICE_COURSE_STATUS} from '@/config/constants/courses';

/** A lesson without `lessonTrial` leaves the decision to its video; null there counts as 0. */
export function isLessonLocked({lessonTrial, post}: CourseLessonRecord, courseStatus?: number) {
  if (courseStatus === undefined || courseStatus >= PRACTICE_COURSE_STATUS.own) return false;
  const isClosed = lessonTrial !== undefined && (lessonTrial ?? 0) < 1;
  return isClosed || (post?.video?.videoTrial ?? 0) < 1;
}
