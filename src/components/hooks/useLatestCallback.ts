import {useCallback, useLayoutEffect, useRef} from 'react';

/**
 * A function that keeps its identity and runs the newest callback, for whoever holds on to it.
 *
 * Memo components, and hooks that one may use, take it in place of `useEffectEvent`, which there runs
 * its first callback for ever. React 19.3 mends that.
 */
export function useLatestCallback<Args extends unknown[], Result>(
  callback: (...args: Args) => Result,
) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
