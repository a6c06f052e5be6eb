import {useEffect, useRef} from 'react';
import {fetchRemoteValue} from '@/config/remoteConfig';
import {REMOTE_CONFIG_DEFAULTS} from '@/config/remoteConfigDefaults';
import {AsyncStore} from '@/platform/keyValueStore';
import {requestStoreReview} from '@/platform/storeReview';
import {Constants} from '@/theme';

/** Holds the time at which the store's prompt was asked for. */
const ASKED_AT = 'in_App_Review';
const BUILT_IN = REMOTE_CONFIG_DEFAULTS.configInAppReview;

/**
 * Returns what offers the store's review prompt, once for each installation. It resolves with true
 * when it has done so.
 */
export function useStorePrompt() {
  const isEnabled = useRef(false);
  useEffect(() => {
    fetchRemoteValue({key: 'configInAppReview', fallback: BUILT_IN})
      .catch(() => BUILT_IN)
      .then(config => {
        const {enableOnAndroid, enableOnIOS} = config ?? BUILT_IN;
        isEnabled.current = Constants.isAndroidPhone ? enableOnAndroid : enableOnIOS;
      });
  }, []);

  return async () => {
    try {
      if (!isEnabled.current || (await AsyncStore.getItem(ASKED_AT))) return false;
      await AsyncStore.setItem(ASKED_AT, new Date().toString());
    } catch {
      // Without the entry the prompt would take every tap.
      return false;
    }
    requestStoreReview().catch(() => {});
    return true;
  };
}
