// Tells when the user comes back to the application: on a phone from another one or from sleep, in a
// browser from another tab.
import {AppState} from 'react-native';

/** Returns the way to stop listening. */
export function onReturn(listener: () => void): () => void {
  const states = AppState.addEventListener('change', state => {
    if (state === 'active') listener();
  });
  return () => states.remove();
}

/** Calls back at once, or when the user comes back: Android opens and closes no dialog before. */
export function inFront(act: () => void) {
  if (AppState.currentState === 'active') return act();
  const stop = onReturn(() => {
    stop();
    act();
  });
}
