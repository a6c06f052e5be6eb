import {useEffect} from 'react';
import {host} from '@/platform/navigation';
import {useLatestCallback} from './useLatestCallback';

/**
 * Takes over the back key and the swipe from the edge while the given screen is in view. The
 * callback returns true when it has handled them; otherwise the default step follows.
 */
export function useAndroidBackHandler(callback: () => boolean | undefined, componentId: string) {
  const handle = useLatestCallback(callback);
  useEffect(() => host.onBackPressed(() => handle() === true, componentId), [componentId, handle]);
}
