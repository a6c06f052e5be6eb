/*
 * Renders the owner's page over a fake navigation host and plays the service by hand. The first
 * cases check which course statuses bring the points reminder; the last checks that a course with
 * lessons opens another screen.
 */
import {act, screen} from '@testing-library/react';
import {pushed} from '@/navigation/fakeHost';
import {Screens} from '@/navigation/Screens';
import type {getCoursePracticeInfo} from '@/store/courses/actions';
import {renderScreen} from '@/testing/renderScreen';
import {DailyPracticeCourse} from './DailyPracticeCourse';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/components/loyalty/useBannerContent', () => ({useCourseBannerContent: () => ''}));
// A fixed text in place of the real reminder, so that counting it tells whether the page chose to
// show one.
jest.mock('@/components/loyalty/Reminder', () => ({Reminder: () => 'săn tới 200 điểm'}));

it.each([
  ['no', 0, 0],
  ['a trial of the', 1, 1],
  ['the', 2, 1],
])('promises points to who has %s course', async (_case, status, promises) => {
  const {dispatched} = renderScreen(
    <DailyPracticeCourse componentId="course" courseId={41} courseType={3} />,
  );
  // The page asks for its days as it mounts; the answer is given by calling the success callback
  // that the request carries.
  const asked = dispatched.find(({type}) => type.includes('PRACTICE_INFO')) as ReturnType<
    typeof getCoursePracticeInfo.request
  >;
  await act(async () => asked.payload.callbackSuccess?.(null, {course: {id: 41, status}}));
  screen.getByText('Bài thực hành hôm nay');
  expect(screen.queryAllByText('săn tới 200 điểm')).toHaveLength(promises);
});

it('gives way to the page of a course that has lessons, whatever the service says of its days', async () => {
  // No courseType is passed, so the type comes from this inventory, where the id is the number 9
  // while the prop is the text '9'.
  const state = {courses: {inventory: [{id: 9, type: 1}]}};
  await act(async () => {
    renderScreen(<DailyPracticeCourse componentId="course" courseId="9" />, {state});
  });
  expect(pushed()).toMatchObject([{name: Screens.CourseShowcase, props: {courseId: '9'}}]);
});
