import {useEffect, useRef} from 'react';
import {host} from '@/platform/navigation';
import {Constants} from '@/theme';

/**
 * Takes over the back key while the given screen is in view. The callback returns true when it has
 * handled the press; otherwise the default step follows.
 */
export function useAndroidBackHandler(callback: () => boolean | undefined, componentId: string) {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  useEffect(() => {
    if (Constants.isAndroid) {
      return host.onBackPressed(() => latest.current() === true, componentId);
    }
  }, [componentId]);
}
