import {useEffect, useState} from 'react';

const WAIT_SECONDS = 60;

/**
 * Counts down to the next code. It shows nothing during its first second, so it takes 61 in all, and
 * follows the time of day: a phone that slept meanwhile has not lost any of it.
 */
export function useResendClock() {
  const [startedAt, setStartedAt] = useState<number>();
  const [passed, setPassed] = useState(0);

  useEffect(() => {
    if (startedAt === undefined) return;
    const timer = setInterval(() => {
      const seconds = Math.round((Date.now() - startedAt) / 1000);
      if (seconds <= WAIT_SECONDS) return setPassed(seconds);
      setPassed(0);
      setStartedAt(undefined);
    }, 1000);
    return () => clearInterval(timer);
  }, [startedAt]);

  return {
    isRunning: passed > 0,
    secondsLeft: WAIT_SECONDS - passed,
    /** Leaves a clock that runs already as it is. */
    start: () => setStartedAt(current => current ?? Date.now()),
    stop() {
      setPassed(0);
      setStartedAt(undefined);
    },
  };
}
