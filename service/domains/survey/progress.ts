// How far one user is in one trial exercise.
//
// A survey posts to one path both the answer of a page that is left and, at its end, all answers of
// the visit. An end with a single answer looks like a page's post, so it is told by the visit so far.

export type SurveyAnswer = {surveyQuestionId: number; answer: number | string};

export type Progress = ReturnType<typeof createProgress>;

export function createProgress(lastQuestionId?: number) {
  const answers = new Map<number, SurveyAnswer['answer']>();
  let wasCompleted = false;
  /** The latest post looked like the end. Another one in the same visit shows that it was not. */
  let seemsEnded = false;

  function couldBeEnd({surveyQuestionId, answer}: SurveyAnswer) {
    if ([...answers.keys()].some(id => id !== surveyQuestionId)) return false;
    // Only the last page's answer reaches the end without having been posted before.
    return surveyQuestionId === lastQuestionId || answers.get(surveyQuestionId) === answer;
  }

  return {
    isDone: () => wasCompleted || seemsEnded,

    complete() {
      wasCompleted = true;
    },

    /** The application starts every visit without answers. */
    beginVisit() {
      wasCompleted ||= seemsEnded;
      answers.clear();
    },

    record(sent: SurveyAnswer[]) {
      if (sent.length === 1) seemsEnded = sent.every(couldBeEnd);
      else wasCompleted = true;
      for (const one of sent) answers.set(one.surveyQuestionId, one.answer);
    },
  };
}
