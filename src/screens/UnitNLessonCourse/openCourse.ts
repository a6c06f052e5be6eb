// What the lists of courses do when one is chosen.
import type {CourseRecord} from '@/api/courses/records';
import {selectionOf} from '@/components/course/useCourseInUse';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';

/** Questions and shared results of the screens that follow belong to this course. */
export function selectCourse(course: CourseRecord) {
  Storage.selectedCourseStatistic = selectionOf(course);
}

export const openOnboarding = (courseId: number, title = '') =>
  openTitled(Screens.CourseOnboarding, title, {courseId});

/** A pinned course may be in the inventory twice. */
export const inventoryKey = (course: CourseRecord, index: number) => `${course.id}-${index}`;
