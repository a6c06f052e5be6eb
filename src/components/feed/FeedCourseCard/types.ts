import type {PracticePost, PracticeQuestion, UserWatchingItem} from '@/api/courses/records';
import type {CoursePracticeDaily, PracticeDay} from '@/api/practice/records';

/** Its id is the text of its week followed by that of its day. */
export type CourseDay = PracticeDay & {id: string};

/** All that the card shows of a day. */
export type FeedCourseDay = CoursePracticeDaily & {
  week?: number;
  day?: number;
  /** The post of the first practice. The newest question belongs to that practice too. */
  postDetail: PracticePost | null;
  postComment: PracticeQuestion | null;
  hasVideo: boolean;
  /** False when the service says that the user sees a part of the course only. */
  isPremium: boolean;
  watching: UserWatchingItem[];
};

export type PanelProps = {
  /** The days of the course. */
  data?: CourseDay[];
  /** The user's own, as the service writes it. Who has none sees the course, and no pregnancy. */
  dueDate?: string | null;
  enable?: boolean;
  dataFetal?: FeedCourseDay;
  active?: CourseDay;
  /** Hears of another day than the selected one. */
  onChange: (day: CourseDay) => void;
  hideArrow?: boolean;
  hideLecture?: boolean;
  hideGif?: boolean;
};
