// The props of the screens of exercises and tests.
import type {LeadProduct} from '@/api/courses/records';
import type {
  ExerciseContainerInfo,
  ExerciseLogRecord,
  ExerciseStatistic,
  TestLeaderboard,
} from '@/api/exercises/records';
import type {Id} from '@/api/records';
import type {Screens} from '../Screens';

/** An id or a code that comes from a push message is a text. */
export type ExerciseProps = {
  exerciseId: Id;
  /** A code of EXERCISE_TYPE. It chooses where the attempt goes; the pages follow the record. */
  exerciseType: Id;
  courseId?: Id;
  lessonId?: Id;
  unitId?: Id;
  /** The daily practice that the attempt completes. */
  practiceId?: Id;
  courseStatus?: number;
  isPremiumLocked?: boolean;
  /**
   * Hears of a stored attempt: its id and whether it has passed. Of a daily practice it hears the
   * mark in place of the id, and of a placement test only the service's answer.
   */
  onSubmitCallback?(outcome: unknown, passed?: boolean | null): void;
};

export type ExercisesParams = {
  [Screens.MultipleResourceLayout]: ExerciseProps;
  [Screens.MultiplePracticeLayout]: {
    lessonId?: Id | null;
    courseId?: Id;
    courseType?: number;
    courseStatus?: number;
  };
  [Screens.ModalSubmitTest]: {onSubmitTest?: () => void; onPressSkip?: () => void};
  /** `onPause` switches between paused and running. */
  [Screens.ModalStopTest]: {onPause?: () => void};
  [Screens.Exercises]: {
    level: 'course' | 'unit' | 'lesson';
    levelName?: string | null;
    exerciseType: number;
    courseId?: Id;
    unitId?: Id;
    lessonId?: Id;
    courseStatus?: number;
  };
  [Screens.ResultTest]: {
    exerciseLogId: Id;
    exerciseId: Id;
    exerciseType: number;
    resultName?: string;
  };
  [Screens.ShareCourse]: {
    /** A value of COURSE_SHARE_TYPE. It tells which of the records the data is. */
    shareType: string;
    shareData?: ExerciseLogRecord | TestLeaderboard | ExerciseStatistic;
    exerciseContainerInfo?: ExerciseContainerInfo;
  };
  [Screens.ModalSubmitLead]: {
    saleInfo?: LeadProduct | null;
    courseId?: Id | null;
    courseStatus?: number | null;
    /** The days that are left of the course's free period. */
    numberOfDayLeft?: number | null;
    /** `opener` is the component id of the screen below. */
    onSubmitLead?: (opener: string | undefined, isSent: boolean, error?: unknown) => void;
  };
  [Screens.CourseActivateSuccess]: {
    title?: string;
    desc?: string;
    textContinue?: string;
    /** It is not called when the user goes to her courses. */
    callback?: () => void;
    /** The product screen that led here. */
    componentIdProductDetail?: string;
  };
  [Screens.ModalOrderSuccess]: {
    courseName?: string;
    courseImage?: string;
    price?: number;
    name?: string;
    phone?: string;
    address?: string;
    onBack?: () => void;
    onComplete?: () => void;
  };
};
