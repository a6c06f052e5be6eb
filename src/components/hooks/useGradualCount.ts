import {useEffect, useState} from 'react';

const STEP = 5;

/**
 * How many entries of a long list to draw now: the first ones show before the last are ready.
 * `pause` lies between one batch and the next.
 */
export function useGradualCount(total: number, pause = 10): number {
  const [count, setCount] = useState(STEP);
  useEffect(() => {
    if (count >= total) return;
    const next = setTimeout(() => setCount(count + STEP), pause);
    return () => clearTimeout(next);
  }, [count, total, pause]);
  return Math.min(count, total);
}
