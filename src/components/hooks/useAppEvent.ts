import {useEffect, useEffectEvent} from 'react';
import {Services} from '@/session/services';

/** Listens to one of the signals of EVENT while the component is there. */
export function useAppEvent<Args extends unknown[]>(
  event: string,
  handle: (...args: Args) => void,
) {
  const onEvent = useEffectEvent(handle);
  useEffect(() => {
    const listener = (...args: unknown[]) => onEvent(...(args as Args));
    Services.EventEmitter.on(event, listener);
    return () => Services.EventEmitter.off(event, listener);
  }, [event]);
}
