// How the attempts of a practice are judged and counted.
import {playVerdictSound} from '@/components/course/exercises/playVerdictSound';
import {isPassed} from '@/components/course/speech/scores';
import type {SpeechScore} from '@/platform/voiceRecognizer/types';

/** Whether the latest attempt at each item has passed, by the item's place. */
export type Outcomes = Readonly<Record<number, boolean>>;

/** Plays the sound of a right or a wrong answer, and returns true for a right one. */
export function judge({textScore}: SpeechScore): boolean {
  const isRight = isPassed(textScore);
  playVerdictSound(isRight);
  return isRight;
}

/** The percentage of the items that have passed. One that was never tried counts as wrong. */
export function totalMark(outcomes: Outcomes, itemCount: number): number {
  const passed = Object.values(outcomes).filter(Boolean).length;
  return itemCount > 0 ? Math.round((passed * 100) / itemCount) : 0;
}
