// Some workers drop a request that arrives while they serve another one. Whoever needs an answer to
// each request dispatches it through `inTurn`, and it waits until the worker is free.
import type {UnknownAction} from '@reduxjs/toolkit';
import {call, cancelled} from 'redux-saga/effects';

/** Holds a type for as long as its worker runs. */
const waitingByType = new Map<string, (() => void)[]>();

export const inTurn = (action: UnknownAction) =>
  function send(dispatch: (action: UnknownAction) => unknown) {
    const waiting = waitingByType.get(action.type);
    if (waiting) waiting.push(() => send(dispatch));
    else dispatch(action);
  };

/** Makes a worker call up those who wait. After a logout they are forgotten. */
export const takingTurns = <Action extends UnknownAction>(handler: (action: Action) => unknown) =>
  function* work(action: Action) {
    const waiting: (() => void)[] = [];
    waitingByType.set(action.type, waiting);
    try {
      yield call(handler, action);
    } finally {
      waitingByType.delete(action.type);
      const isCancelled: boolean = yield cancelled();
      // The worker listens again only when this run has ended.
      if (!isCancelled) for (const send of waiting) Promise.resolve().then(send);
    }
  };
