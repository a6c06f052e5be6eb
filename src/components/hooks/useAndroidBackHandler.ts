import {useEffect} from 'react';
import {host} from '@/platform/navigation';
import {Constants} from '@/theme';
import {useLatestCallback} from './useLatestCallback';

/**
 * Takes over the back key while the given screen is in view. The callback returns true when it has
 * handled the press; otherwise the default step follows.
 */
export function useAndroidBackHandler(callback: () => boolean | undefined, componentId: string) {
  const handle = useLatestCallback(callback);
  useEffect(() => {
    if (Constants.isAndroid) {
      return host.onBackPressed(() => handle() === true, componentId);
    }
  }, [componentId, handle]);
}
