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

type Outcomes<Data> = Callbacks<Data> & {
  success: (data: Data) => UnknownAction;
  failure: (reason: unknown) => UnknownAction;
};

/** The message of a refusal. */
export const refusalOf = ({msg}: Pick<ApiResponse, 'msg'>): string => msg || 'status = 0';

/** Returns the accepted answer, and nothing after a refusal or an error. */
export function* callService<Data>(
  send: () => Promise<ApiResponse<Data>>,
  {success, failure, callbackSuccess, callbackError}: Outcomes<Data | undefined>,
) {
  let answer: ApiResponse<Data>;
  try {
    answer = yield call(send);
  } catch (error) {
    callbackError?.(error);
    yield put(failure(error));
    return;
  }
  if (answer?.status !== 1) {
    callbackError?.(refusalOf(answer ?? {}));
    yield put(failure(answer));
    return;
  }
  callbackSuccess?.(answer.data);
  yield put(success(answer.data));
  return answer;
}
