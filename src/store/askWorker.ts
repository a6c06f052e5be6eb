// Whoever asks a worker is answered, also when a newer action ends the run that was for her.
import type {Middleware} from '@reduxjs/toolkit';
import type {Callbacks} from './serviceCall';

type Ask = {
  isAnswered: boolean;
  /** Fires when nobody wants the answer any more. */
  signal?: AbortSignal;
  /** For a run that ends without a word. */
  fail: (reason?: unknown) => void;
};

/** By the action that carries them. */
const asks = new WeakMap<object, Ask>();
let sending: Ask | undefined;
let signalOfNow: AbortSignal | undefined;

export const askOf = (action: object) => asks.get(action);

export const isOver = (ask?: Ask) => Boolean(ask && (ask.isAnswered || ask.signal?.aborted));

/** Notes the action that `askWorker` sends, however its callbacks are wrapped. */
export const notesAsks: Middleware = () => next => action => {
  if (sending) asks.set(action as object, sending);
  sending = undefined;
  return next(action);
};

/**
 * Turns the callbacks of a worker's action into a promise:
 * `askWorker<Post[]>(callbacks => dispatch(loadPosts({offset, ...callbacks})))`.
 * A read that a newer action has replaced is sent again; a write waits its turn, and is sent once.
 * After a logout the promise never settles.
 */
export const askWorker = <Data>(send: (callbacks: Required<Callbacks<Data>>) => unknown) =>
  new Promise<Data>((resolve, reject) => {
    const ask: Ask = {isAnswered: false, signal: signalOfNow, fail: reject};
    const answer =
      <Value>(settle: (value: Value) => void) =>
      (value: Value) => {
        if (isOver(ask)) return;
        ask.isAnswered = true;
        settle(value);
      };
    sending = ask;
    send({callbackSuccess: answer(resolve), callbackError: answer(reject)});
    sending = undefined;
  });

/** What `load` asks before its first pause is wanted only until `signal` fires, and not answered after. */
export function wantedUntil<Result>(signal: AbortSignal, load: () => Result): Result {
  const outer = signalOfNow;
  signalOfNow = signal;
  try {
    return load();
  } finally {
    signalOfNow = outer;
  }
}
