/*
 * Checks how practices and films that share one track player take it from each other and get it
 * back. The navigation host and the sound are faked, while the queue and the playback state are
 * read from trackPlayer itself.
 */
import {act, fireEvent, render, within} from '@testing-library/react';
import {trackPlayer} from '@/platform/audio';
import type {SoundReports} from '@/platform/audio/types';
import {Video} from '@/platform/video';
import {renderScreen} from '@/testing/renderScreen';
import {PracticeAudioPlayer} from './PracticeAudioPlayer';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/audio/sound', () => ({
  // Plays nothing: play and pause just report their state at once, which is all that the player's
  // state needs here.
  createSound: async ({onState}: SoundReports) => ({
    load() {},
    play: () => onState('playing'),
    pause: () => onState('paused'),
    unload() {},
    progress: () => ({position: 0, duration: 24}),
    offerControls() {},
  }),
}));

async function open(...titles: string[]) {
  const tracks = titles.map(title => ({title, url: 'https://vemalo.vn/ru.mp3'}));
  const {container, unmount} = renderScreen(<PracticeAudioPlayer tracks={tracks} />);
  // Lets the promises begun on mounting settle, so the tracks are queued and playing before a test
  // looks.
  await act(async () => {});
  return {
    // Searches this screen's own container, since two practices with the same button can be
    // mounted together.
    press: (name: RegExp) =>
      act(async () => fireEvent.click(within(container).getByRole('button', {name}))),
    close: () => act(async () => unmount()),
  };
}

/**
 * The title of the track that plays, or false when the player is not playing.
 */
const playing = () =>
  trackPlayer.state() === 'playing' && trackPlayer.queue()[trackPlayer.place() ?? -1]?.title;

// The two ways back: the play button begins with the active row, here the first, and a press on a
// row begins with that row.
it.each([
  [/^Phát$/, 'Ru con'],
  [/Mưa/, 'Mưa'],
])('plays its own tracks after another practice has lain over it: %s', async (pressed, title) => {
  const below = await open('Ru con', 'Mưa');
  const above = await open('Sao');
  expect(playing()).toBe('Sao');
  await above.close();
  // Closing the upper practice empties the player, and the lower one does not start again by
  // itself.
  expect(playing()).toBe(false);
  await below.press(pressed);
  expect(playing()).toBe(title);
  await below.press(/^Tạm dừng$/);
  expect(playing()).toBe(false);
});

it('gives way to a film that is heard', async () => {
  // jsdom does not implement these two media methods, so they are replaced for the film.
  jest.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
  jest.spyOn(HTMLMediaElement.prototype, 'load').mockReturnValue();
  const music = await open('Ru con');
  const film = (muted: boolean) => <Video uri="bath.mp4" paused={false} muted={muted} />;
  // A muted film leaves the music alone. The music stops when the same film is rendered with
  // sound.
  const {rerender} = render(film(true));
  expect(playing()).toBe('Ru con');
  rerender(film(false));
  expect(playing()).toBe(false);
  await music.press(/^Phát$/);
  expect(playing()).toBe('Ru con');
});
