/*
 * Checks which course the hook gives for an exercise. The inventory holds course 9 alone, so id 9
 * must come back in full from there, id 52 as a bare id, and a missing id must give the stored
 * selection.
 */
import {type SelectedCourse, Storage} from '@/session/Storage';
import {renderScreenHook} from '@/testing/renderScreen';
import {useCourseInUse} from './useCourseInUse';

const community = {groupId: 809, productId: 209, topic: {id: 201}};
const own = {courseId: 9, courseName: 'Tắm bé', ...community};
const other = {courseId: 13, groupId: 813};

it.each<[string, string | undefined, SelectedCourse, SelectedCourse]>([
  ['opened over another course', '9', other, own],
  ['after another course has closed', '9', {}, own],
  ['of a course that she does not have', '52', other, {courseId: 52}],
  ['that names no course', undefined, other, other],
])('finds the course of an exercise %s', (_case, courseId, selected, found) => {
  // Set before the render, because the hook reads it while it renders.
  Storage.selectedCourseStatistic = selected;
  const inventory = [{id: 9, name: 'Tắm bé', ...community}];
  const {result} = renderScreenHook(() => useCourseInUse(courseId), {
    state: {courses: {inventory}},
  });
  expect(result.current).toEqual(found);
});
