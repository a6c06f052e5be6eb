// Reads profiles and their lists. A read that a newer one of its kind replaces is never answered.
import type {PayloadAction, UnknownAction} from '@reduxjs/toolkit';
import {put} from 'redux-saga/effects';
import {fetchProfileOf, fetchUserPosts, fetchUserProducts} from '@/api/profiles/requests';
import {type Callbacks, callService, type Send} from '../serviceCall';
import {on, type Workers} from '../workers';
import {getAllUserPosts, getListUserProducts, getUserProfileInfo} from './actions';

/**
 * `request` is both the maker of the action and, through its `type`, what the worker listens for.
 */
type Read<Query, Data> = {
  request: {type: string} & ((query: Query) => UnknownAction);
  success: (data: Data | null) => UnknownAction;
  failure: (reason: unknown) => UnknownAction;
};

/**
 * `NoInfer` makes the query's type come from the actions alone, so `send` is checked against it
 * and can't widen it.
 */
const serve = <Query extends Callbacks<Data | null>, Data>(
  {request, success, failure}: Read<Query, Data>,
  send: (query: NoInfer<Query>) => ReturnType<Send<Data>>,
) =>
  on(request, function* ({payload}: PayloadAction<Query>) {
    const {callbackSuccess, callbackError} = payload;
    try {
      yield* callService(() => send(payload), {
        // Undefined data becomes null, here and for the store, so both see a single empty value.
        callbackSuccess: data => callbackSuccess?.(data ?? null),
        callbackError,
        success: data => success(data ?? null),
        failure,
        onlyLatest: true,
      });
    } catch (error) {
      // The screen could not take the answer.
      callbackError?.(error);
      yield put(failure(error));
    }
  });

/**
 * The two lists pass their whole payload on as the query, callbacks included; the profile needs
 * just the id.
 */
export const profileWorkers = {
  watchGetUserProfileInfo: serve(getUserProfileInfo, ({userId}) => fetchProfileOf(userId)),
  watchGetListUserPosts: serve(getAllUserPosts, fetchUserPosts),
  watchGetListUserProducts: serve(getListUserProducts, fetchUserProducts),
} satisfies Workers;
