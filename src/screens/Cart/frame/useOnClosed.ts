import {useEffect, useEffectEvent} from 'react';

/** Calls back once when the screen is gone, by whichever road it was closed. */
export function useOnClosed(callback: () => void) {
  const onClosed = useEffectEvent(callback);
  useEffect(() => () => onClosed(), []);
}
