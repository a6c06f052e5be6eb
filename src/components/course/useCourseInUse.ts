import {useSelector} from 'react-redux';
import type {CourseRecord} from '@/api/courses/records';
import type {Id} from '@/api/records';
import {type SelectedCourse, Storage} from '@/session/Storage';
import type {RootState} from '@/store';

export const selectionOf = (course: CourseRecord): SelectedCourse => ({
  courseId: course.id ?? 0,
  courseName: course.name ?? undefined,
  courseImage: course.banner ?? undefined,
  groupId: course.groupId ?? 0,
  productId: course.productId ?? 0,
  topic: course.topic ?? {},
});

/**
 * The course that an exercise or a result belongs to. The selected one may be another: a push or a
 * card opens exercises over any course.
 */
export function useCourseInUse(courseId?: Id): SelectedCourse {
  const id = Number(courseId);
  const own = useSelector((state: RootState) =>
    state.courses.inventory.find(course => course.id === id),
  );
  if (own) return selectionOf(own);
  const selected = Storage.selectedCourseStatistic ?? {};
  return !id || selected.courseId === id ? selected : {courseId: id};
}
