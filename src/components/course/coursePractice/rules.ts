// What the pages and rows of the practice courses decide by.

import type {Id} from '@/api/records';
import {
  COURSE_TYPE,
  FULL_PREGNANCY_COURSE_ID,
  PRACTICE_COURSE_STATUS,
} from '@/config/constants/courses';

type Code = number | null | undefined;

/** Owners and users of the free edition see everything, and may ask the experts. */
export const hasFullAccess = (courseStatus: Code) =>
  (courseStatus ?? 0) > PRACTICE_COURSE_STATUS.trial;

/** `trial` is set on the practices that are open to everybody. */
export const isPracticeLocked = (courseStatus: Code, trial: Code) =>
  !trial && !hasFullAccess(courseStatus);

/** A course that was opened by a link has no type, and offers them too. */
export function hasStatistics(courseId: Id, courseType?: number) {
  if (courseType === COURSE_TYPE.pregnancyPractice) {
    return Number(courseId) === FULL_PREGNANCY_COURSE_ID;
  }
  return (courseType ?? 0) < COURSE_TYPE.earlyChildhood;
}

/** One to three stars for a mark from 0 to 100. */
export const getRating = (mark: number) => (mark < 30 ? 1 : mark < 70 ? 2 : 3);

/** Rounded down. The small addend keeps 0.29 from turning into 28. */
export const percentText = (ratio: number) => `${Math.floor(ratio * 100 + 1e-9)}%`;

/** What every event about a practice says. */
export const practiceTraits = (practiceId?: Id | null, courseId?: Id | null, status?: Code) => ({
  practice_id: String(practiceId ?? 0),
  course_id: String(courseId ?? 0),
  status: String(status ?? 0),
});
