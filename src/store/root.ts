// The root worker: starts every watcher once, for the life of the store.
import {all, call} from 'redux-saga/effects';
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
import {serve} from './serve';
import {shopWorkers} from './shop/workers';
import {topicWorkers} from './topics/workers';
import {uploadWorkers} from './uploads/workers';
import type {WatcherName} from './watchers';
import type {Workers} from './workers';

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

/**
 * Takes the workers as a parameter so that a test can run a few of its own. Each entry becomes one
 * `serve` loop, which gets the key to look up its policy. Those loops have no end, so `root`
 * doesn't finish by itself.
 */
export function* root(workers: Workers = WORKERS) {
  // `all` starts the loops side by side, and each gets to its first `take` without waiting, so an
  // action dispatched right after the start is heard. An error that left one loop would end all
  // the others with it, which is why `serve` catches what a handler throws. The cast is needed
  // because `Object.entries` gives its keys as plain strings.
  yield all(
    Object.entries(workers).map(([name, worker]) => call(serve, name as WatcherName, worker)),
  );
}
