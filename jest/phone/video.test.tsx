import {act, render} from '@testing-library/react-native';
import {OrientationLock} from 'expo-screen-orientation';
import {VideoView} from 'expo-video';
import {AppState, type AppStateStatus} from 'react-native';
import {Video, type VideoProps} from '@/platform/video';
import {ModalVideoContextLandScape} from '@/screens/Overlays/ModalVideoContextLandScape';
import {picture} from './standIns/display';
import {videoPlayers} from './standIns/video';
import {letPass} from './support/clock';

async function show(props: Partial<VideoProps> = {}) {
  const states = jest.spyOn(AppState, 'addEventListener');
  const film = (changes: Partial<VideoProps> = {}) => (
    <Video uri="https://vemalo.vn/walk.mp4" paused={false} {...props} {...changes} />
  );
  const {rerender} = render(film());
  await act(() => letPass(1100));
  const player = videoPlayers.at(-1);
  if (!player) throw new Error('No player');
  return {
    player,
    change: (changes: Partial<VideoProps>) => rerender(film(changes)),
    turnTo: (state: AppStateStatus) =>
      act(() => {
        AppState.currentState = state;
        for (const [, listener] of states.mock.calls) listener(state);
      }),
  };
}

it.each([
  ['plays on', false],
  ['stays paused', true],
])('%s after the application was left', async (_, paused) => {
  const onPlayRefused = jest.fn();
  const {player, turnTo} = await show({paused, onPlayRefused});
  turnTo('background');
  player.pause();
  await act(() => letPass(1100));
  turnTo('active');
  await act(() => letPass(1100));
  expect(player.playing).toBe(!paused);
  expect(onPlayRefused).not.toHaveBeenCalled();
});

it('says that a call has stopped it, and that an iPhone’s own controls have started it', async () => {
  const on = {onPlayRefused: jest.fn(), onPlayed: jest.fn()};
  const {player, change} = await show(on);
  player.pause();
  await act(() => letPass(1100));
  expect(on.onPlayRefused).toHaveBeenCalledTimes(1);

  change({paused: true});
  player.play();
  await act(() => letPass(1100));
  expect(on.onPlayed).toHaveBeenCalledTimes(1);
  expect(on.onPlayRefused).toHaveBeenCalledTimes(1);
});

it('lets the picture turn before an iPhone’s own player does, and not after it', async () => {
  const lockAtEntry = jest.fn();
  jest
    .spyOn(VideoView.prototype, 'enterFullscreen')
    .mockImplementation(async () => lockAtEntry(picture.lock));
  picture.lock = OrientationLock.PORTRAIT_UP;
  await show({fullscreen: true});
  expect(lockAtEntry.mock.calls).toEqual([[OrientationLock.DEFAULT]]);
});

it('lets the screen go dark over a film that has not been played', async () => {
  const {player, change} = await show({paused: true});
  expect(player.keepsScreenOn).toBe(false);
  change({paused: false});
  expect(player.keepsScreenOn).toBe(true);
});

it('doesn’t take a film that has failed for one that is loaded', async () => {
  const on = {onLoad: jest.fn(), onError: jest.fn()};
  const {player} = await show(on);
  on.onLoad.mockClear();
  player.fail();
  expect(on.onLoad).not.toHaveBeenCalled();
});

it('leaves a film alone that has broken off before the next one came', async () => {
  const {player, change} = await show();
  player.fail();
  change({uri: 'https://vemalo.vn/swim.mp4'});
  await act(() => letPass(1100));
  expect(videoPlayers.at(-1)).not.toBe(player);
  expect(videoPlayers.at(-1)?.playing).toBe(true);
});

it('goes on in full screen where a weak line has broken it off, and not where full screen began', async () => {
  render(
    <ModalVideoContextLandScape componentId="film" videoUrl="https://a.vn/1.mp4" currentTime={5} />,
  );
  await act(() => letPass(100));
  const player = videoPlayers.at(-1);
  if (!player) throw new Error('No player');
  expect(player.currentTime).toBe(5);
  player.currentTime = 12;
  player.fail();
  await act(() => letPass(1100));
  expect(player.status).toBe('readyToPlay');
  expect(player.currentTime).toBe(12);
});

it('loads only the beginning of a film that is out of view', async () => {
  const {player, change} = await show({paused: true, isOutOfView: true});
  expect(player.bufferOptions).toMatchObject({preferredForwardBufferDuration: 5});
  change({paused: false, isOutOfView: false});
  expect(player.bufferOptions).toMatchObject({preferredForwardBufferDuration: 50});
});

it('tells the time without asking the player for it', async () => {
  const onProgress = jest.fn();
  const {player} = await show({onProgress});
  const before = player.blockingReads;
  player.tellTime();
  expect(onProgress).toHaveBeenLastCalledWith({
    currentTime: 0.25,
    playableDuration: 20,
    seekableDuration: 20,
  });
  expect(player.blockingReads).toBe(before);
});
