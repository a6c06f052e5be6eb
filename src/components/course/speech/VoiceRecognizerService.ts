// The application's way to the speech recognizer, with the options that every attempt uses.
import {VoiceRecognizer} from '@/platform/voiceRecognizer';
import type {RecognizerEvents, RecognizerStartOptions} from '@/platform/voiceRecognizer/types';
import {Constants} from '@/theme';

const DEFAULT_OPTIONS: RecognizerStartOptions = {
  locale: 'en-US',
  RECOGNIZER_ENGINE: 'GOOGLE',
  EXTRA_LANGUAGE_MODEL: 'LANGUAGE_MODEL_FREE_FORM',
  EXTRA_MAX_RESULTS: 5,
  EXTRA_PARTIAL_RESULTS: true,
  REQUEST_PERMISSIONS_AUTO: true,
};

const listenerOf =
  <Name extends keyof RecognizerEvents>(name: Name) =>
  (handle: (event: RecognizerEvents[Name]) => void) =>
    VoiceRecognizer.addListener(name, handle);

export const VoiceRecognizerService = {
  start: (
    channel: number | undefined,
    sentence: string,
    options?: Partial<RecognizerStartOptions>,
  ) => VoiceRecognizer.start(channel || 0, sentence, {...DEFAULT_OPTIONS, ...options}),
  stop: (channel = 0) => VoiceRecognizer.stop(channel),
  cancel: (channel = 0) => VoiceRecognizer.cancel(channel),
  release: () => VoiceRecognizer.release(),
  isAvailable: () => VoiceRecognizer.isSpeechAvailable(),
  getState: () => VoiceRecognizer.getState(),
  getSpeechRecognitionServices: async () =>
    Constants.isAndroid ? VoiceRecognizer.getSpeechRecognitionServices() : undefined,

  addListener: VoiceRecognizer.addListener,
  onVoiceStart: listenerOf('onVoiceStart'),
  onVoice: listenerOf('onVoice'),
  onVoiceEnd: listenerOf('onVoiceEnd'),
  onError: listenerOf('onError'),
  onModuleStateChange: listenerOf('onModuleStateChange'),
  onSpeechRecognized: listenerOf('onSpeechRecognized'),
};
