import type {Unsubscribe} from './types';

/**
 * Listeners of one kind of event. Events are delivered after the running code, in the order in which
 * they were raised, so a caller finishes what it is doing before anyone hears of it.
 */
export function createEvent<T>() {
  const listeners = new Set<(event: T) => void>();
  return {
    listen(listener: (event: T) => void): Unsubscribe {
      const own = (event: T) => listener(event);
      listeners.add(own);
      return () => listeners.delete(own);
    },
    raise(event: T) {
      queueMicrotask(() => {
        for (const listener of [...listeners]) {
          try {
            listener(event);
          } catch (error) {
            // One listener's fault is its own; it still shows up as an uncaught error.
            setTimeout(() => {
              throw error;
            });
          }
        }
      });
    },
  };
}
