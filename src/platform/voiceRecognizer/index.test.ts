/*
 * Drives the recognizer through whole attempts with a mocked microphone, network and clock, and
 * checks which events a channel gets and in what order. The scorer itself is real: its request is
 * read from the mocked `transfer`. The listeners are added once for all tests and write to the
 * shared `told`, which is emptied only after `release` has ended leftover attempts, since ending
 * them emits events too.
 */
import {trackPlayer} from '../audio';
import {transfer} from '../http';
import {VoiceRecognizer} from '.';
import {microphone} from './microphone';
import type {RecognizerStartOptions, Recording} from './types';

jest.mock('../http');
jest.mock('../remoteConfig', () => ({getText: () => '{"speechace":{"apiKey":"secret"}}'}));
jest.mock('./microphone', () => ({
  microphone: {isAllowed: jest.fn(), ask: jest.fn(), record: jest.fn()},
}));

const options = {locale: 'en-US', REQUEST_PERMISSIONS_AUTO: true} as RecognizerStartOptions;
const file = {uri: 'file:///a.m4a', fileName: 'a.m4a', type: 'audio/mp4'};
const recording = {level: () => 0.4, stop: jest.fn(async () => file)};
const reply = (json: object) => ({status: 200, headers: {}, text: JSON.stringify(json)});
const scored = reply({textScore: {qualityScore: 80}});
/**
 * Moves no time, but lets pending promises run, so that a call gets as far as the mock it waits
 * for.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

let told: string[] = [];
VoiceRecognizer.addListener('onModuleStateChange', event =>
  told.push(`${event.channel} ${event.state}`),
);
VoiceRecognizer.addListener('onSpeechRecognized', ({channel}) => told.push(`${channel} result`));
VoiceRecognizer.addListener('onError', ({channel}) => told.push(`${channel} error`));

beforeEach(async () => {
  jest.useFakeTimers();
  await VoiceRecognizer.release();
  // This forgets the calls but keeps the implementations, so the answers that a test has changed
  // are set again below.
  jest.clearAllMocks();
  jest.mocked(microphone.isAllowed).mockResolvedValue(true);
  jest.mocked(microphone.record).mockResolvedValue(recording);
  jest.mocked(transfer).mockResolvedValue(scored);
  told = [];
});

it('sends the recording with its sentence, without music, and keeps the key out of the address', async () => {
  const silence = jest.spyOn(trackPlayer, 'pause');
  await VoiceRecognizer.start(3, 'Hello', options);
  expect(silence).toHaveBeenCalled();
  // Two ticks of the 100 ms meter. Without one the peak level would still be 0, not 0.4.
  jest.advanceTimersByTime(200);
  await VoiceRecognizer.stop(3);

  expect(told).toEqual(['3 RECORDING', '3 RECOGNIZING', '3 result', '3 NONE']);
  const request = jest.mocked(transfer).mock.lastCall?.[0];
  expect(request?.url).not.toContain('secret');
  expect(request?.body).toEqual(
    expect.arrayContaining([
      {name: 'key', value: 'secret'},
      {name: 'text', value: 'Hello'},
      {name: 'peakLevel', value: '0.4'},
      {name: 'audio', ...file},
    ]),
  );
});

it.each([
  ['a refused microphone', () => jest.mocked(microphone.isAllowed).mockResolvedValue(false)],
  ['silence', () => jest.mocked(transfer).mockResolvedValue(reply({error: 'No speech'}))],
  ['a scorer that is away', () => jest.mocked(transfer).mockRejectedValue(new Error('Network'))],
])('is idle again after %s', async (_what, arrange) => {
  arrange();
  await VoiceRecognizer.start(1, 'Hello', options);
  await VoiceRecognizer.stop(1);
  // Only the end is alike: a refused microphone fails in `start`, and `stop` then finds no
  // attempt, while the other two fail in `stop` after recording.
  expect(told.slice(-2)).toEqual(['1 error', '1 NONE']);
  expect(await VoiceRecognizer.getState()).toBe('NONE');
});

it('gives no result for an attempt that was cancelled while it was scored', async () => {
  let answer = (_reply: typeof scored) => {};
  jest.mocked(transfer).mockReturnValue(new Promise(resolve => (answer = resolve)));
  await VoiceRecognizer.start(1, 'Hello', options);
  const stopping = VoiceRecognizer.stop(1);
  await settle();
  // Cancelling removes the attempt from the map, so `stop` no longer finds it there when the
  // answer comes, and drops the result.
  await VoiceRecognizer.cancel(1);
  answer(scored);
  await stopping;
  expect(told).toEqual(['1 RECORDING', '1 RECOGNIZING', '1 NONE']);
});

it('frees a microphone that opens only after the screen has closed', async () => {
  let open = (_recording: Recording) => {};
  jest.mocked(microphone.record).mockReturnValue(new Promise(resolve => (open = resolve)));
  const starting = VoiceRecognizer.start(1, 'Hello', options);
  await settle();
  await VoiceRecognizer.release();
  open(recording);
  await starting;
  // `release` had no recording to stop yet. `start` stops it, on seeing that its attempt is gone.
  expect(recording.stop).toHaveBeenCalledTimes(1);
  expect(told).not.toContain('1 RECORDING');
});

it('hands the microphone to the newest attempt, and ends one that nobody stops', async () => {
  await VoiceRecognizer.start(1, 'One', options);
  await VoiceRecognizer.start(2, 'Two', options);
  // The 300th tick reaches the longest recording time and calls `stop` for channel 2. Channel 1
  // was cancelled by the second start, as it was still recording and not being scored.
  await jest.advanceTimersByTimeAsync(30_000);
  expect(told).toEqual([
    '1 RECORDING',
    '1 NONE',
    '2 RECORDING',
    '2 RECOGNIZING',
    '2 result',
    '2 NONE',
  ]);
});
