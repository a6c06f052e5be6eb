import {useRef} from 'react';
import {untilNextReading} from '@/api/shop/saleClock';
import {useTimer} from './useTimer';

/**
 * Gives the callback for the moment, in Unix seconds, at which a sale begins or ends. It reloads at
 * once, and later when the same moment has come back.
 */
export function useReloadAtEnd(changesAt: number, reload: () => void) {
  const last = useRef(0);
  const timer = useTimer();
  return () => {
    timer.stop();
    const isRepeat = last.current === changesAt;
    last.current = changesAt;
    if (isRepeat) timer.start(reload, untilNextReading(changesAt, Date.now()));
    else reload();
  };
}
