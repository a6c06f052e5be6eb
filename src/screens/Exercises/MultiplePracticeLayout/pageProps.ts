import type {LessonPractice} from '@/api/exercises/records';
import type {Id} from '@/api/records';

export type PracticePageProps = {
  practice: LessonPractice;
  /** A page loads its content when it is first the one in view. */
  active: boolean;
  courseId?: Id;
  courseStatus?: number;
  onPressNext: () => void;
};

/** When the lesson is handed in, it calls what its questions have put into `handIns`. */
export type ExercisePageProps = PracticePageProps & {handIns: Set<() => void>};
