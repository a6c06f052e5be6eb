import {useEffect} from 'react';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {Services} from '@/session/services';

/** In milliseconds. A phone doesn't tell when its network is back. */
const REVIVAL_INTERVAL = 10_000;

/** Keeps messages coming to an open screen. What came while there was no connection is read by `catchUp`. */
export function useLiveMessages(catchUp: () => unknown) {
  const onReconnected = useLatestCallback(catchUp);
  useEffect(() => {
    const {revive, onReconnected: listen} = Services.Socket;
    const stop = listen?.(() => void onReconnected());
    revive?.();
    const timer = setInterval(() => revive?.(), REVIVAL_INTERVAL);
    return () => {
      clearInterval(timer);
      stop?.();
    };
  }, [onReconnected]);
}
