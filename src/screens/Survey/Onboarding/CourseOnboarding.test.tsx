import {screen} from '@testing-library/react';
import {initializeStore} from '@/store';
import {slicesRestored} from '@/store/reducer';
import {renderScreen} from '@/testing/renderScreen';
import {CourseOnboarding} from './CourseOnboarding';

jest.mock('./HeroBanner', () => ({HeroBanner: () => null}));
jest.mock('./TrialCourses', () => ({TrialCourses: () => 'The trial'}));
jest.mock('./PremiumCourseContents', () => ({PremiumCourseContents: () => null}));

const dueDate = '2027-05-01';
const child = {id: 1};

it.each([
  ['the due date', 31, {children: [child]}, 'Nhập thông tin thai nhi'],
  ['nothing of an expecting mother', 31, {pregnant: {dueDate}}, 'The trial'],
  ['the child', 41, {pregnant: {dueDate}}, 'Nhập thông tin con'],
  ["nothing of a child's mother", 46, {children: [child]}, 'The trial'],
])('asks for %s before course %i', (_asked, courseId, family, shown) => {
  const store = initializeStore();
  const userAssistant = {children: [], pregnant: {}, posts: [], displayablePostIds: [], ...family};
  store.dispatch(slicesRestored({userAssistant} as never));
  renderScreen(<CourseOnboarding componentId="own" courseId={courseId} />, {store});
  expect(screen.getByText(shown)).toBeTruthy();
});
