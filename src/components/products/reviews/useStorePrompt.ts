import {useEffect, useRef} from 'react';
import {ASKED_FOR_REVIEW} from '@/config/constants/storedKeys';
import {fetchRemoteValue} from '@/config/remoteConfig';
import {REMOTE_CONFIG_DEFAULTS} from '@/config/remoteConfigDefaults';
import {AsyncStore} from '@/platform/keyValueStore';
import {requestStoreReview} from '@/platform/storeReview';
import {Constants} from '@/theme';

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
      if (!isEnabled.current || (await AsyncStore.getItem(ASKED_FOR_REVIEW))) return false;
      await AsyncStore.setItem(ASKED_FOR_REVIEW, new Date().toString());
    } catch {
      // Without the entry the prompt would take every tap.
      return false;
    }
    requestStoreReview().catch(() => {});
    return true;
  };
}
