import {onlineManager} from '@tanstack/react-query';
import {useEffect} from 'react';
import {onReturn} from '@/platform/returns';
import {onSignedInAgain} from '@/session/endedSignIn';
import {useLatestCallback} from './useLatestCallback';

/** Makes up for a read that failed: when she comes back, when the connection does, or her sign-in. */
export function useRetryOnReturn(hasFailed: boolean, retry: () => void) {
  const tryAgain = useLatestCallback(retry);
  useEffect(() => {
    if (!hasFailed) return;
    const stops = [
      onReturn(() => tryAgain()),
      onSignedInAgain(() => tryAgain()),
      onlineManager.subscribe(isOnline => isOnline && tryAgain()),
    ];
    return () => stops.forEach(stop => void stop());
  }, [hasFailed, tryAgain]);
}
