// What the lists of courses do when one is chosen.
import type {CourseRecord} from '@/api/courses/records';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';

/** Questions and shared results of the screens that follow belong to this course. */
export function selectCourse({id, name, banner, groupId, productId, topic}: CourseRecord) {
  Storage.selectedCourseStatistic = {
    courseId: id ?? 0,
    courseName: name ?? undefined,
    courseImage: banner ?? undefined,
    groupId: groupId ?? 0,
    productId: productId ?? 0,
    topic: topic ?? {},
  };
}

export const openOnboarding = (courseId: number, title = '') =>
  openTitled(Screens.CourseOnboarding, title, {courseId});

/** A pinned course may be in the inventory twice. */
export const inventoryKey = (course: CourseRecord, index: number) => `${course.id}-${index}`;
