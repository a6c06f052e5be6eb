import {useRef} from 'react';
import {useTimer} from './useTimer';

const FIRST_WAIT = 2000;
const LONGEST_WAIT = 60_000;

/**
 * Gives the callback for the end of a count-down, which reloads at once. When the same `deadline`
 * comes back, as it does with a wrong clock, it waits longer each time.
 */
export function useReloadAtEnd(deadline: string, reload: () => void) {
  const last = useRef({deadline: '', wait: 0});
  const timer = useTimer();
  return () => {
    timer.stop();
    const isRepeat = last.current.deadline === deadline;
    const wait = isRepeat ? Math.min(last.current.wait * 2 || FIRST_WAIT, LONGEST_WAIT) : 0;
    last.current = {deadline, wait};
    if (isRepeat) timer.start(reload, wait);
    else reload();
  };
}
