import {useEffect, useState} from 'react';

const STEP = 5;
const PAUSE = 10;

/** How many entries of a long list to draw now: the first ones show before the last are ready. */
export function useGradualCount(total: number): number {
  const [count, setCount] = useState(STEP);
  useEffect(() => {
    if (count >= total) return;
    const next = setTimeout(() => setCount(count + STEP), PAUSE);
    return () => clearTimeout(next);
  }, [count, total]);
  return Math.min(count, total);
}
