import {useEffect, useState} from 'react';

/**
 * Whole seconds since a moment, up to a limit; 0 without a moment. Read from the time of day: the
 * count goes on while the phone sleeps or shows another application.
 */
export function usePassedSeconds(since: number | undefined, limit: number): number {
  const [now, setNow] = useState(0);

  useEffect(() => {
    if (since === undefined) return;
    const timer = setInterval(() => {
      const time = Date.now();
      setNow(time);
      if (time - since >= limit * 1000) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [since, limit]);

  const passed = since === undefined ? 0 : Math.round((now - since) / 1000);
  return Math.min(Math.max(passed, 0), limit);
}
