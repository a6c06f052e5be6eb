import {useEffect, useRef} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {useLatestCallback} from './useLatestCallback';

type Form = {
  /** Nothing stands in the form that its writer could miss. */
  isFree: boolean;
  /** What stands there waits for the next start anyway. */
  isKept: () => boolean;
  keep: () => void;
  forget: () => void;
};

/**
 * Keeps what stands in a form while she is in another application. A phone may end ours behind the
 * camera, and when she grants it a right in the system's settings.
 */
export function useKeptWhileAway({isFree, isKept, keep, forget}: Form) {
  const isAway = useRef(false);
  const change = useLatestCallback((state: AppStateStatus) => {
    if (state === 'background' && !isFree) {
      isAway.current ||= !isKept();
      keep();
    } else if (state === 'active' && isAway.current) {
      isAway.current = false;
      forget();
    }
  });
  useEffect(() => {
    const changes = AppState.addEventListener('change', change);
    return () => changes.remove();
  }, [change]);
}
