// The root worker: starts every watcher once, for the life of the store.
import type {UnknownAction} from '@reduxjs/toolkit';
import {all, call, race, take, takeEvery, takeLatest, takeLeading} from 'redux-saga/effects';
import {crashReporter} from '@/platform/crashReporter';
import {LOGOUT_SUCCESS} from './app/types';
import {appWorkers} from './app/workers';
import {cartWorkers} from './cart/workers';
import {conversationWorkers} from './conversations/workers';
import {courseWorkers} from './courses/workers';
import {englishWorkers} from './english/workers';
import {exerciseWorkers} from './exercises/workers';
import {familyWorkers} from './family/workers';
import {feedWorkers} from './feed/workers';
import {communityPointWorkers} from './loyalty/communityWorkers';
import {loyaltyWorkers} from './loyalty/workers';
import {onBoardingWorkers} from './onBoarding/workers';
import {phoneVerificationWorkers} from './phoneVerification/workers';
import {postDetailWorkers} from './postDetail/workers';
import {postWorkers} from './posts/workers';
import {practiceWorkers} from './practice/workers';
import {profileWorkers} from './profiles/workers';
import {reviewWorkers} from './reviews/workers';
import {searchWorkers} from './search/workers';
import {shopWorkers} from './shop/workers';
import {topicWorkers} from './topics/workers';
import {uploadWorkers} from './uploads/workers';
import {WATCHERS, type WatcherName} from './watchers';
import type {Worker, Workers} from './workers';

/** The workers of all domains, one line each: `...feedWorkers,`. */
const WORKERS: Required<Workers> = {
  ...appWorkers,
  ...cartWorkers,
  ...conversationWorkers,
  ...courseWorkers,
  ...englishWorkers,
  ...exerciseWorkers,
  ...familyWorkers,
  ...feedWorkers,
  ...communityPointWorkers,
  ...loyaltyWorkers,
  ...onBoardingWorkers,
  ...phoneVerificationWorkers,
  ...postDetailWorkers,
  ...postWorkers,
  ...practiceWorkers,
  ...profileWorkers,
  ...reviewWorkers,
  ...shopWorkers,
  ...searchWorkers,
  ...topicWorkers,
  ...uploadWorkers,
};

const TAKE = {latest: takeLatest, every: takeEvery, leading: takeLeading};

/**
 * An error that escapes a handler is reported and ends this run only. A logout ends every run: what
 * the service answers later is about a user who has gone.
 */
const isolated = (handler: Worker['handler']) =>
  function* run(action: UnknownAction) {
    try {
      yield race([call(handler, action as never), take(LOGOUT_SUCCESS)]);
    } catch (error) {
      crashReporter.recordError(error);
    }
  };

export function* root(workers: Workers = WORKERS) {
  yield all(
    Object.entries(workers).map(([name, {types, handler}]) =>
      TAKE[WATCHERS[name as WatcherName]](types, isolated(handler)),
    ),
  );
}
