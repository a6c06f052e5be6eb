// The course of a scripted dialogue. It waits at every question until the learner has spoken it,
// and she may speak an earlier line again in between.
import type {ConversationContent, DialogueSubject, SentLine} from '@/api/english/records';
import {listOf} from '@/api/records';
import type {TextScore, WordScore} from '@/platform/voiceRecognizer/types';
import {type Outcomes, totalMark} from '../Practice/marks';

/** The id is the line's place in the script. */
export type DialogueLine = SentLine & DialogueSubject & {id: number; answerUser?: WordScore[]};

export type Conversation = {
  scriptChats: DialogueLine[];
  /** How many lines are shown. The next one is the pending question. */
  shown: number;
  /** The earlier line that the learner speaks again. */
  retryId?: number;
  /** The attempt whose score is shown in place of the recorder. */
  result?: {line: DialogueLine; textScore?: TextScore | null; isRetry: boolean; isRight: boolean};
  markQuestions: Outcomes;
};

export type Step =
  | {type: 'spoken'; textScore?: TextScore | null; isRight: boolean}
  | {type: 'speakAgain'}
  | {type: 'goOn'}
  | {type: 'retryLine'; id: number};

function nextQuestion(script: DialogueLine[], from: number): number {
  return script.find(({id, isQuestion}) => id >= from && isQuestion)?.id ?? script.length;
}

/** A dialogue without its speakers counts as empty. */
export function begin(content?: ConversationContent | null): Conversation {
  const subjects = content?.subjects;
  const lines = subjects ? listOf(content.dialogue) : [];
  const scriptChats = lines.map((line, id) => ({...line, ...subjects?.[line.subjectId ?? ''], id}));
  return {scriptChats, shown: nextQuestion(scriptChats, 0), markQuestions: {}};
}

const turnsOf = ({scriptChats}: Conversation) =>
  scriptChats.map(({isQuestion}) => Boolean(isQuestion)).join();

/**
 * The lines of today, with her answers and her place from an earlier visit. There is nothing to go on
 * with when her turns have changed.
 */
export function resume(
  content?: ConversationContent | null,
  earlier?: Conversation,
): Conversation | undefined {
  const today = begin(content);
  if (!earlier || turnsOf(earlier) !== turnsOf(today)) return undefined;
  const scriptChats = today.scriptChats.map(line => ({
    ...line,
    answerUser: earlier.scriptChats[line.id]?.answerUser,
  }));
  const {result} = earlier;
  return {
    ...earlier,
    scriptChats,
    result: result && {...result, line: scriptChats[result.line.id] ?? result.line},
  };
}

/** The line to speak now. Once the whole script is shown, there is only one that she speaks again. */
export const messageQuestionOf = ({scriptChats, shown, retryId}: Conversation) =>
  scriptChats[retryId ?? shown];

export const percentOf = ({scriptChats, shown}: Conversation) =>
  scriptChats.length > 0 ? (shown * 100) / scriptChats.length : 0;

export const markOf = ({scriptChats, markQuestions}: Conversation) =>
  totalMark(markQuestions, scriptChats.filter(line => line.isQuestion).length);

function takeAttempt(state: Conversation, isRight: boolean, textScore?: TextScore | null) {
  const line = messageQuestionOf(state);
  if (!line) return state;
  const isRetry = state.retryId !== undefined;
  const isFailedRetry = isRetry && !isRight;
  // A line keeps its best: its mark, and the words in its bubble.
  const isWorse = isFailedRetry || (!isRight && state.markQuestions[line.id]);
  const answered = isWorse ? line : {...line, answerUser: listOf(textScore?.wordScoreList)};
  return {
    ...state,
    scriptChats: state.scriptChats.map(other => (other === line ? answered : other)),
    retryId: isFailedRetry ? line.id : undefined,
    result: {line, textScore, isRetry, isRight},
    markQuestions:
      line.isQuestion && !isWorse
        ? {...state.markQuestions, [line.id]: isRight}
        : state.markQuestions,
  };
}

export function advance(state: Conversation, step: Step): Conversation {
  switch (step.type) {
    case 'spoken':
      return takeAttempt(state, step.isRight, step.textScore);
    case 'speakAgain':
      return {...state, result: undefined};
    case 'retryLine':
      return {...state, retryId: step.id, result: undefined};
    case 'goOn': {
      if (!state.result) return state;
      const {scriptChats, shown, result} = state;
      return {
        ...state,
        shown: result.isRetry ? shown : nextQuestion(scriptChats, shown + 1),
        retryId: undefined,
        result: undefined,
      };
    }
  }
}
