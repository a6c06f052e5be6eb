// What a learner has answered, and the rule by which it is right.
import type {ExerciseQuestion} from '@/api/exercises/records';
import type {SpeechScoreResult} from '@/platform/voiceRecognizer/types';
import {wordsOnly} from '@/utils/validators';

export type RecordedAnswer = {
  /** The answer as the learner gave it. */
  answer: string;
  correct: boolean;
  voiceResponse?: SpeechScoreResult;
};

export const NO_ANSWER: RecordedAnswer = {answer: '', correct: false};

export const normalised = (text?: string | null) =>
  wordsOnly(String(text ?? ''), {toLowerCase: true});

/** Case, punctuation and blanks don't count. An apostrophe does. */
export const isRightAnswer = ({formatSolution}: ExerciseQuestion, answer?: string | null) =>
  answer != null && normalised(answer) === normalised(formatSolution?.answer);

/** For an answer of an earlier visit: what is right may have been corrected since. */
export function judgeAnew(recorded?: RecordedAnswer, question?: ExerciseQuestion) {
  if (recorded && question) recorded.correct = isRightAnswer(question, recorded.answer);
}
