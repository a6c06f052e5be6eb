import {useEffect} from 'react';
import {useIsOpen} from '@/components/hooks/useIsOpen';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';

/**
 * Calls back once when the screen is gone, by whichever road it was closed. The returned function does
 * so again after an answer that came too late for that.
 */
export function useOnClosed(callback: () => void) {
  const onClosed = useLatestCallback(callback);
  useEffect(() => () => onClosed(), [onClosed]);
  const isOpen = useIsOpen();
  return () => {
    if (!isOpen()) onClosed();
  };
}
