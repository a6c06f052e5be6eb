/*
 * Follows the hook through two moments: the first render over the saved inventory, and the one
 * after a list of courses has arrived in the store. Each row gives the saved courses, what the
 * opener knew, the list that arrives, and the name and status expected at both moments.
 */
import {act} from '@testing-library/react';
import type {CourseRecord} from '@/api/courses/records';
import {getUserCoursesSuccess} from '@/store/courses/actions';
import {renderScreenHook} from '@/testing/renderScreen';
import {type Opened, useEnrolment} from './useEnrolment';

const asOwner: CourseRecord = {id: 9, name: 'Sơ sinh', status: 2};
const asTrial: CourseRecord = {id: 9, name: 'Sơ sinh', status: 1};

it.each<[string, CourseRecord[], object, CourseRecord[], unknown[], unknown[]]>([
  ['knows nothing', [], {}, [asOwner], [undefined, undefined], ['Sơ sinh', 2]],
  ['knows nothing, with saved courses', [asOwner], {}, [asOwner], ['Sơ sinh', 2], ['Sơ sinh', 2]],
  [
    'knows better than what was saved',
    [asTrial],
    {courseStatus: 2},
    [asOwner],
    ['Sơ sinh', 2],
    ['Sơ sinh', 2],
  ],
  ['is wrong', [], {courseStatus: 0, courseName: 'Tắm'}, [asOwner], ['Tắm', 0], ['Sơ sinh', 2]],
  [
    'knows a course that is not hers',
    [],
    {courseStatus: 0, courseName: 'Tắm'},
    [],
    ['Tắm', 0],
    ['Tắm', 0],
  ],
])('an opener that %s', (_case, saved, opened, courses, atFirst, inTheEnd) => {
  const {result, store} = renderScreenHook(() => useEnrolment<Opened>({courseId: '9', ...opened}), {
    state: {courses: {inventory: saved}},
  });
  const told = () => [result.current.courseName, result.current.courseStatus];
  expect(told()).toEqual(atFirst);
  // Stands in for the service's answer. In the row that is wrong, the opener's status 0 holds at
  // first, since 0 is a known status, and then gives way to 2.
  act(() => void store.dispatch(getUserCoursesSuccess({courses})));
  expect(told()).toEqual(inTheEnd);
});
