// Props that screens of several areas read.
import type {OnPracticeSubmit, PracticeDay} from '@/api/practice/records';
import type {Id} from '@/api/records';

/** What a list says about the item that opens a screen; the screen reports it with its events. */
export type Traits = Record<string, unknown>;

/** A screen that reads nothing from its opener. An empty record type would accept any props. */
export type NoParams = {noParams?: never};

export type WebPage = {uri: string};

/** What a list of practices hands to the screen of the one that it opens. */
export type CoursePractice = {
  courseId?: Id;
  practiceId?: Id;
  /** A code of PRACTICE_COURSE_STATUS. */
  courseStatus?: number;
  isCompleted?: boolean;
  /** What she has reached in it so far, from 0 to 100. */
  mark?: number;
  isPremiumLocked?: boolean;
  /** The week of the selected day, today's tab, and the selected tab. */
  currentWeek?: number;
  pregDate?: PracticeDay;
  pregDateActive?: PracticeDay;
  onSubmitCallback?: OnPracticeSubmit;
  [parameter: string]: unknown;
};

/** The place in a video, in seconds, at which the next player of the same post goes on. */
export type SharedPosition = {
  timeVideo?: {current: number};
  /** Hears how far the video has played. */
  getTimeVideo?: (seconds: number) => void;
};
