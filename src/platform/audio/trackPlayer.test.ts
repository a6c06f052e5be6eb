/*
 * Runs the track player and its service over a mocked sound, whose reports are caught in `device`
 * so that a test can play the part of the phone. The tests share one player and need their order:
 * the first sets it up, the second fills the queue, the third goes on from there and the last
 * empties it.
 */
import {createSound} from './sound';
import {trackPlayer} from './trackPlayer';
import {addTracks, playbackService, resetPlayer, setupPlayer} from './trackService';
import type {SoundReports} from './types';

jest.mock('./sound', () => ({createSound: jest.fn()}));

const sound = {
  load: jest.fn(),
  play: jest.fn(),
  pause: jest.fn(),
  seekTo: jest.fn(),
  unload: jest.fn(),
  progress: () => ({position: 0, duration: 0}),
  offerControls: jest.fn(),
};
let device: SoundReports;
const tracks = ['a', 'b'].map(name => ({url: `https://a.vn/${name}.mp3`, title: name}));
const loaded = () => sound.load.mock.calls.map(([{title}]) => title);

// Forgets the calls only; the queue, the current track and the wish to play carry over.
beforeEach(() => jest.clearAllMocks());

it('is set up once; a failure says false and the next call tries again', async () => {
  trackPlayer.registerPlaybackService(() => playbackService);
  jest.mocked(createSound).mockRejectedValueOnce(new Error('no sound here'));
  jest.mocked(createSound).mockImplementation(async reports => {
    device = reports;
    return sound;
  });
  await expect(addTracks(tracks)).rejects.toThrow();
  expect(await setupPlayer()).toBe(false);
  expect(await setupPlayer()).toBe(true);
  expect(await setupPlayer()).toBe(true);
  expect(sound.offerControls).toHaveBeenCalledTimes(1);
});

it('starts again after the last track', async () => {
  await addTracks(tracks);
  trackPlayer.play();
  device.onEnd();
  device.onEnd();
  expect(loaded()).toEqual(['a', 'b', 'a']);
  // Once for `play` itself and once for each of the two tracks loaded after it, since playback was
  // still wanted.
  expect(sound.play).toHaveBeenCalledTimes(3);
});

it('answers the remote controls, but not stopping and seeking', () => {
  device.onRemote('remoteNext');
  device.onRemote('remotePrevious');
  // From the first of two tracks a step back lands on place -1, which the ring turns into (-1 + 2)
  // % 2 = 1, the track "b".
  device.onRemote('remotePrevious');
  expect(loaded()).toEqual(['b', 'a', 'b']);
  device.onRemote('remotePause');
  expect(sound.pause).toHaveBeenCalledTimes(1);
  sound.play.mockClear();
  device.onRemote('remoteStop');
  device.onRemote('remoteSeek');
  expect(sound.unload).not.toHaveBeenCalled();
  expect(sound.seekTo).not.toHaveBeenCalled();
  // After a pause a skip loads the track but doesn't start it.
  device.onRemote('remoteNext');
  expect(sound.play).not.toHaveBeenCalled();
  device.onRemote('remotePlay');
  expect(sound.play).toHaveBeenCalledTimes(1);
});

it('holds exactly the tracks added after a reset, and hears nothing of the old ones', async () => {
  await resetPlayer();
  // A late report from the old sound: with an empty queue it changes neither the state nor the
  // wish to play.
  device.onState('playing');
  expect([trackPlayer.state(), await trackPlayer.currentTrack()]).toEqual(['none', null]);
  // Adding nothing leaves the queue empty, so the next call still counts as the first and loads
  // its track.
  await addTracks([]);
  await addTracks(tracks.slice(1));
  expect(trackPlayer.queue()).toEqual(tracks.slice(1));
  // In a ring of one the next place is (1 + 1) % 1 = 0, so "b" is loaded again, silently, because
  // the reset ended the wish to play.
  device.onEnd();
  expect(loaded()).toEqual(['b', 'b']);
  expect(sound.play).not.toHaveBeenCalled();
});
