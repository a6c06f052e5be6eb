import {useEffect, useState} from 'react';
import {fetchUserProfile} from '@/api/profiles/requests';
import {fetchRemoteValue} from '@/config/remoteConfig';
import {REMOTE_CONFIG_DEFAULTS} from '@/config/remoteConfigDefaults';
import {isIOS} from '@/platform/deviceInfo';
import {onSignedInAgain} from '@/session/endedSignIn';

type Key = 'BMIToolConfig' | 'ZaloConnectUR' | 'CustomerSupportURL';

/** Nothing until it is read. The built-in value holds when there is no other. */
function useRemoteValue<Name extends Key>(key: Name) {
  const [value, setValue] = useState<(typeof REMOTE_CONFIG_DEFAULTS)[Name]>();
  useEffect(() => {
    const fallback = REMOTE_CONFIG_DEFAULTS[key];
    fetchRemoteValue({key, fallback})
      .catch(() => fallback)
      .then(found => setValue(found || fallback));
  }, [key]);
  return value;
}

/** What decides on some rows of the settings. Each is read once, and none waits for another. */
export function useSettingsConfig() {
  const [userType, setUserType] = useState<number | null>();
  useEffect(() => {
    const read = () =>
      void fetchUserProfile().then(
        profile => setUserType(profile?.type),
        () => {},
      );
    read();
    // The tab is there already when a guest presses it and gets the sign-in.
    return onSignedInAgain(read);
  }, []);
  const bmi = useRemoteValue('BMIToolConfig') ?? REMOTE_CONFIG_DEFAULTS.BMIToolConfig;
  const help = useRemoteValue('CustomerSupportURL') ?? REMOTE_CONFIG_DEFAULTS.CustomerSupportURL;
  return {
    userType,
    isBmiEnabled: Boolean(isIOS ? bmi.enableOnIOS : bmi.enableOnAndroid),
    zaloLink: useRemoteValue('ZaloConnectUR')?.zaloConnectURL ?? '',
    helpLink: help.landingPageURL,
  };
}
