// The props of the screens of daily practice.
import type {ReactNode} from 'react';
import type {ExerciseLogRecord} from '@/api/exercises/records';
import type {PostRecord} from '@/api/posts/records';
import type {AssistantCourse} from '@/api/practice/records';
import type {Id} from '@/api/records';
import type {QuestionSubject} from '@/components/course/commentary/types';
import type {Screens} from '../Screens';
import type {CoursePractice, WebPage} from './shared';

export type PracticeParams = {
  [Screens.DailyPracticeCourse]: {courseId: Id; courseType?: number};
  [Screens.DailyPracticeCourseV2]: {courseId: Id; courseType: number; practiceId?: Id};
  /** Without `course`, the week of the user's pregnancy takes the place of `week`. */
  [Screens.PregnancyPracticeStatistic]: {week?: number; course?: AssistantCourse};
  [Screens.DailyPracticeDetail]: CoursePractice & {
    /** What a notification says of the practice. It fills what the service's record lacks. */
    announced?: {type?: number; exerciseId?: number; exerciseType?: number; url?: string};
  };
  [Screens.DailyPracticeArticleAudio]: CoursePractice & WebPage;
  [Screens.DailyPracticeFolder]: {
    folderId: Id;
    courseId: Id;
    courseType?: number;
    courseStatus?: number;
  };
  [Screens.PracticeResults]: {
    /** Nothing is loaded without it. */
    isShowResult?: boolean;
    resultLog?: ExerciseLogRecord | null;
    exerciseId?: Id;
    exerciseType?: number;
  };
  [Screens.SharePractice]: {
    /** The card that is posted as a picture. */
    shareComponent?: ReactNode;
    /** A value of COURSE_SHARE_TYPE. */
    shareType?: string;
    topic?: {id?: number | null; name?: string | null};
    productId?: number;
    groupId?: number;
    courseId?: Id;
    lessonId?: Id;
    unitId?: Id;
  };
  [Screens.CommentaryPostShowcase]: QuestionSubject & {courseStatus?: number | null};
  [Screens.CommentShowcase]: {post?: Partial<PostRecord>; focusInput?: boolean};
  [Screens.ModalConfirmCompletePractice]: {
    title?: string;
    completeText?: string;
    onComplete?: () => void;
    /** Adds the button "Để sau". */
    onBack?: () => void;
  };
  [Screens.ModalWarningPregnancyPractice]: {
    /** 1 warns before a practice, any other after it. */
    type?: number;
    warning?: string;
    /** Called by the first button. */
    onConfirm?: () => void;
    /** Called by the second button. */
    onBack?: () => void;
  };
  [Screens.ModalPracticeSuccessAd]: {
    practiceId?: Id | null;
    courseId?: Id | null;
    courseName?: string | null;
    courseStatus?: number | null;
    vemaloProductId?: number | null;
  };
};
