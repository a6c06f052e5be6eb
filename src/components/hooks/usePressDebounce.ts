import {useCallback, useEffect, useRef} from 'react';

/** How long after a tap the next one still counts as the same. */
export const PRESS_WINDOW = 300;

/** A browser that is still drawing hears of a tap late, but knows when it was. */
const timeOfTap = () => globalThis.event?.timeStamp ?? performance.now();

/**
 * Guards a press handler against bursts of taps: the first acts at once, and one that follows the
 * previous tap, acted on or dropped, within the window is dropped. The guarded handler keeps its
 * identity and its window while the component is shown.
 */
export function usePressDebounce<Args extends unknown[]>(
  onPress: ((...args: Args) => void) | null | undefined,
  window = PRESS_WINDOW,
): (...args: Args) => void {
  const latest = useRef(onPress);
  const previousTap = useRef(Number.NEGATIVE_INFINITY);
  useEffect(() => {
    latest.current = onPress;
  });

  return useCallback(
    (...args: Args) => {
      const tappedAt = timeOfTap();
      const isFirst = tappedAt - previousTap.current >= window;
      previousTap.current = tappedAt;
      if (isFirst) latest.current?.(...args);
    },
    [window],
  );
}
