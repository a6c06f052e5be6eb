import {useEffect, useState} from 'react';
import {useLatestCallback} from './useLatestCallback';

const SECOND = 1000;

/** The milliseconds until a moment in Unix seconds, anew each second. It calls back once at the end. */
export function useTimeLeft(endTime: number, onEndReached?: () => void) {
  const [end] = useState(endTime * SECOND);
  const [left, setLeft] = useState(() => Math.max(end - Date.now(), 0));
  const onEnd = useLatestCallback(() => onEndReached?.());
  useEffect(() => {
    const ticker = setInterval(() => {
      const remaining = Math.max(end - Date.now(), 0);
      setLeft(remaining);
      if (remaining > 0) return;
      clearInterval(ticker);
      onEnd();
    }, SECOND);
    return () => clearInterval(ticker);
  }, [end, onEnd]);
  return left;
}
