/*
 * Starts out from the built-in configuration and asks for the fetched one a single time, on mount.
 */
import {useEffect, useRef, useState} from 'react';
import {BUILT_IN, drawOnBoardingVersion, fetchLoginConfig, type LoginConfig} from './loginConfig';

/** The built-in configuration holds until the service's own is there. */
export function useLoginConfig() {
  const [config, setConfig] = useState<LoginConfig>(BUILT_IN);
  // Written before `setConfig`, so the render that brings the fetched configuration already finds
  // its version; until then it is 1.
  const onBoardingVersion = useRef(1);
  useEffect(() => {
    fetchLoginConfig().then(fetched => {
      onBoardingVersion.current = drawOnBoardingVersion(fetched);
      setConfig(fetched);
    });
  }, []);
  return {config, onBoardingVersion};
}
