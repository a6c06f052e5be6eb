// Completes practices, and loads their contents, folders and statistics.
import type {UnknownAction} from '@reduxjs/toolkit';
import {put} from 'redux-saga/effects';
import * as requests from '@/api/practice/requests';
import {COURSE_TYPE} from '@/config/constants/courses';
import {
  type Callbacks,
  callService,
  failureOf,
  type OnError,
  type Send,
  serviceWorker,
} from '../serviceCall';
import {on, type Workers} from '../workers';
import * as actions from './actions';
import {types} from './actionTypes';

/**
 * The screen's callbacks together with the makers of the store's actions. `failure` takes no
 * reason, so the reason goes to the screen alone.
 */
type Steps<Data> = Callbacks<Data> & {
  success: (data: Data) => UnknownAction;
  failure: () => UnknownAction;
};

/** An answer without data counts as an empty record, and a callback that throws as a failure. */
function* callPractices<Data>(send: Send<Data>, steps: Steps<Data>) {
  // Only null and undefined are replaced: an empty list, 0 or false passes as it came.
  const filled = (data?: Data) => data ?? ({} as Data);
  try {
    // Delegating with `yield*` keeps the call inside this `try`, so an error thrown in it is
    // caught below.
    yield* callService(send, {
      onlyLatest: true,
      callbackSuccess: data => steps.callbackSuccess?.(filled(data)),
      callbackError: steps.callbackError,
      success: data => steps.success(filled(data)),
      failure: () => steps.failure(),
    });
  } catch (error) {
    // A screen whose `callbackSuccess` throws therefore gets the thrown error through its
    // `callbackError` too.
    yield* fail(error, steps.failure(), steps.callbackError);
  }
}

/**
 * The screen hears of the error before the store changes.
 */
function* fail(error: unknown, action: UnknownAction, callbackError?: OnError) {
  callbackError?.(error);
  yield put(action);
}

const setCompletePractice = (action: ReturnType<typeof actions.setCompletePractice>) =>
  callPractices(() => requests.postPracticeComplete(action.practiceId, action.mark), {
    // Hands the mark back beside the verdict: an answer without data to a mark of 100 gives the
    // screen ({}, 100).
    callbackSuccess: verdict => action.callbackSuccess?.(verdict, action.mark),
    callbackError: action.callbackError,
    // The store is told which practice was completed, not what the service answered.
    success: () => actions.setCompletePracticeSuccess(action.practiceId),
    failure: actions.setCompletePracticeError,
  });

/**
 * The action is spread for its callbacks. `success` and `failure` come after the spread, so a
 * field of the action can't replace them.
 */
const getPregnantPracticeStatistic = (
  action: ReturnType<typeof actions.getPregnancyPracticeStatistic>,
) =>
  callPractices(() => requests.fetchPracticeProgress(action.courseId, action.viewWeek), {
    ...action,
    success: actions.getPregnancyPracticeStatisticSuccess,
    failure: actions.getPregnancyPracticeStatisticError,
  });

/**
 * Not a generator itself: it returns one of two, so a missing id ends in `fail` without a request.
 */
function getPracticeExerciseContent({
  practiceId,
  ...callbacks
}: ReturnType<typeof actions.getPracticeExerciseContent<unknown>>) {
  const failure = actions.getPracticeExerciseContentError;
  // An id of 0 or an empty string counts as missing, like null and undefined.
  if (!practiceId) {
    return fail(new Error('practiceId not found'), failure(), callbacks.callbackError);
  }
  return callPractices(() => requests.fetchPracticeForDevice(practiceId), {
    ...callbacks,
    success: actions.getPracticeExerciseContentSuccess,
    failure,
  });
}

/**
 * This screen has a single callback for both outcomes, so the worker is built from `tell` and
 * `conclude` instead of a pair of callbacks.
 */
const getPracticeVideoLesson = serviceWorker({
  onlyLatest: true,
  send: ({payload}: ReturnType<typeof actions.getPracticeLesson<unknown>>) =>
    requests.fetchPracticePost(payload.practiceId),
  // Null data becomes undefined, so an accepted answer without data looks to the screen just like
  // a failure.
  tell: ({payload}, outcome) =>
    payload.callback?.(
      outcome.type === 'accepted' ? (outcome.answer.data ?? undefined) : undefined,
    ),
  // The store does learn the difference: it gets the data as it came, or the reason of the
  // failure.
  conclude: outcome =>
    outcome.type === 'accepted'
      ? actions.getPracticeLessonSuccess(outcome.answer.data)
      : actions.getPracticeLessonError(failureOf(outcome)),
});

const getListDailyLesson = (action: ReturnType<typeof actions.getListDailyLesson>) =>
  callPractices(() => requests.fetchInstructions(action.courseId), {
    ...action,
    success: actions.getListDailyLessonSuccess,
    failure: actions.getListDailyLessonError,
  });

const getAssistantCommunity = (action: ReturnType<typeof actions.getAssistantCommunity>) =>
  callPractices(requests.fetchAssistantCourse, {
    // The course is spread first, so the status of the answer and the fixed type win over fields
    // of the same name in it. A course {id: 31} with status 2 becomes {id: 31, status: 2, type:
    // …}, and a missing course adds nothing. The store still gets the whole answer, not this
    // record.
    callbackSuccess: ({course, status, practices, pregnancyInfo, userPracticeToday}) =>
      action.callbackSuccess?.({
        ...course,
        status,
        practices,
        pregnancyInfo,
        userPracticeToday,
        type: COURSE_TYPE.pregnancyPractice,
      }),
    callbackError: action.callbackError,
    success: actions.getAssistantCommunitySuccess,
    failure: actions.getAssistantCommunityError,
  });

/**
 * The shape is taken from the folder's actions, and those of the suggestions have to fit it as
 * well.
 */
type Results = Pick<typeof actions.getCourseFolderActions, 'success' | 'failure'>;

/** The store hears of an answer only when the screen has a callback for it. */
function* readForScreen<Data>(
  send: Send<Data>,
  nothing: Data,
  {callbackSuccess, callbackError}: Callbacks<Data>,
  {success, failure}: Results,
) {
  try {
    // The middleware waits for the yielded promise and throws its rejection in here, which leads
    // to the `catch`. The type is written out because a plain `yield` doesn't carry the type of
    // the answer.
    const answer: Awaited<ReturnType<Send<Data>>> = yield send();
    if (answer?.status === 1) {
      callbackSuccess?.(answer.data ?? nothing);
      if (callbackSuccess) yield put(success(answer));
    } else if (callbackError) {
      // A refusal calls back without a reason; the answer itself goes to the store.
      callbackError();
      yield put(failure(answer));
    }
  } catch (error) {
    // Unlike a refusal, a thrown error reaches the store even when the screen gave no callback.
    yield* fail(error, failure(error), callbackError);
  }
}

const {getSuggestsPractice, getCourseFolderActions} = actions;

/**
 * The payload holds both the query and the callbacks. Suggestions without data reach the screen as
 * an empty list.
 */
const actionGetSuggestsPractice = ({payload}: ReturnType<typeof getSuggestsPractice.request>) =>
  readForScreen(
    () => requests.fetchPracticeSuggestions(payload.practiceId),
    [],
    payload,
    getSuggestsPractice,
  );

/**
 * A folder without data reaches the screen as an empty record.
 */
const actionGetCourseFolder = ({payload}: ReturnType<typeof getCourseFolderActions.request>) =>
  readForScreen(
    () => requests.fetchPracticeFolder(payload.folderId),
    {},
    payload,
    getCourseFolderActions,
  );

/**
 * Binds each action to its worker. `satisfies` checks the entries but keeps their exact names and
 * types for whoever imports them.
 */
export const practiceWorkers = {
  watchSetCompletePractice: on(types.SET_COMPLETE_PRACTICE, setCompletePractice),
  watchGetPregnantPracticeStatistic: on(
    types.GET_PREGNANCY_PRACTICE_STATISTIC,
    getPregnantPracticeStatistic,
  ),
  watchGetPracticeExerciseContent: on(
    types.GET_PRACTICE_EXERCISE_CONTENT,
    getPracticeExerciseContent,
  ),
  watchUserGetPracticeVideoLesson: on(types.GET_PREGNANCY_PRACTICE_LESSON, getPracticeVideoLesson),
  watchGetListDailyLesson: on(types.GET_LIST_DAILY_LESSON, getListDailyLesson),
  watchGetAssistantCommunity: on(types.GET_ASSISTANT_COMMUNITY, getAssistantCommunity),
  watchGetSuggestsPractice: on(getSuggestsPractice.request, actionGetSuggestsPractice),
  watchGetCourseFolder: on(getCourseFolderActions.request, actionGetCourseFolder),
} satisfies Workers;
