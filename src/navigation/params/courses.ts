// The props of the screens of courses and lessons.
import type {Id} from '@/api/records';
import type {Screens} from '../Screens';
import type {WebPage} from './shared';

type Lesson = {lessonId: Id; courseId: Id; postType?: number; unitId?: Id; courseName?: string};

export type CoursesParams = {
  [Screens.WebViewTutorSchedule]: WebPage;
  [Screens.CourseShowcase]: {courseId: Id; courseType: number};
  [Screens.CourseLessonPost]: Lesson & {courseVemaloId?: Id};
  [Screens.CourseLessonVideo]: Lesson & {courseVemaloId: Id};
};
