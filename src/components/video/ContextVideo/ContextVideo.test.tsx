/*
 * Drives the real player with a fake video and fake timers. The tests send video events through
 * the props in `shown.video`, press buttons by their labels or call the player's methods, then
 * look at those props, the seeks and the drawn controls. Each test starts from `show`, which
 * brings a video of 100 seconds to its first picture. Watched time follows the fake clock, while
 * the position changes only when a test reports progress.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import {AppState} from 'react-native';
import {NavigationContext} from '@/navigation/NavigationContext';
import {alertWhenFree} from '@/navigation/showWhenFree';
import {screenDisappeared} from '@/platform/navigation/shownTree';
import {orientation} from '@/platform/orientation';
import {seek, shown} from '@/platform/video/fakeVideo';
import {Services} from '@/session/services';
import {Constants} from '@/theme';
import {ContextVideo, type ContextVideoProps} from '.';

jest.mock('@/navigation/showWhenFree', () => ({alertWhenFree: jest.fn()}));

jest.mock('@/platform/video', () => require('@/platform/video/fakeVideo'));

jest.mock('@/platform/orientation', () => ({
  orientation: {
    lockToPortrait: jest.fn(),
    lockToLandscapeLeft: jest.fn(),
    // Subscribing gives back a function that does nothing, and the listener is never called: the
    // phone turns only when a test says so.
    onTurned: () => () => {},
  },
}));
const phone = jest.mocked(orientation);

/**
 * Reports a position in seconds without moving the clock, so position and watched time can differ.
 */
const progress = (currentTime: number) =>
  act(() => shown.video.onProgress?.({currentTime, playableDuration: 100, seekableDuration: 100}));
/**
 * Takes an id, since the player has to tell its own screen, 'own' in `show`, from others.
 */
const leaveScreen = (componentId: string) =>
  screenDisappeared.raise({componentId, componentName: '', componentType: 'Component', props: {}});
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * A label can occur twice, as play does in the centre and in the bar, so the first match is
 * pressed. The 300 ms let a delayed press handler run before the test goes on.
 */
const press = (name: string) => {
  fireEvent.click(screen.getAllByRole('button', {name})[0] as HTMLElement);
  pass(300);
};

function show(props: ContextVideoProps = {}) {
  const player = createRef<ContextVideo>();
  const view = render(
    <NavigationContext value={{componentId: 'own'}}>
      <ContextVideo ref={player} videoUrl="clip.mp4" {...props} />
    </NavigationContext>,
  );
  // The events come in the order of a normal start. Without the last one no picture has been
  // shown, and the watched time would not begin.
  act(() => {
    shown.video.onLoadStart?.();
    shown.video.onLoad?.({duration: 100});
    shown.video.onReadyForDisplay?.();
  });
  return {...view, player: player.current as ContextVideo};
}

beforeEach(() => {
  // Microtasks stay real, so work queued that way finishes without a timer being advanced.
  jest.useFakeTimers({doNotFake: ['queueMicrotask']});
  seek.mockClear();
  jest.mocked(alertWhenFree).mockClear();
});
afterEach(() => jest.useRealTimers());

// Two stretches of 20 seconds give 40, and the 10 seconds of pause between them do not count,
// although the time is read in the middle of it. The position 40.4 is rounded to 40.
it('counts the time watched without the pauses, however often it is read', () => {
  const {player} = show();
  act(() => player.playVideo());
  pass(20_000);
  act(() => player.pauseVideo());
  pass(5_000);
  player.getPlayableParams();
  pass(5_000);
  act(() => player.playVideo());
  pass(20_000);
  progress(40.4);
  expect(player.getPlayableParams()).toEqual({duration: 40, videoDuration: 100, lastPosition: 40});

  act(() => player.pauseVideo());
  // The reset comes during a pause, which must go on afterwards: of the next 17 seconds, the 10
  // before playing are left out and 7 remain.
  player.resetPlayableTimer();
  pass(10_000);
  act(() => player.playVideo());
  pass(7_000);
  expect(player.getPlayableParams().duration).toBe(7);
});

// Only the 4 seconds before the wait and the 2 after it count, so the result is 6 and not 66.
it('shows that it waits for more of the video, which is no time watched', () => {
  const {player} = show();
  act(() => player.playVideo());
  pass(4_000);
  expect(screen.queryByLabelText('Đang tải')).toBeNull();
  act(() => shown.video.onBuffer?.({isBuffering: true}));
  expect(screen.getByLabelText('Đang tải')).toBeTruthy();
  pass(60_000);
  act(() => shown.video.onBuffer?.({isBuffering: false}));
  pass(2_000);
  expect(player.getPlayableParams().duration).toBe(6);
});

// Each row is one way out of the turned picture. All of them must lock the phone to portrait
// exactly once.
it.each([
  ['its button', (player: ContextVideo) => player.handleFullscreen()],
  ['the way back', (player: ContextVideo) => void player.handleHardwareBackPress()],
  ['a fault of the video', () => shown.video.onError?.({message: 'gone'})],
  ['the end of its screen', (_player: ContextVideo, unmount: () => void) => unmount()],
])('turns the phone, without a player of its own, until %s ends that', async (_way, leave) => {
  // The calls of the orientation mock are counted here, and beforeEach does not clear them.
  jest.clearAllMocks();
  const {player, unmount} = show();
  act(() => player.handleFullscreen());
  act(() => player.handleOrientation('LANDSCAPE-LEFT'));
  expect(phone.lockToLandscapeLeft).toHaveBeenCalledTimes(1);
  // The video's own full-screen player is for iOS alone; elsewhere the view is merely laid out in
  // landscape.
  expect(shown.video.fullscreen).toBe(false);
  await act(async () => leave(player, unmount));
  expect(phone.lockToPortrait).toHaveBeenCalledTimes(1);
});

// The 6 seconds before the refused play and the 4 after the video plays again make 10. The minute
// between them is a pause, because a refusal pauses the player.
it('counts what an iPhone plays over the whole screen, and stops it with that', async () => {
  const platform = jest.replaceProperty(Constants, 'isIOS', true);
  const {player} = show();
  // Another video has turned the picture.
  act(() => player.handleOrientation('LANDSCAPE-LEFT'));
  expect(shown.video.fullscreen).toBe(false);
  press('Toàn màn hình');
  pass(6_000);
  act(() => shown.video.onPlayRefused?.());
  pass(60_000);
  act(() => shown.video.onPlayed?.());
  pass(4_000);
  act(() => shown.video.onFullscreenPlayerWillDismiss?.());
  expect(shown.video.paused).toBe(true);
  expect(player.getPlayableParams().duration).toBe(10);

  press('Toàn màn hình');
  // Leaving the screen must close the full-screen player as well as pause the video.
  await act(async () => leaveScreen('own'));
  expect(shown.video).toMatchObject({paused: true, fullscreen: false});
  platform.restore();
});

// The press calls the function given to enableReload, and the player is loading and no longer
// paused while it waits.
it('asks for an address again when its owner could not get one', () => {
  const findAddress = jest.fn();
  const {player} = show({videoUrl: ''});
  act(() => player.enableReload(findAddress));
  press('Phát lại');
  expect(findAddress).toHaveBeenCalledTimes(1);
  expect(screen.getByLabelText('Đang tải')).toBeTruthy();
  expect(player.state.paused).toBe(false);
});

// A skip is 15 seconds. From 86 it would reach 101, past the end at 100, so nothing is sought;
// from 10 back it stops at 0.
it.each([
  {from: 40, button: 'Tua tới', to: [[55]]},
  {from: 86, button: 'Tua tới', to: []},
  {from: 40, button: 'Tua lại', to: [[25]]},
  {from: 10, button: 'Tua lại', to: [[0]]},
])('$button at $from seconds seeks to $to', ({from, button, to}) => {
  show({showSkipBackward: true, showSkipForward: true});
  progress(from);
  press(button);
  expect(seek.mock.calls).toEqual(to);
});

// The player's own position wins over the shared one: 12 is taken, not 30. The second ready event
// must not seek again.
it.each([
  {name: 'its own position', props: {currentPlaybackTime: 12, timeVideo: {current: 30}}, to: 12},
  {name: 'the shared position', props: {timeVideo: {current: 30}}, to: 30},
])('resumes once at $name', ({props, to}) => {
  show(props);
  act(() => shown.video.onReadyForDisplay?.());
  expect(seek.mock.calls).toEqual([[to]]);
});

it('offers to play again after an error, and tells everyone who wants to know', () => {
  const logger = jest.fn();
  const playVideoError = jest.fn();
  show({logger, playVideoError});
  act(() => shown.video.onError?.({message: 'gone'}));
  expect(alertWhenFree).toHaveBeenCalledWith('own', {
    title: 'Thông báo',
    message: 'Video đang xảy ra sự cố. Vui lòng thử lại sau ít phút!',
  });
  expect(playVideoError).toHaveBeenCalledWith('gone');
  // Each log entry holds the address, the event, its data, the length, the position and the state.
  // The length is 0 until the video has loaded.
  const state = expect.objectContaining({isPlaying: false});
  expect(logger.mock.calls).toEqual([
    ['clip.mp4', 'MediaStartsLoading', {}, 0, 0, state],
    ['clip.mp4', 'MediaLoaded', {duration: 100}, 100, 0, state],
    ['clip.mp4', 'PlayerError', {message: 'gone'}, 100, 0, state],
  ]);
  // After an error the reload button stands alone, without the seek bar.
  expect(screen.queryByRole('slider')).toBeNull();
  press('Phát lại');
  expect(seek).toHaveBeenCalledWith(0);
  expect(shown.video.paused).toBe(false);
});

// A position within the last second counts as the end, so 99.8 of 100 starts again from 0, while
// 40 is kept.
it.each([
  {what: 'where it broke', at: 40, stop: () => shown.video.onError?.({message: 'gone'}), to: 40},
  {what: 'from its start once it has ended', at: 99.8, stop: () => shown.video.onEnd?.(), to: 0},
])('plays again $what', ({at, stop, to}) => {
  show();
  progress(at);
  act(stop);
  press('Phát lại');
  expect(seek.mock.calls).toEqual([[to]]);
});

it('gives no alert where the owner wants none', () => {
  show({shouldAlertVideoError: false});
  act(() => shown.video.onError?.({message: 'gone'}));
  expect(alertWhenFree).not.toHaveBeenCalled();
  expect(screen.getByRole('button', {name: 'Phát lại'})).toBeTruthy();
});

it('hides its controls while it plays and pauses when the user is elsewhere', async () => {
  // The spy must be in place before the player mounts, as the player's listener is taken from the
  // last recorded call.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const {player} = show();
  const toAppState = listen.mock.calls.at(-1)?.[1] as (state: string) => void;
  // The player is used again for each way of leaving, so every round starts it and waits 3 seconds
  // until the controls are hidden.
  for (const leave of [
    () => toAppState('background'),
    () => Services.EventEmitter.emit('courseExerciseChange', 1),
    () => Services.EventEmitter.emit('recordingStart'),
    () => leaveScreen('own'),
  ]) {
    act(() => player.playVideo());
    pass(3000);
    expect(screen.queryByRole('slider')).toBeNull();
    await act(async () => leave());
    expect(shown.video.paused).toBe(true);
    expect(screen.getByRole('slider')).toBeTruthy();
  }
});

// The arrays only run several calls in one expression. The button looked for at the end exists
// only while the controls are hidden, and 10 seconds are well past the usual 3.
it.each<[string, (player: ContextVideo) => unknown]>([
  ['the thumb of a paused video is held', player => [player.handleSlideStart()]],
  ['it is paused soon after its start', player => [player.playVideo(), player.pauseVideo()]],
  ['it ends soon after its start', player => [player.playVideo(), player.onVideoEnd()]],
])('keeps its controls when %s', (_, use) => {
  const {player} = show();
  act(() => void use(player));
  pass(10_000);
  expect(screen.queryByRole('button', {name: 'Hiện nút điều khiển'})).toBeNull();
});

// Both players listen to the same emitter. If the first one removed more than its own listener,
// the second would play on.
it('stops listening for itself only', () => {
  const first = show();
  const second = show();
  first.unmount();
  act(() => second.player.playVideo());
  act(() => Services.EventEmitter.emit('courseExerciseChange', 1));
  expect(second.player.state.paused).toBe(true);
});

it('goes on as the full-screen screen left it', () => {
  const {player} = show({useAndroidFullscreenModal: true});
  // The state handed over differs from the player's own in both fields, so the seek and the start
  // can only come from it.
  const handedOver = {...player.state, paused: false, currentTime: 33};
  act(() => player.toggleFullscreenCallback(33, handedOver));
  expect(seek).toHaveBeenCalledWith(33);
  expect(shown.video.paused).toBe(false);
});

// A screen closed early hands back a length of 0 and a loading mark. Taking these over would leave
// a loaded video without its 56 seconds.
it('keeps its own length when the full-screen screen closes before it has loaded', () => {
  const {player} = show({useAndroidFullscreenModal: true});
  act(() => player.setState({duration: 56, isLoading: false}));
  act(() => player.toggleFullscreenCallback(0, {...player.state, duration: 0, isLoading: true}));
  expect(player.state).toMatchObject({duration: 56, isLoading: false});
});

// The tap layer lies under the controls here and is there in both states; its label tells which
// way the next tap goes.
it('with togglesControls keeps its play button until a tap beside it', () => {
  show({togglesControls: true});
  const playButtons = () => screen.queryAllByRole('button', {name: 'Phát'});
  pass(10_000);
  expect(playButtons()).not.toEqual([]);
  press('Ẩn nút điều khiển');
  expect(playButtons()).toEqual([]);
  press('Hiện nút điều khiển');
  expect(playButtons()).not.toEqual([]);
});
