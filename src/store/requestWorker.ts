// Requests whose answers no slice keeps: they go to the callbacks of the screen that asked, and the
// action after them is only a record. A run that a newer one replaces says nothing.
import type {PayloadAction} from '@reduxjs/toolkit';
import {call, put} from 'redux-saga/effects';
import type {ApiResponse} from '@/api';
import {answered, refusalOf} from '@/api/envelope';
import {asyncAction} from './actions';
import {on} from './workers';

export type Answers<Data> = {
  callbackSuccess?: (data: Data) => void;
  /** `isRefusal` tells the service's own message from the text of a failed request. */
  callbackError?: (reason: unknown, failure: {isRefusal: boolean}) => void;
};

export const requestAction = <Data, Fields = object>(type: string) =>
  asyncAction<Fields & Answers<Data>>(type, `${type}_SUCCESS`, `${type}_ERROR`);

export type RequestAction<Data, Fields> = ReturnType<typeof requestAction<Data, Fields>>;

/** What an accepted answer gives to the callback, and what to the success action. */
type Open = (answer: ApiResponse) => [told: unknown[], payload: unknown];

/** The answer's data, or a stand-in when it has none. */
export const dataOr =
  (nothing: object | undefined): Open =>
  ({data}) => [[data ?? nothing], data ?? nothing];

export function requestWorker<Data, Fields>(
  {request, success, failure}: RequestAction<Data, Fields>,
  send: (fields: Fields) => Promise<ApiResponse | undefined>,
  {open = dataOr({}), tellsReason = true}: {open?: Open; tellsReason?: boolean} = {},
) {
  return on(request, function* ({payload}: PayloadAction<Fields & Answers<Data>>) {
    const {callbackSuccess, callbackError, ...fields} = payload;
    const fail = (reason: unknown, isRefusal: boolean) =>
      callbackError?.(tellsReason ? reason : undefined, {isRefusal});
    try {
      const answer: ApiResponse | undefined = yield call(() =>
        send(fields as Fields).then(answered),
      );
      if (answer?.status === 1) {
        const [told, result] = open(answer);
        yield call(() => callbackSuccess?.(...(told as [Data])));
        yield put(success(result));
      } else {
        fail(answer?.msg ?? refusalOf({}), true);
        yield put(failure(answer));
      }
    } catch (error) {
      fail(error, false);
      yield put(failure(error));
    }
  });
}
