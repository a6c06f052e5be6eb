import {AudioModule} from 'expo-audio';
import {Platform} from 'react-native';
import {addTracks, resetPlayer, setupPlayer, trackPlayer} from '@/platform/audio';
import {mixWithOtherSounds, openSoundFile} from '@/platform/audio/soundFile';
import {microphone} from '@/platform/voiceRecognizer/microphone';
import {audioPlayers, audioRecorders, audioSession, headset} from './standIns/audio';
import {letPass} from './support/clock';

const TRACKS = ['ru', 'mua'].map(name => ({url: `https://vemalo.vn/${name}.mp3`}));

async function playTracks() {
  await setupPlayer();
  await addTracks(TRACKS);
  trackPlayer.play();
  await letPass(0);
  const device = audioPlayers.find(({playing}) => playing);
  if (!device) throw new Error('No track plays.');
  return device;
}

it('stops the tracks and empties their queue', async () => {
  const device = await playTracks();
  expect(device.playing).toBe(true);

  await resetPlayer();
  expect(device.playing).toBe(false);
  expect(trackPlayer.queue()).toEqual([]);
});

it.each([
  ['closed', resetPlayer],
  ['paused, by a film or a recording too,', trackPlayer.pause],
])('stays silent when the tracks are %s while the next one loads', async (_, stop) => {
  const device = await playTracks();
  trackPlayer.skipToNext();
  await stop();
  await letPass(300);
  expect(device.playing).toBe(false);
  await resetPlayer();
});

it('leaves out a step through a track that still loads after another one', async () => {
  const device = await playTracks();
  const seek = jest.spyOn(device, 'seekTo');
  trackPlayer.skipToNext();
  device.isLoaded = false;
  await letPass(50);
  trackPlayer.seekTo(15);
  expect(seek).not.toHaveBeenCalled();
  await resetPlayer();
});

it('leaves the sound of films and recordings on when its own ends', async () => {
  await playTracks();
  trackPlayer.pause();
  await letPass(200);
  expect(audioSession.isActive).toBe(true);
  await resetPlayer();

  openSoundFile('https://vemalo.vn/word.mp3').play({onEnd() {}, onError() {}});
  audioPlayers.at(-1)?.finish();
  await letPass(200);
  expect(audioSession.isActive).toBe(true);
});

it('plays on after a lost connection', async () => {
  const device = await playTracks();
  device.fail();
  await letPass(100);
  expect(trackPlayer.state()).toBe('error');
  trackPlayer.seekTo(15);

  trackPlayer.play();
  expect(device).toMatchObject({isLoaded: true, playing: true});
  await resetPlayer();
});

it('keeps the controls of the lock screen after a short sound has lain over the tracks', async () => {
  await playTracks();
  trackPlayer.pause();
  mixWithOtherSounds();
  await letPass(0);
  trackPlayer.play();
  await letPass(0);
  expect(audioSession.interruptionMode).toBe('doNotMix');
  await resetPlayer();
});

it('goes on with the next track after the lock screen or the headset has started this one', async () => {
  const device = await playTracks();
  trackPlayer.pause();
  await letPass(100);
  device.play();
  await letPass(100);
  device.finish();
  await letPass(100);
  expect(trackPlayer.place()).toBe(1);
  expect(device.playing).toBe(true);
  await resetPlayer();
});

it.each([
  ['a step within it', () => trackPlayer.seekTo(15)],
  ['a weak line', () => audioPlayers.find(({playing}) => playing)?.waitForData()],
])('gives way to a call or another application also after %s', async (_, interrupt) => {
  const device = await playTracks();
  await letPass(100);
  interrupt();
  await letPass(200);
  expect(device.playing).toBe(true);
  expect(audioSession.hasFocus).toBe(true);
  await resetPlayer();
});

describe('when an iPhone refuses its sound during a call', () => {
  beforeEach(() => {
    audioSession.isInCall = true;
  });
  afterEach(() => {
    audioSession.isInCall = false;
  });

  it('leaves the music paused until a tap after the call', async () => {
    await setupPlayer();
    await addTracks(TRACKS);
    trackPlayer.play();
    await letPass(100);
    expect(trackPlayer.state()).toBe('ready');

    audioSession.isInCall = false;
    trackPlayer.play();
    await letPass(100);
    expect(trackPlayer.state()).toBe('playing');
    await resetPlayer();
  });

  it('ends a single sound, which plays at a tap after the call', () => {
    const on = {onEnd: jest.fn(), onError: jest.fn()};
    const sound = openSoundFile('https://vemalo.vn/word.mp3');
    sound.play(on);
    expect(on.onEnd).toHaveBeenCalledTimes(1);

    audioSession.isInCall = false;
    sound.play(on);
    expect(audioPlayers.at(-1)?.playing).toBe(true);
    expect(on.onError).not.toHaveBeenCalled();
    sound.release();
  });
});

it('answers the headset once, however many tracks have played', async () => {
  await playTracks();
  const {toggles} = headset;
  trackPlayer.skipToNext();
  expect(headset.toggles).toBe(toggles);
  await resetPlayer();
});

it('stops and frees a sound that is released, and leaves it alone afterwards', () => {
  const sound = openSoundFile('https://vemalo.vn/word.mp3');
  sound.play({onEnd() {}, onError() {}});
  sound.release();
  expect(audioPlayers.at(-1)).toMatchObject({playing: false, isReleased: true});

  expect(sound.stop).not.toThrow();
  expect(sound.release).not.toThrow();
});

it('records into a file, and takes a recorder that tells no level for silence', async () => {
  expect(await microphone.ask()).toBe(true);
  const recording = await microphone.record();
  expect(recording.level()).toBeCloseTo(0);
  expect(await recording.stop()).toMatchObject({uri: 'file:///cache/recording.m4a'});
});

it('leaves the sound as it was when the phone makes no recorder', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const setMode = jest.spyOn(AudioModule, 'setAudioModeAsync');
  jest.spyOn(AudioModule, 'AudioRecorder').mockImplementation(() => {
    throw new Error('No room');
  });
  await expect(microphone.record()).rejects.toThrow('No room');
  expect(setMode).toHaveBeenLastCalledWith(expect.objectContaining({allowsRecording: false}));
  jest.restoreAllMocks();
});

it.each([
  ['an example is heard again', () => mixWithOtherSounds],
  ['an earlier microphone closes late', async () => (await microphone.record()).stop],
])('goes on recording on an iPhone while %s', async (_, prepare) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const disturb = await prepare();
  const recording = await microphone.record();
  await disturb();
  await letPass(0);
  expect(audioRecorders.at(-1)?.isRecording).toBe(true);
  await recording.stop();
  jest.restoreAllMocks();
});
