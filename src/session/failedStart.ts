// An application that falls over again right after a restart most likely fails on what it has saved.
import {FastStorage} from './FastStorage';
import {forgetAsked} from './unsent';

const RESTARTED_AT = 'RESTARTED_AT';
const IS_FRESH_START_DUE = 'IS_FRESH_START_DUE';
/** In milliseconds; a cheap phone needs most of it to start. */
const RIGHT_AFTER = 60_000;

function note(key: string, value: string | boolean) {
  try {
    FastStorage.set(key, value);
  } catch {
    // The store is full.
  }
}

export const noteRestart = () => note(RESTARTED_AT, String(Date.now()));

export function noteFailure() {
  const restartedAt = Number(FastStorage.getString(RESTARTED_AT));
  if (Date.now() - restartedAt < RIGHT_AFTER) {
    note(IS_FRESH_START_DUE, true);
    forgetAsked();
  }
}

/** True once after such a failure: this start does without what was saved. */
export function takeFreshStart(): boolean {
  const isDue = FastStorage.getBoolean(IS_FRESH_START_DUE) ?? false;
  if (isDue) FastStorage.delete(IS_FRESH_START_DUE);
  return isDue;
}
