// The common course of a worker: call the service, tell the screen that asked, then tell the store.
import type {UnknownAction} from '@reduxjs/toolkit';
import {call, put} from 'redux-saga/effects';
import type {ApiResponse} from '@/api';

/** What the screen wants to hear: the answer's data, or why there is none. */
export type Callbacks<Data = unknown> = {
  callbackSuccess?: (data: Data) => void;
  /** Takes the service's message, or the error when the service could not be reached. */
  callbackError?: (reason?: unknown) => void;
};

export type Outcome<Data = unknown> =
  | {type: 'accepted'; answer: ApiResponse<Data>}
  /** An empty answer refuses too. */
  | {type: 'refused'; answer: ApiResponse<Data> | undefined}
  | {type: 'failed'; error: unknown};

type Send<Data> = () => Promise<ApiResponse<Data> | undefined>;

/** The message of a refusal. */
export const refusalOf = ({msg}: Pick<ApiResponse, 'msg'>): string => msg || 'status = 0';

/** Why there is no data: the service's message, or the error. */
export const reasonOf = (outcome: Exclude<Outcome, {type: 'accepted'}>): unknown =>
  outcome.type === 'refused' ? refusalOf(outcome.answer ?? {}) : outcome.error;

async function settle<Data>(send: Send<Data>): Promise<Outcome<Data>> {
  try {
    const answer = await send();
    return answer?.status === 1 ? {type: 'accepted', answer} : {type: 'refused', answer};
  } catch (error) {
    return {type: 'failed', error};
  }
}

/** Goes on when a newer action has replaced its worker, so that whoever asked always hears back. */
async function ask<Data>(send: Send<Data>, tell: (outcome: Outcome<Data>) => void) {
  const outcome = await settle(send);
  tell(outcome);
  return outcome;
}

type Steps<Action, Data> = {
  /** `run.isLatest` turns false when a newer action replaces this one. */
  send: (action: Action, run: {isLatest: boolean}) => ReturnType<Send<Data>>;
  /** Calls the callbacks of the action: one of them, once. */
  tell: (action: Action, outcome: Outcome<Data>) => void;
  /** The action for the store; only of the latest run. */
  conclude: (outcome: Outcome<Data>, action: Action) => UnknownAction;
};

/** Makes a worker whose callbacks or actions don't follow the usual form of `callService`. */
export const serviceWorker = <Action, Data = unknown>({
  send,
  tell,
  conclude,
}: Steps<Action, Data>) =>
  function* work(action: Action) {
    const run = {isLatest: true};
    try {
      const outcome: Outcome<Data> = yield call(
        ask<Data>,
        () => send(action, run),
        result => tell(action, result),
      );
      yield put(conclude(outcome, action));
    } finally {
      run.isLatest = false;
    }
  };

type Outcomes<Data> = Callbacks<Data> & {
  success: (data: Data) => UnknownAction;
  failure: (reason: unknown) => UnknownAction;
};

/** Returns the accepted answer, and nothing after a refusal or an error. */
export function* callService<Data>(
  send: Send<Data>,
  {success, failure, callbackSuccess, callbackError}: Outcomes<Data | undefined>,
) {
  const outcome: Outcome<Data> = yield call(ask<Data>, send, result => {
    if (result.type === 'accepted') callbackSuccess?.(result.answer.data);
    else callbackError?.(reasonOf(result));
  });
  if (outcome.type !== 'accepted') {
    yield put(failure(outcome.type === 'refused' ? outcome.answer : outcome.error));
    return;
  }
  yield put(success(outcome.answer.data));
  return outcome.answer;
}
