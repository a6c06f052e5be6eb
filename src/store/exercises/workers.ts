// Reads the questions of an exercise or a test, and hands in attempts.
import {type ApiResponse, getRequestUrl, url} from '@/api';
import type {ExerciseLogRecord} from '@/api/exercises/records';
import {request} from '@/api/request';
import {Storage} from '@/session/Storage';
import {callService, hear} from '../serviceCall';
import {on, type Workers} from '../workers';
import * as actions from './actions';

/**
 * Hands over the answer whatever its status. A failed request gives {status: 0, isLost: true} and
 * an outcome without an answer just {status: 0}, so a screen can tell a lost request from an empty
 * one.
 */
const handAnswerTo = <Data>(callback: actions.OnAnswer<Data>, address: string) =>
  hear<Data>(
    () => request(address),
    outcome =>
      callback(
        outcome.type === 'failed' ? {status: 0, isLost: true} : outcome.answer || {status: 0},
      ),
    {onlyLatest: true},
  );

function* onGetQuestions({payload}: ReturnType<typeof actions.getExerciseQuestions>) {
  // Names that Storage lacks are passed on as empty texts, not as undefined.
  const {deviceName = '', osName = ''} = Storage.deviceInfo;
  const address = getRequestUrl(url.exercises, {parentId: payload.id}, {deviceName, osName});
  yield* handAnswerTo(payload.callback, address);
}

/**
 * Goes by the id of the attempt's log, not by that of the exercise.
 */
function* onGetResult({payload}: ReturnType<typeof actions.getResultTestQuestions>) {
  const parts = {parentId: payload.logId, action: url.detail};
  yield* handAnswerTo(payload.successCallback, getRequestUrl(url.exerciseUserLogs, parts));
}

/**
 * Both kinds of attempt share this body, in which the service's names differ from ours. An attempt
 * begun at 1700000000 that took 90 seconds goes out as timeStart 1700000000 and timeTaken 90, with
 * its answers under detail.
 */
const send = <Data>(address: string, {exerciseId, startTime, runtime, answers}: actions.Attempt) =>
  request<ApiResponse<Data>>(address, 'POST', {
    exerciseId,
    timeStart: startTime,
    timeTaken: runtime,
    detail: answers,
  });

function* onSubmitTest({payload}: ReturnType<typeof actions.submitTest>) {
  yield* callService(() => send<ExerciseLogRecord>(getRequestUrl(url.exerciseUserLogs), payload), {
    success: () => ({type: actions.SUBMIT_EXERCISE_SUCCESS}),
    failure: () => ({type: actions.SUBMIT_EXERCISE_ERROR}),
    // Just null and undefined turn into 0, so a caller can compare with 0 to learn that there is
    // no log to show.
    callbackSuccess: log => payload.callbackSuccess?.(log ?? 0),
    callbackError: payload.callbackError,
  });
}

function* onSubmitPlacement({payload}: ReturnType<typeof actions.submitPlacementTest.request>) {
  const parts = {parentId: payload.courseId, action: url.placementTestSubmit};
  // The course's id goes into the address, not the body: send picks the four fields it knows out
  // of the payload, which also keeps the callbacks out of the request.
  yield* callService(() => send(getRequestUrl(url.courses, parts), payload), {
    ...actions.submitPlacementTest,
    onlyLatest: true,
    callbackSuccess: result => payload.callbackSuccess?.(result ?? 0),
    callbackError: payload.callbackError,
  });
}

/**
 * An entry is keyed by a type text or, as the last one shows, by a creator.
 */
export const exerciseWorkers = {
  watchUserGetExerciseQuestion: on(actions.GET_EXERCISE_QUESTIONS, onGetQuestions),
  watchUserGetResultTestQuestion: on(actions.GET_RESULT_TEST_QUESTIONS, onGetResult),
  watchUserSubmitTest: on(actions.SUBMIT_EXERCISE, onSubmitTest),
  watchUserSubmitPlacementTest: on(actions.submitPlacementTest.request, onSubmitPlacement),
} satisfies Workers;
