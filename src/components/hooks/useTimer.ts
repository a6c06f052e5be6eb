import {useEffect, useState} from 'react';

function createTimer() {
  let timeout: ReturnType<typeof setTimeout> | undefined;
  const stop = () => clearTimeout(timeout);
  function start(callback: () => void, delay: number) {
    stop();
    timeout = setTimeout(callback, delay);
  }
  return {start, stop};
}

/** One delayed call: a new start replaces it, and it is dropped when the component goes. */
export function useTimer() {
  const [timer] = useState(createTimer);
  useEffect(() => timer.stop, [timer]);
  return timer;
}
