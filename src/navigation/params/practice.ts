// The props of the screens of daily practice.
import type {Id} from '@/api/records';
import type {Screens} from '../Screens';
import type {CoursePractice, WebPage} from './shared';

export type PracticeParams = {
  [Screens.DailyPracticeCourse]: {courseId: Id; courseType?: number};
  [Screens.DailyPracticeCourseV2]: {courseId: Id; courseType: number; practiceId?: Id};
  [Screens.DailyPracticeDetail]: CoursePractice;
  [Screens.DailyPracticeArticleAudio]: CoursePractice & WebPage;
};
