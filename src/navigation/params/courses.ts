// The props of the screens of courses and lessons.
import type {FeedCourseRecord} from '@/api/courses/records';
import type {Id} from '@/api/records';
import type {HandedOverState} from '@/components/video/ContextVideo/types';
import type {WatchClock} from '@/components/video/ContextVideo/WatchClock';
import type {Screens} from '../Screens';
import type {NoParams, WebPage} from './shared';

type Lesson = {
  lessonId: Id;
  courseId: Id;
  courseVemaloId?: Id;
  postType?: number;
  unitId?: Id;
  courseName?: string;
  /** What the opener knows. The lesson asks the service for it. */
  courseStatus?: number;
};

export type CoursesParams = {
  [Screens.CourseV2]: {isTabRoot?: boolean};
  [Screens.CourseList]: NoParams;
  [Screens.CourseShowcase]: {courseId: Id; courseType: number};
  [Screens.CourseFolders]: {courseId: Id; courseType?: number; courseStatus?: number};
  [Screens.CourseLessonPost]: Lesson;
  [Screens.CourseLessonVideo]: Lesson;
  [Screens.ModalVideoContextLandscape]: {
    videoUrl: string;
    currentTime?: number;
    callbackToggleFullscreen?: (position: number, state: HandedOverState) => void;
    /** Counts what is watched here for the player that opened it. */
    clock?: WatchClock;
    disableToggleFullscreen?: boolean;
  };
  [Screens.WebViewRegisterTrialCourse]: WebPage & {
    courseId?: Id | null;
    courseStatus?: number | null;
    /** A value of REGISTER_TRIAL_COURSE_SOURCE. */
    source?: string;
    postId?: Id | null;
    practiceId?: Id | null;
    /** Without it the page can't order the course. */
    vemaloProductId?: number | null;
  };
  [Screens.WebViewTutorSchedule]: WebPage;
  [Screens.StudentQnASupport]: NoParams;
  [Screens.FeedCourseDetail]: {data?: FeedCourseRecord};
};
