// A row and the pinned card lead to the onboarding by different rules.
import {logUserInfo} from '@/analytics/events';
import type {CourseRecord} from '@/api/courses/records';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {
  COURSE_TYPE,
  FULL_PREGNANCY_COURSE_ID,
  PRACTICE_COURSE_STATUS,
} from '@/config/constants/courses';
import {directToCourseListing} from '@/navigation/routing/courses';
import {openOnboarding, selectCourse} from '../openCourse';

/**
 * What differs between the two callers: the field that counts as status, the test for an
 * onboarding, and the practice id handed on.
 */
type Way = {status?: number | null; hasOnboarding: boolean; practiceId?: number};

/**
 * A missing status counts as none. The course is selected and the click logged before either
 * screen opens, so both ways share these steps.
 */
function open(course: CourseRecord, way: Way) {
  const id = course.id ?? 0;
  const status = way.status ?? PRACTICE_COURSE_STATUS.none;
  selectCourse(course);
  logUserInfo(FIREBASE_LOG_EVENT.courseContentClick, {
    course_id: String(id),
    status: String(status),
  });
  // An owned course skips the onboarding even if it has one.
  if (way.hasOnboarding && status !== PRACTICE_COURSE_STATUS.own)
    openOnboarding(id, 'KHÓA HỌC THAI GIÁO');
  else directToCourseListing(id, course.type ?? 0, way.practiceId, status);
}

export const openRow = (course: CourseRecord) =>
  open(course, {
    status: course.status,
    hasOnboarding: course.type === COURSE_TYPE.pregnancyPractice,
    practiceId: 0,
  });

/**
 * For a normal course the trial field takes the place of the status, in the log as well as in the
 * routing.
 */
export const openPinned = (course: CourseRecord) =>
  open(course, {
    status: course.type === COURSE_TYPE.normal ? course.trial : course.status,
    hasOnboarding: course.id === FULL_PREGNANCY_COURSE_ID,
  });
