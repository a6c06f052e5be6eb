// What a learner has answered, and the rule by which it is right.
import type {ExerciseQuestion} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {RESOURCE_TYPE} from '@/config/constants/practices';
import type {SpeechScoreResult} from '@/platform/voiceRecognizer/types';
import {wordsOnly} from '@/utils/validators';
import {isPassed} from '../../speech/scores';

export type RecordedAnswer = {
  /** The answer as the learner gave it. */
  answer: string;
  correct: boolean;
  voiceResponse?: SpeechScoreResult;
};

export const NO_ANSWER: RecordedAnswer = {answer: '', correct: false};

/** Some keyboards bend an apostrophe by themselves. */
export const withStraightApostrophes = (text: string) => text.replace(/[‘’]/g, "'");

/** Case, punctuation and blanks don't count. An apostrophe does. */
export const normalised = (text?: string | null) =>
  wordsOnly(withStraightApostrophes(String(text ?? '')), {toLowerCase: true});

export function isRightAnswer(
  {type, formatSolution}: ExerciseQuestion,
  answer?: string | null,
  voiceResponse?: SpeechScoreResult,
): boolean {
  if (answer == null) return false;
  const solution = formatSolution?.answer;
  switch (type) {
    case RESOURCE_TYPE.multiChoice:
    case RESOURCE_TYPE.multiChoiceImage:
      // Choices may differ in a sign only.
      return String(answer).normalize() === String(solution ?? '').normalize();
    case RESOURCE_TYPE.speaking:
      // The scorer gives back the sentence that was to be said, whatever it has heard.
      return isPassed(voiceResponse?.response.textScore);
    default:
      return normalised(answer) === normalised(solution);
  }
}

const CHOOSING: unknown[] = [RESOURCE_TYPE.multiChoice, RESOURCE_TYPE.multiChoiceImage];

/** For an answer of an earlier visit: the choices, and which is right, may have been corrected since. */
export function judgeAnew(recorded?: RecordedAnswer, question?: ExerciseQuestion) {
  if (!recorded || !question) return;
  const choices = listOf(question.formatSolution?.choices).map(String);
  if (CHOOSING.includes(question.type) && !choices.includes(recorded.answer)) recorded.answer = '';
  recorded.correct = isRightAnswer(question, recorded.answer, recorded.voiceResponse);
}
