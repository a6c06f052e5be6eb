import {useEffect, useState} from 'react';
import {requestSpeechConfigs} from '@/config/remoteConfig';
import {Storage} from '@/session/Storage';
import {isNullOrEmpty} from '@/utils/validators';
import {requestPermission} from './requestPermission';
import {VoiceRecognizerService} from './VoiceRecognizerService';

let hasAsked = false;

/** Asks for the microphone when the first record button of a screen shows. */
export function askToRecord() {
  if (!hasAsked) requestPermission();
  hasAsked = true;
}

/**
 * What every screen does on which the learner may speak: it fetches the scorer's settings while
 * they are missing, and frees the recognizer when it closes. The screen loads its content once this
 * returns true.
 */
export function useSpeakingScreen(): boolean {
  const [hadSettings] = useState(
    () => !isNullOrEmpty(Storage.speechModuleConfigs?.speechace?.apiKey),
  );
  const [hasFetched, setHasFetched] = useState(false);

  useEffect(() => {
    const goOn = () => setHasFetched(true);
    if (!hadSettings) requestSpeechConfigs().then(goOn, goOn);
    return () => {
      hasAsked = false;
      VoiceRecognizerService.release();
    };
  }, [hadSettings]);

  return hadSettings || hasFetched;
}
