// How a worker takes its actions. By its policy a newer one may end the run under way, or be ignored;
// whoever asked through `askWorker` then waits in line, and is answered all the same.
import type {UnknownAction} from '@reduxjs/toolkit';
import type {Task} from 'redux-saga';
import {call, cancel, fork, race, take} from 'redux-saga/effects';
import {crashReporter} from '@/platform/crashReporter';
import {untilAborted} from '@/utils/untilAborted';
import {LOGOUT_SUCCESS} from './app/types';
import {askOf, isOver} from './askWorker';
import {isRead, WATCHERS, type WatcherName} from './watchers';
import type {Worker} from './workers';

export function* serve(name: WatcherName, {types, handler}: Worker) {
  const policy = WATCHERS[name];
  const reads = isRead(name);
  let line: UnknownAction[] = [];
  let current: UnknownAction | undefined;
  let task: Task | undefined;

  /**
   * An error that escapes a handler is reported and ends this run only. A logout ends every run: what
   * the service answers later is about a user who has gone.
   */
  function* run(action: UnknownAction) {
    const ask = askOf(action);
    let isReplaced = true;
    try {
      const {logout} = yield race({
        done: call(handler, action as never),
        logout: take(LOGOUT_SUCCESS),
        // A closed screen lets the others go on. What was written is served to its end.
        ...(reads && ask && {unwanted: call(untilAborted, ask.signal)}),
      });
      isReplaced = false;
      if (logout) line = [];
      else if (!isOver(ask)) ask?.fail();
    } catch (error) {
      isReplaced = false;
      crashReporter.recordError(error);
      ask?.fail(error);
    } finally {
      if (isReplaced && reads && ask) line.push(action);
    }
  }

  /** The newest read comes first, since its screen is in view. Writes keep their order. */
  function* work() {
    while (line.length > 0) {
      current = reads ? line.pop() : line.shift();
      if (current && !(reads && isOver(askOf(current)))) yield* run(current);
    }
  }

  while (true) {
    const action: UnknownAction = yield take(types);
    const isAsked = Boolean(askOf(action));
    // A write that somebody waits for neither ends another one nor is ended.
    const hasToWait = policy === 'leading' || (!reads && (isAsked || (current && askOf(current))));
    if (policy === 'every') yield fork(run, action);
    else if (hasToWait && task?.isRunning()) {
      if (isAsked || policy === 'latest') line.push(action);
    } else {
      if (task) yield cancel(task);
      line.push(action);
      task = yield fork(work);
    }
  }
}
