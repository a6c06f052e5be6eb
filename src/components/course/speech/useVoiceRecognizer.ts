// Turns the recognizer's events into state of one component.
import {useEffect, useRef, useState} from 'react';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {EVENT} from '@/config/constants/events';
import {showToast} from '@/navigation/modals';
import type {
  RecognizerEvents,
  RecognizerStartOptions,
  RecognizerState,
} from '@/platform/voiceRecognizer/types';
import {Services} from '@/session/services';
import {VoiceRecognizerService} from './VoiceRecognizerService';

let lastChannel = 0;

/** Hears the events of every channel. */
export function useVoiceRecognizerEvent<Name extends keyof RecognizerEvents>(
  name: Name,
  handle: (event: RecognizerEvents[Name]) => void,
) {
  const onEvent = useLatestCallback(handle);
  useEffect(
    () => VoiceRecognizerService.addListener(name, event => onEvent(event)).remove,
    [name, onEvent],
  );
}

/** The recognizer's state, whichever channel it serves. */
export function useVoiceRecognizerState(): RecognizerState {
  const [state, setState] = useState<RecognizerState>('NONE');
  useEffect(() => {
    VoiceRecognizerService.getState().then(setState);
  }, []);
  useVoiceRecognizerEvent('onModuleStateChange', event => setState(event.state));
  return state;
}

/** Records on a channel of its own, which no other component ever gets. */
export function useVoiceRecognizer(sentence: string, options?: Partial<RecognizerStartOptions>) {
  const [channel] = useState(() => ++lastChannel);
  const [state, setState] = useState<RecognizerState>('NONE');
  const [result, setResult] = useState<RecognizerEvents['onSpeechRecognized']>();
  const isStarting = useRef(false);

  useVoiceRecognizerEvent('onModuleStateChange', event => {
    if (event.channel === channel) setState(event.state);
  });
  useVoiceRecognizerEvent('onSpeechRecognized', event => {
    if (event.channel === channel) setResult(event);
  });
  useVoiceRecognizerEvent('onError', event => {
    if (event.channel !== channel) return;
    setState('NONE');
    showToast({message: 'Đã xảy ra lỗi. Vui lòng thử lại sau!'});
  });

  /** The microphone may open late, and the user may be asked for it: one recording begins then. */
  async function start() {
    if (isStarting.current) return;
    isStarting.current = true;
    Services.EventEmitter.emit(EVENT.recordingStart);
    await VoiceRecognizerService.start(channel, sentence, options);
    isStarting.current = false;
  }

  return {
    state,
    audioFile: result?.filePath,
    response: result?.response,
    start,
    stop: () => VoiceRecognizerService.stop(channel),
    cancel: () => VoiceRecognizerService.cancel(channel),
  };
}
