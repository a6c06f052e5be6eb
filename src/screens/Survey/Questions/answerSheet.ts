// The answers of a survey, kept twice: the latest one waits to be posted at the next change of page,
// and all of them are handed in together at the end. Until the service has taken them, the next visit
// begins with them.
import type {Id} from '@/api/records';
import type {SurveyAnswer} from '@/api/survey/records';
import {postSurvey} from '@/api/survey/requests';
import {isLogin} from '@/navigation/guards';
import {replaceUnsent, seeUnsent, takeUnsent} from '@/session/unsent';

export function createAnswerSheet(exerciseId: Id) {
  const form = `survey ${exerciseId}`;
  // A map keeps the order in which the questions were first answered.
  const kept = seeUnsent<SurveyAnswer[]>(form, [{surveyQuestionId: 0}]) ?? [];
  const answers = new Map(kept.map(answer => [answer.surveyQuestionId, answer]));
  const earlier = new Map(answers);
  const posts: Promise<unknown>[] = [];
  let pending: SurveyAnswer | undefined;

  /** A failure is ignored, and a guest's answer waits: it goes out again with all the others. */
  function postPending() {
    if (pending && isLogin()) posts.push(postSurvey(exerciseId, [pending]).catch(() => {}));
    pending = undefined;
  }

  return {
    initialAnswerOf: (surveyQuestionId: number) => earlier.get(surveyQuestionId)?.answer,
    answer(answer: SurveyAnswer['answer'], surveyQuestionId: number) {
      // The next page can be answered while it is still being swiped in.
      if (pending?.surveyQuestionId !== surveyQuestionId) postPending();
      pending = {surveyQuestionId, answer};
      answers.set(surveyQuestionId, pending);
      replaceUnsent(form, [...answers.values()]);
    },
    postPending,
    all: () => [...answers.values()],
    onTaken: () => takeUnsent(form),
    /** Resolves when none of the posts so far is under way. */
    settled: () => Promise.all(posts),
  };
}
