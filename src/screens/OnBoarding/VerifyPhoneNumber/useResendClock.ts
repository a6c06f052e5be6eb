import {useState} from 'react';
import {usePassedSeconds} from '@/components/hooks/usePassedSeconds';

const WAIT = 60;

/** Counts down to the next code. It shows nothing during its first second, so it takes 61 in all. */
export function useResendClock() {
  const [startedAt, setStartedAt] = useState<number>();
  const passed = usePassedSeconds(startedAt, WAIT + 1);
  const isOver = passed > WAIT;

  return {
    isRunning: passed > 0 && !isOver,
    secondsLeft: WAIT - passed,
    /** Leaves a clock that runs already as it is. */
    start: () => setStartedAt(current => (isOver || !current ? Date.now() : current)),
    stop: () => setStartedAt(undefined),
  };
}
