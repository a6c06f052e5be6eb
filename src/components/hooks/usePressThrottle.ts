import {useRef} from 'react';
import {PRESS_WINDOW, usePressDebounce} from './usePressDebounce';

/**
 * Like `usePressDebounce`, but a dropped tap doesn't start the window anew: a finger that keeps
 * tapping gets through once in every window.
 */
export function usePressThrottle<Args extends unknown[]>(
  onPress: ((...args: Args) => void) | undefined,
): (...args: Args) => void {
  const acceptedAt = useRef(Number.NEGATIVE_INFINITY);
  return usePressDebounce((...args: Args) => {
    if (performance.now() - acceptedAt.current < PRESS_WINDOW) return;
    acceptedAt.current = performance.now();
    onPress?.(...args);
  }, 0);
}
