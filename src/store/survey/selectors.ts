// The store keeps the trial list and the banners of one course; another course must not show them.
import type {Id} from '@/api/records';
import type {CoursesState} from '../courses/slice';

type State = {courses: CoursesState};

export const selectTrialExercises = ({courses}: State, courseId: Id) =>
  courses.trailCourseId === Number(courseId) ? courses.trailCourseData : undefined;

export const selectCourseInfo = ({courses}: State, courseId: Id) =>
  courses.realCourseId === Number(courseId) ? courses.realCourseData : undefined;
