// Loads the days and the practices of the daily-practice courses, and sends the marks of practices.
import {getRequestUrl, url} from '@/api';
import type {LessonPractice} from '@/api/exercises/records';
import type {
  CoursePracticeDaily,
  PracticeDayTab,
  PracticeDetailRecord,
  PracticeQuery,
  PracticeRatings,
  SuggestedPractices,
} from '@/api/practice/records';
import {postLessonPracticeComplete} from '@/api/practice/requests';
import type {Id} from '@/api/records';
import {settleWithin} from '@/utils/settleWithin';
import {failureOf, reasonOf, serviceWorker} from '../../serviceCall';
import {on, type Workers} from '../../workers';
import * as actions from '../actions';
import {callCourses, read, readTogether, refuseWithoutCourse, withAnswer, withData} from './calls';

/**
 * Shared by both day loaders, so they can't ask different addresses. Course 31 with {week: 2}
 * gives courses/31/practiceDailyV2?week=2.
 */
const dayAddress = (courseId?: Id, query?: PracticeQuery | null) =>
  getRequestUrl(url.courses, {parentId: courseId, action: url.practiceDailyV2}, query);

const suggestionsAddress = (root: string, practiceId?: Id) =>
  getRequestUrl(root, {parentId: practiceId, action: url.recommendPractices});

function* onGetDays({payload}: ReturnType<typeof actions.getCoursePracticeInfo.request>) {
  const {courseId, queryParam, callbackSuccess, callbackError} = payload;
  const addresses = [
    getRequestUrl(url.courses, {parentId: courseId, action: url.scrollbarItems}),
    dayAddress(courseId, queryParam),
  ];
  // The parameters stand in the order of the addresses above, tabs first and day second. A part
  // without data becomes null.
  const gather = (tabs?: PracticeDayTab, day?: CoursePracticeDaily) => ({
    tabs: tabs ?? null,
    dailyPractice: day ?? null,
  });
  yield* callCourses(() => readTogether(addresses, gather), {
    ...actions.getCoursePracticeInfo,
    // One object goes into the success action, but the sender expects two arguments, so it is
    // taken apart here.
    callbackSuccess: both => both && callbackSuccess?.(both.tabs, both.dailyPractice),
    callbackError,
  });
}

function* onGetDay({payload}: ReturnType<typeof actions.getCoursePractices.request>) {
  const {courseId, queryParam, callbackSuccess, callbackError} = payload;
  const results = actions.getCoursePractices;
  // Course 0 counts as missing too. The return keeps a request without a course id from being
  // sent.
  if (!courseId) return yield* refuseWithoutCourse(results.failure, callbackError);
  yield* callCourses(() => read<CoursePracticeDaily>(dayAddress(courseId, queryParam)), {
    ...results,
    callbackSuccess: day => callbackSuccess?.(day ?? null),
    callbackError,
  });
}

const onGetPracticesOfLesson = serviceWorker({
  onlyLatest: true,
  send: ({payload}: ReturnType<typeof actions.getCourseMultiplePractice.request>) =>
    read<LessonPractice[]>(
      getRequestUrl(url.lesson, {parentId: payload.lessonId, action: url.practices}),
    ),
  // The sender hears a reason only after a refusal. When there was no usable answer the error
  // callback runs without an argument, while the failure action below still covers both cases.
  tell: ({payload}, outcome) => {
    if (outcome.type === 'accepted') payload.callbackSuccess?.(outcome.answer.data ?? null);
    else if (outcome.type === 'refused') payload.callbackError?.(reasonOf(outcome));
    else payload.callbackError?.();
  },
  conclude: outcome =>
    outcome.type === 'accepted'
      ? actions.getCourseMultiplePractice.success(outcome.answer.data)
      : actions.getCourseMultiplePractice.failure(failureOf(outcome)),
});

function* onSubmitMark({payload}: ReturnType<typeof actions.submitPracticeAction.request>) {
  const {practiceId, mark, callbackSuccess, callbackError} = payload;
  const send = () => withAnswer(postLessonPracticeComplete(practiceId, mark));
  yield* callCourses(send, {...actions.submitPracticeAction, callbackSuccess, callbackError});
}

/**
 * Only the practice is certain after a success. Either of the other two is undefined if its read
 * failed or came too late.
 */
type PracticeContent = {
  practice?: PracticeDetailRecord;
  suggestPracticeProgress?: SuggestedPractices;
  rating?: PracticeRatings;
};

/** In milliseconds. A practice that is here opens without what takes longer than this after it. */
const PATIENCE = 5000;

/** The three reads leave together, and only the practice itself must be answered. */
async function readPractice(practiceId?: Id) {
  // Not awaited here, so that the two reads below start at once. The same promise later starts
  // their time limit and supplies the practice.
  const asked = read<PracticeDetailRecord>(getRequestUrl(url.practices, {parentId: practiceId}));
  async function readBeside<Data>(address: string) {
    // The catch is attached before the wait for the practice. An early failure is thereby already
    // handled, and leaves its part undefined instead of failing the whole.
    const reading = read<Data>(address).catch(() => undefined);
    // On a slow line all three take long.
    await asked;
    // The limit runs from the arrival of the practice, not from the request. If the practice comes
    // after 20000 ms, the others have until 25000. Both limits run side by side, so they don't add
    // up. If the practice fails, the await above throws and the whole read fails.
    return settleWithin(PATIENCE, reading);
  }
  const [suggestions, ratings] = await Promise.all([
    readBeside<SuggestedPractices>(suggestionsAddress(url.v1Practices, practiceId)),
    readBeside<PracticeRatings>(
      getRequestUrl(url.practices, {parentId: practiceId, action: url.ratings}),
    ),
  ]);
  return withData(asked, practice => ({
    practice,
    suggestPracticeProgress: suggestions?.data,
    rating: ratings?.data,
  }));
}

function* onGetPractice({payload}: ReturnType<typeof actions.getPracticeContent.request>) {
  const {practiceId, callbackSuccess, callbackError, callbackNoAnswer = callbackError} = payload;
  // Starts with the callback for a missing answer, since a read that throws never reaches the
  // status check. Only a status of 0 switches it to callbackError. Senders without
  // callbackNoAnswer get callbackError either way.
  let tellFailure = callbackNoAnswer;
  async function send() {
    const answer = await readPractice(practiceId);
    if (answer?.status === 0) tellFailure = callbackError;
    return answer;
  }
  yield* callCourses<PracticeContent>(send, {
    ...actions.getPracticeContent,
    callbackSuccess: all =>
      callbackSuccess?.(all?.practice, all?.suggestPracticeProgress, all?.rating),
    // The arrow looks up tellFailure when the failure is told. Passing the variable itself would
    // fix it before send has run.
    callbackError: () => tellFailure?.(),
  });
}

/**
 * Builds one watcher for two sets of actions that differ in the root of their address: practice 6
 * is read from v1/practices/6/recommendPractices or practices/6/recommendPractices.
 */
const suggesting = (root: string, results: typeof actions.getSuggestPracticesProgress) =>
  on(results.request, ({payload}: ReturnType<typeof results.request>) =>
    callCourses(() => read<SuggestedPractices>(suggestionsAddress(root, payload.practiceId)), {
      ...results,
      callbackSuccess: payload.callbackSuccess,
      callbackError: () => payload.callbackError?.(),
    }),
  );

export const practiceDayWorkers = {
  watchGetCoursePracticeAndDate: on(actions.getCoursePracticeInfo.request, onGetDays),
  watchGetCoursePractices: on(actions.getCoursePractices.request, onGetDay),
  watchGetCourseMultiplePractice: on(
    actions.getCourseMultiplePractice.request,
    onGetPracticesOfLesson,
  ),
  watchSubmitPracticeRequest: on(actions.submitPracticeAction.request, onSubmitMark),
  watchGetCoursePracticeContent: on(actions.getPracticeContent.request, onGetPractice),
  watchGetSuggestPracticesProgress: suggesting(
    url.v1Practices,
    actions.getSuggestPracticesProgress,
  ),
  watchGetPracticesInSameLesson: suggesting(url.practices, actions.getPracticesInSameLesson),
} satisfies Workers;
