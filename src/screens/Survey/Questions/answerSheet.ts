// The answers of a survey, kept twice: the latest one waits to be posted at the next change of page,
// and all of them are handed in together at the end.
import type {Id} from '@/api/records';
import type {SurveyAnswer} from '@/api/survey/records';
import {postSurvey} from '@/api/survey/requests';

export function createAnswerSheet(exerciseId: Id) {
  // A map keeps the order in which the questions were first answered.
  const answers = new Map<number, SurveyAnswer>();
  const posts: Promise<unknown>[] = [];
  let pending: SurveyAnswer | undefined;

  /** A failure is ignored: the answer goes out again with all the others. */
  function postPending() {
    if (pending) posts.push(postSurvey(exerciseId, [pending]).catch(() => {}));
    pending = undefined;
  }

  return {
    answer(answer: SurveyAnswer['answer'], surveyQuestionId: number) {
      // The next page can be answered while it is still being swiped in.
      if (pending?.surveyQuestionId !== surveyQuestionId) postPending();
      pending = {surveyQuestionId, answer};
      answers.set(surveyQuestionId, pending);
    },
    postPending,
    all: () => [...answers.values()],
    /** Resolves when none of the posts so far is under way. */
    settled: () => Promise.all(posts),
  };
}
