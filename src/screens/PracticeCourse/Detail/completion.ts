// When a practice counts as completed, and with what mark.
import {fieldsOf, type PracticeDetailRecord} from '@/api/practice/records';
import {hasFullAccess, isPracticeLocked} from '@/components/course/coursePractice/rules';
import {percentWatched} from '@/components/course/watching';
import type {PlayableParams, Watched} from '@/components/video/ContextVideo/WatchClock';
import {PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {PRACTICE_TYPE} from '@/config/constants/practices';

/** A practice that the user stays in is completed from this mark on. */
export const PASSING_MARK = 70;
const READING_SECONDS = 30;

export const SUBMIT_FAILED = 'Đã xảy ra lỗi khi nộp bài! Vui lòng thử lại sau';

/** What the user has done. */
export type Effort = {
  /** For how many seconds the practice has been open; a text counts earlier visits too. */
  elapsed: number;
  /** There is none before a player shows. Its `duration` counts earlier visits too. */
  video?: Partial<PlayableParams> & Watched;
};

export const isVideo = ({type}: PracticeDetailRecord) =>
  type === PRACTICE_TYPE.knowledge || type === PRACTICE_TYPE.light;

export function markOf(practice: PracticeDetailRecord, {elapsed, video}: Effort): number {
  if (isVideo(practice)) return video ? percentWatched(video) : 0;
  const isDone = practice.type === PRACTICE_TYPE.music ? elapsed > 0 : elapsed >= READING_SECONDS;
  return isDone ? 100 : 0;
}

/** Who doesn't have the course completes nothing, not even a practice that is open to her. */
export const isEligible = ({courseStatus, trial, isComplete}: PracticeDetailRecord) =>
  !isComplete &&
  (hasFullAccess(courseStatus) || (courseStatus === PRACTICE_COURSE_STATUS.trial && !!trial));

export const isWatchTimeAllowed = ({courseStatus, trial}: PracticeDetailRecord) =>
  !isPracticeLocked(courseStatus, trial);

/** The film that counts as watched. Lessons play the same films. */
export function filmOf(practice: PracticeDetailRecord) {
  const {postId, video} = fieldsOf(practice.content);
  return isVideo(practice) && isWatchTimeAllowed(practice) ? postId || video : undefined;
}

/** What the event of leaving says of these seconds. There is no `video` before a player shows. */
export function leavingTraits(
  practice: PracticeDetailRecord,
  seconds: number,
  video?: Effort['video'],
) {
  return {
    duration: String(isVideo(practice) && !video ? -1 : seconds),
    last_position: String(video?.lastPosition ?? -1),
    video_duration: String(video?.videoDuration ?? -1),
    practice_type: String(practice.type ?? -1),
  };
}
