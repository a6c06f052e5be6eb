import {useEffect} from 'react';
import {onNewDay} from '@/session/today';
import {useLatestCallback} from './useLatestCallback';

/** Calls the newest callback when another day begins. */
export function useNewDay(callback: () => void) {
  const onDay = useLatestCallback(callback);
  useEffect(() => onNewDay(onDay), [onDay]);
}
