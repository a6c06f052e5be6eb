import {useEffect, useRef} from 'react';

/**
 * Tells the answers of the latest choice from older ones. Each call begins a turn and returns its
 * guard: a guarded handler does nothing once another turn has begun or the screen has closed.
 */
export function useLatestTurn() {
  const latest = useRef(0);
  useEffect(
    () => () => {
      latest.current += 1;
    },
    [],
  );
  return () => {
    const turn = ++latest.current;
    return <Args extends unknown[]>(handler: (...args: Args) => void) =>
      (...args: Args) => {
        if (turn === latest.current) handler(...args);
      };
  };
}

export type Guard = ReturnType<ReturnType<typeof useLatestTurn>>;
