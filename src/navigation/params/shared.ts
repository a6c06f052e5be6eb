// Props that screens of several areas read.
import type {Id} from '@/api/records';

/** What a list says about the item that opens a screen; the screen reports it with its events. */
export type Traits = Record<string, unknown>;

/** A screen that reads nothing from its opener. */
export type NoParams = Record<never, never>;

export type WebPage = {uri: string};
export type CoursePractice = {courseId?: Id; practiceId?: Id; [parameter: string]: unknown};

/** The place in a video, in seconds, at which the next player of the same post goes on. */
export type SharedPosition = {
  timeVideo?: {current: number};
  /** Hears how far the video has played. */
  getTimeVideo?: (seconds: number) => void;
};
