import {addTracks, resetPlayer, setupPlayer, trackPlayer} from '@/platform/audio';
import {openSoundFile} from '@/platform/audio/soundFile';
import {microphone} from '@/platform/voiceRecognizer/microphone';
import {audioPlayers} from './standIns/audio';

it('stops the tracks and empties their queue', async () => {
  await setupPlayer();
  await addTracks([{url: 'https://vemalo.vn/ru.mp3'}]);
  await trackPlayer.play();
  expect(audioPlayers.at(-1)?.playing).toBe(true);

  await resetPlayer();
  expect(audioPlayers.at(-1)?.playing).toBe(false);
  expect(trackPlayer.queue()).toEqual([]);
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
