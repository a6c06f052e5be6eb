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
