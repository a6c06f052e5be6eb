// The common course of a worker: call the service, tell the screen that asked, then tell the store.
import type {UnknownAction} from '@reduxjs/toolkit';
import {call, put} from 'redux-saga/effects';
import type {ApiResponse} from '@/api';
import {answered, refusalOf} from '@/api/envelope';

export type OnSuccess<Data = unknown> = (data: Data) => void;
/** Takes the service's message, or the error when the service could not be reached. */
export type OnError = (reason?: unknown) => void;

/** What the screen wants to hear: the answer's data, or why there is none. */
export type Callbacks<Data = unknown> = {
  callbackSuccess?: OnSuccess<Data>;
  callbackError?: OnError;
};

export type Outcome<Data = unknown> =
  | {type: 'accepted'; answer: ApiResponse<Data>}
  /** An empty answer refuses too. */
  | {type: 'refused'; answer: ApiResponse<Data> | undefined}
  | {type: 'failed'; error: unknown};

export type Send<Data> = () => Promise<ApiResponse<Data> | undefined>;

/** Why there is no data: the service's message, or the error. `toldReason` makes a toast of it. */
export const reasonOf = (outcome: Exclude<Outcome, {type: 'accepted'}>): unknown =>
  outcome.type === 'refused' ? refusalOf(outcome.answer ?? {}) : outcome.error;

/** Whether a screen that got this reason was refused. Only then has the service spoken. */
export const isRefusal = (reason: unknown) => typeof reason === 'string';

/** What a failure action carries: the refusing answer, or the error. */
export const failureOf = (outcome: Exclude<Outcome, {type: 'accepted'}>): unknown =>
  outcome.type === 'refused' ? outcome.answer : outcome.error;

async function settle<Data>(send: Send<Data>): Promise<Outcome<Data>> {
  try {
    const answer = answered(await send());
    return answer?.status === 1 ? {type: 'accepted', answer} : {type: 'refused', answer};
  } catch (error) {
    return {type: 'failed', error};
  }
}

/** Goes on when a newer action has replaced its worker, so that whoever asked always hears back. */
export async function ask<Data>(send: Send<Data>, tell: (outcome: Outcome<Data>) => void) {
  const outcome = await settle(send);
  tell(outcome);
  return outcome;
}

type Hearing = {
  /** A run that was replaced, or ended by a logout, calls no callback: its answer is out of date. */
  onlyLatest?: boolean;
};

/** `isLatest` turns false when a newer action replaces this one. */
type Run = {isLatest: boolean};

/** Makes the call and tells its outcome. `onDropped` takes the place of an outcome that is withheld. */
export function* hear<Data>(
  send: (run: Run) => ReturnType<Send<Data>>,
  tell: (outcome: Outcome<Data>) => void,
  {onlyLatest, onDropped}: Hearing & {onDropped?: () => void},
) {
  const run = {isLatest: true};
  let isTold = false;
  function tellInTime(outcome: Outcome<Data>) {
    if (onlyLatest && !run.isLatest) return;
    isTold = true;
    tell(outcome);
  }
  try {
    const outcome: Outcome<Data> = yield call(ask<Data>, () => send(run), tellInTime);
    return outcome;
  } finally {
    run.isLatest = false;
    if (onlyLatest && !isTold) onDropped?.();
  }
}

type Steps<Action, Data> = Hearing & {
  send: (action: Action, run: Run) => ReturnType<Send<Data>>;
  /** Calls the callbacks of the action: one of them, once. */
  tell: (action: Action, outcome: Outcome<Data>) => void;
  /** With `onlyLatest`: lets whoever waits for a replaced run know that nothing will be told. */
  drop?: (action: Action) => void;
  /** The action for the store; only of the latest run. */
  conclude: (outcome: Outcome<Data>, action: Action) => UnknownAction;
};

/** Makes a worker whose callbacks or actions don't follow the usual form of `callService`. */
export const serviceWorker = <Action, Data = unknown>({
  send,
  tell,
  drop,
  conclude,
  onlyLatest,
}: Steps<Action, Data>) =>
  function* work(action: Action) {
    const outcome = yield* hear<Data>(
      run => send(action, run),
      result => tell(action, result),
      {onlyLatest, onDropped: () => drop?.(action)},
    );
    yield put(conclude(outcome, action));
  };

export type Outcomes<Data> = Callbacks<Data> &
  Hearing & {
    success?: (data: Data) => UnknownAction;
    failure?: (reason: unknown) => UnknownAction;
  };

/** Returns the accepted answer, and nothing after a refusal or an error. */
export function* callService<Data>(
  send: Send<Data>,
  {success, failure, callbackSuccess, callbackError, onlyLatest}: Outcomes<Data | undefined>,
) {
  const tell = (result: Outcome<Data>) =>
    result.type === 'accepted'
      ? callbackSuccess?.(result.answer.data)
      : callbackError?.(reasonOf(result));
  const outcome = yield* hear(() => send(), tell, {onlyLatest});
  if (outcome.type !== 'accepted') {
    if (failure) yield put(failure(failureOf(outcome)));
    return;
  }
  if (success) yield put(success(outcome.answer.data));
  return outcome.answer;
}
