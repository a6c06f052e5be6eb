import {useEffect, useRef} from 'react';

const RETRIES = 50;
const LONGEST_PAUSE = 5;

/** A connection that was lost comes back: the video loads again, after a pause that grows. */
export function useRetries(reload: () => void) {
  const tried = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    /** False once it has been tried often enough. */
    tryAgain() {
      if (tried.current >= RETRIES) return false;
      tried.current++;
      clearTimeout(timer.current);
      timer.current = setTimeout(reload, Math.min(tried.current, LONGEST_PAUSE) * 1000);
      return true;
    },
    startOver() {
      tried.current = 0;
      clearTimeout(timer.current);
    },
  };
}
