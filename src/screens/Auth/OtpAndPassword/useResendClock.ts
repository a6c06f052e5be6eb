import {useEffect, useState} from 'react';

const WAIT = 60;

/** The seconds until another code may be asked for. */
export function useResendClock() {
  const [startedAt, setStartedAt] = useState(() => Date.now());
  const [seconds, setSeconds] = useState(WAIT);

  useEffect(() => {
    // Read from the time of day: the clock goes on while the user looks for the code elsewhere.
    const timer = setInterval(() => {
      const left = Math.max(WAIT - Math.round((Date.now() - startedAt) / 1000), 0);
      setSeconds(left);
      if (left === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [startedAt]);

  function restart() {
    setStartedAt(Date.now());
    setSeconds(WAIT);
  }
  return {seconds, restart};
}
