import {useEffect, useState} from 'react';

/** In milliseconds. */
const UNSEEN_FOR = 200;

/** Says yes after a moment: what has come by then shows without a flash of a spinner. */
export function useIsLate(): boolean {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), UNSEEN_FOR);
    return () => clearTimeout(timer);
  }, []);
  return isLate;
}
