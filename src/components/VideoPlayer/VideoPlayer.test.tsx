import {act, fireEvent, render, screen} from '@testing-library/react';
import {screenDisappeared} from '@/platform/navigation/shownTree';
import {seek, shown} from '@/platform/video/fakeVideo';
import {VideoPlayer, type VideoPlayerProps} from '.';
import {percentageOf} from './ProgressBar';
import {progress} from './position';

jest.mock('@/platform/video', () => require('@/platform/video/fakeVideo'));
// Draws on a canvas, which jsdom lacks.
jest.mock('@/components/elements/VectorAnimation', () => ({VectorAnimation: () => null}));

const report = (currentTime: number) =>
  act(() => shown.video.onProgress?.({currentTime, playableDuration: 100, seekableDuration: 100}));
const end = () =>
  act(async () => {
    shown.video.onEnd?.();
    await jest.advanceTimersByTimeAsync(100);
  });

function show(props: VideoPlayerProps = {}) {
  const onVideoEnd = jest.fn();
  const view = render(<VideoPlayer data="main.mp4" onVideoEnd={onVideoEnd} {...props} />);
  act(() => shown.video.onLoad?.({duration: 100}));
  return {...view, onVideoEnd};
}

beforeEach(() => {
  jest.useFakeTimers({doNotFake: ['queueMicrotask']});
  seek.mockClear();
});
afterEach(() => jest.useRealTimers());

it('plays the advertisement after a locked video, and only then is over', async () => {
  const {onVideoEnd} = show({isLocked: true, dataVideoAds: {url: 'ad.mp4'}});
  report(93.9);
  expect(screen.queryByText('Còn lại')).toBeNull();
  report(94.5);
  expect(screen.getByText('Còn lại')).toBeTruthy();
  expect(screen.getByText('5')).toBeTruthy();

  await end();
  expect(shown.video).toMatchObject({uri: 'ad.mp4', paused: false});
  expect(seek).toHaveBeenLastCalledWith(0);
  expect(onVideoEnd).not.toHaveBeenCalled();
  expect(screen.queryByText('Còn lại')).toBeNull();

  await end();
  expect(shown.video.paused).toBe(true);
  expect(onVideoEnd).toHaveBeenCalledTimes(1);
  fireEvent.click(screen.getByRole('button', {name: 'Phát lại'}));
  expect(shown.video).toMatchObject({uri: 'ad.mp4', paused: false});
});

it.each<VideoPlayerProps>([{isLocked: true}, {dataVideoAds: {url: 'ad.mp4'}}])(
  'is over after the main video with %j',
  async props => {
    const {onVideoEnd} = show(props);
    report(97);
    expect(screen.queryByText('Còn lại')).toBeNull();
    await end();
    expect(onVideoEnd).toHaveBeenCalledTimes(1);
    expect(screen.queryByRole('button', {name: 'Tua tới'})).toBeNull();
  },
);

it('jumps by five per cent, once it knows where it is', () => {
  show();
  fireEvent.click(screen.getByRole('button', {name: 'Tua tới'}));
  expect(seek).not.toHaveBeenCalled();
  report(97);
  fireEvent.click(screen.getByRole('button', {name: 'Tua tới'}));
  fireEvent.click(screen.getByRole('button', {name: 'Tua lại'}));
  expect(seek.mock.calls).toEqual([[102], [92]]);
});

it('pauses for a drag, seeks to where it ends, and plays on', () => {
  show();
  report(10);
  const slider = screen.getByRole('slider');
  fireEvent.pointerDown(slider);
  expect(shown.video.paused).toBe(true);
  for (const value of [20, 30, 40]) fireEvent.change(slider, {target: {value}});
  expect(seek).not.toHaveBeenCalled();
  fireEvent.pointerUp(window);
  expect(seek.mock.calls).toEqual([[40]]);
  expect(shown.video.paused).toBe(false);
});

it('pauses and forgets its position when its screen is left, not when another is', async () => {
  show({componentId: 'own'});
  report(10);
  const leave = (componentId: string) =>
    act(async () =>
      screenDisappeared.raise({
        componentId,
        componentName: '',
        componentType: 'Component',
        props: {},
      }),
    );
  await leave('another');
  expect(shown.video.paused).toBe(false);
  await leave('own');
  expect(shown.video.paused).toBe(true);
  expect(progress.get()).toBeNull();
});

it.each([
  [98, 98],
  [98.5, 100],
])('shows %d per cent as %d', (time, percentage) => {
  expect(percentageOf(time, 100)).toBe(percentage);
});
