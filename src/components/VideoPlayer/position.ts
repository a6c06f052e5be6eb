// The position and length of the video that plays. They change several times a second, so only the
// small parts that show them draw anew. One player at a time is on screen.
import {useSyncExternalStore} from 'react';
import type {PlaybackProgress} from '@/platform/video';

function createCell<Value>(value: Value) {
  const listeners = new Set<() => void>();
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  return {
    get: () => value,
    set(next: Value) {
      value = next;
      for (const listener of [...listeners]) listener();
    },
    use: () => useSyncExternalStore(subscribe, () => value),
  };
}

/** Nothing before the first report and after the player has left. */
export const progress = createCell<PlaybackProgress | null>(null);
/** Seconds; nothing before the first video has loaded. */
export const duration = createCell<number | null>(null);
