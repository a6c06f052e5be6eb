import {useEffect} from 'react';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';

/** Calls back once when the screen is gone, by whichever road it was closed. */
export function useOnClosed(callback: () => void) {
  const onClosed = useLatestCallback(callback);
  useEffect(() => () => onClosed(), [onClosed]);
}
