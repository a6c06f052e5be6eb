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

const choicesOf = ({formatSolution}: ExerciseQuestion) =>
  listOf(formatSolution?.choices).map(String);

const exactly = (text: unknown) =>
  String(text ?? '')
    .normalize()
    .trim();

/** Case, blanks and the last full stop don't count. Signs do. */
const nearly = (text: unknown) =>
  exactly(text)
    .toLowerCase()
    .replace(/\s|\.$/g, '');

/** Choices may differ in a sign only, and the solution may be typed otherwise than any of them. */
function isRightChoice(question: ExerciseQuestion, choice: string): boolean {
  const solution = question.formatSolution?.answer;
  const findsOne = (essenceOf: typeof exactly) =>
    new Set(choicesOf(question).filter(one => essenceOf(one) === essenceOf(solution))).size === 1;
  const essenceOf = [exactly, nearly].find(findsOne) ?? normalised;
  return essenceOf(choice) === essenceOf(solution);
}

export function isRightAnswer(
  question: ExerciseQuestion,
  answer?: string | null,
  voiceResponse?: SpeechScoreResult,
): boolean {
  if (answer == null) return false;
  switch (question.type) {
    case RESOURCE_TYPE.multiChoice:
    case RESOURCE_TYPE.multiChoiceImage:
      return isRightChoice(question, answer);
    case RESOURCE_TYPE.speaking:
      // The scorer gives back the sentence that was to be said, whatever it has heard.
      return isPassed(voiceResponse?.response.textScore);
    default:
      return normalised(answer) === normalised(question.formatSolution?.answer);
  }
}

/** The index of the choice to show as the right one, or -1. */
export const indexOfRightChoice = (question: ExerciseQuestion) =>
  choicesOf(question).findIndex(choice => isRightChoice(question, choice));

const CHOOSING: unknown[] = [RESOURCE_TYPE.multiChoice, RESOURCE_TYPE.multiChoiceImage];

/** For an answer of an earlier visit: the choices, and which is right, may have been corrected since. */
export function judgeAnew(recorded?: RecordedAnswer, question?: ExerciseQuestion) {
  if (!recorded || !question) return;
  const isChoosing = CHOOSING.includes(question.type);
  if (isChoosing && !choicesOf(question).includes(recorded.answer)) recorded.answer = '';
  recorded.correct = isRightAnswer(question, recorded.answer, recorded.voiceResponse);
}
