// Records a spoken attempt and has it scored. Every call names a channel, and what becomes of the
// attempt is told by events on that channel.
import {trackPlayer} from '../audio';
import {microphone} from './microphone';
import {score} from './scorer';
import type {RecognizerEvents, RecognizerStartOptions, RecognizerState, Recording} from './types';

const LEVEL_INTERVAL = 100;
/** A recording that nobody stops is ended and scored after this time. */
const LONGEST_RECORDING = 30_000;

type EventName = keyof RecognizerEvents;

type Attempt = {
  sentence: string;
  locale: string;
  state: RecognizerState;
  peakLevel: number;
  sending: AbortController;
  /** It is there for as long as the microphone is in use. */
  recording?: Recording;
  meter?: ReturnType<typeof setInterval>;
};

const attempts = new Map<number, Attempt>();
const listeners = new Set<{name: EventName; handle: (event: never) => void}>();

function emit<Name extends EventName>(name: Name, event: RecognizerEvents[Name]) {
  for (const listener of [...listeners]) {
    if (listener.name === name) listener.handle(event as never);
  }
}

function enter(channel: number, attempt: Attempt, state: RecognizerState) {
  attempt.state = state;
  emit('onModuleStateChange', {channel, state});
}

function endRecording(channel: number, attempt: Attempt) {
  const {recording} = attempt;
  if (!recording) return undefined;
  attempt.recording = undefined;
  clearInterval(attempt.meter);
  emit('onVoiceEnd', {channel});
  return recording.stop();
}

async function cancel(channel: number) {
  const attempt = attempts.get(channel);
  if (!attempt) return;
  attempts.delete(channel);
  attempt.sending.abort();
  const stopping = endRecording(channel, attempt);
  enter(channel, attempt, 'NONE');
  await stopping?.catch(() => {});
}

function fail(channel: number, attempt: Attempt, error: unknown) {
  if (attempts.get(channel) !== attempt) return;
  emit('onError', {channel, error: String(error)});
  return cancel(channel);
}

function meter(channel: number, attempt: Attempt, recording: Recording) {
  const endsAt = Date.now() + LONGEST_RECORDING;
  attempt.meter = setInterval(() => {
    const level = recording.level();
    attempt.peakLevel = Math.max(attempt.peakLevel, level);
    emit('onVoice', {channel, level});
    if (Date.now() >= endsAt) stop(channel);
  }, LEVEL_INTERVAL);
}

async function start(channel: number, sentence: string, options: RecognizerStartOptions) {
  // There is one microphone: only what is being scored on another channel goes on.
  const freeing = [...attempts]
    .filter(([other, {state}]) => other === channel || state !== 'RECOGNIZING')
    .map(([other]) => cancel(other));
  const sending = new AbortController();
  const attempt: Attempt = {sentence, locale: options.locale, state: 'NONE', peakLevel: 0, sending};
  attempts.set(channel, attempt);
  try {
    await Promise.all(freeing);
    const isAllowed =
      (await microphone.isAllowed()) ||
      (options.REQUEST_PERMISSIONS_AUTO && (await microphone.ask()));
    if (!isAllowed) throw new Error('The microphone may not be used');
    // It would be heard in the recording.
    trackPlayer.pause();
    const recording = await microphone.record();
    if (attempts.get(channel) !== attempt) {
      await recording.stop();
      return;
    }
    attempt.recording = recording;
    meter(channel, attempt, recording);
    enter(channel, attempt, 'RECORDING');
    emit('onVoiceStart', {channel});
  } catch (error) {
    await fail(channel, attempt, error);
  }
}

async function stop(channel: number) {
  const attempt = attempts.get(channel);
  const stopping = attempt && endRecording(channel, attempt);
  if (!attempt || !stopping) return;
  enter(channel, attempt, 'RECOGNIZING');
  try {
    const file = await stopping;
    const response = await score({...attempt, file}, attempt.sending);
    if (attempts.get(channel) !== attempt) return;
    attempts.delete(channel);
    emit('onSpeechRecognized', {channel, filePath: file.uri, response});
    enter(channel, attempt, 'NONE');
  } catch (error) {
    await fail(channel, attempt, error);
  }
}

export const VoiceRecognizer = {
  /** Abandons what the channel was doing. */
  start,
  /** Ends the recording, and has it scored. */
  stop,
  /** Ends the attempt without a result. */
  cancel,

  /** Ends the attempts of all channels. Later ones are served as usual. */
  async release() {
    await Promise.all([...attempts.keys()].map(cancel));
  },

  /** The state of the newest attempt. */
  getState: async (): Promise<RecognizerState> => [...attempts.values()].at(-1)?.state ?? 'NONE',
  isSpeechAvailable: async () => microphone.isAvailable(),
  askForMicrophone: () => microphone.ask(),
  isMicrophoneAllowed: () => microphone.isAllowed(),

  // The scorer recognises the speech, so this recognizer needs no such service of the device, and
  // no right to use one. A recognizer that works on the device answers these two in earnest.
  getSpeechRecognitionServices: async (): Promise<string[] | undefined> => undefined,
  askForRecognition: async () => true,

  addListener<Name extends EventName>(name: Name, handle: (event: RecognizerEvents[Name]) => void) {
    const listener = {name, handle};
    listeners.add(listener);
    return {remove: () => void listeners.delete(listener)};
  },
};
