import {useEffect} from 'react';
import {Services} from '@/session/services';
import {useLatestCallback} from './useLatestCallback';

/** Listens to one of the signals of EVENT while the component is there. */
export function useAppEvent<Args extends unknown[]>(
  event: string,
  handle: (...args: Args) => void,
) {
  const onEvent = useLatestCallback(handle);
  useEffect(() => {
    const listener = (...args: unknown[]) => onEvent(...(args as Args));
    Services.EventEmitter.on(event, listener);
    return () => Services.EventEmitter.off(event, listener);
  }, [event, onEvent]);
}
