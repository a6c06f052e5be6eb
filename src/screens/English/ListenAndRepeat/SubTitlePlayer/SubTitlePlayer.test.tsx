import {act, fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import {AppState} from 'react-native';
import {raise} from '@/navigation/fakeHost';
import {NavigationContext} from '@/navigation/NavigationContext';
import {showAlert} from '@/platform/alert';
import {seek, shown} from '@/platform/video/fakeVideo';
import {SubTitlePlayer} from '.';
import type {SubTitlePlayerHandle, SubTitlePlayerProps} from './types';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/video', () => require('@/platform/video/fakeVideo'));
jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));
beforeEach(() => jest.clearAllMocks());

function show(props?: SubTitlePlayerProps) {
  const ref = createRef<SubTitlePlayerHandle>();
  render(
    <NavigationContext value={{componentId: 'practice'}}>
      <SubTitlePlayer
        ref={ref}
        source="lesson.mp4"
        seekPoints={[
          [0.8, 3.3],
          [3.8, 6.3],
        ]}
        {...props}
      />
    </NavigationContext>,
  );
  act(() => shown.video.onLoad?.({duration: 9}));
  return () => ref.current as SubTitlePlayerHandle;
}

const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}));

function isPausedAt(currentTime: number) {
  act(() => shown.video.onProgress?.({currentTime, playableDuration: 9, seekableDuration: 9}));
  return shown.video.paused;
}

it('stops at the end of each sentence, and plays on after the last', () => {
  const player = show({withRepeat: true});
  const goOn = () =>
    act(() => {
      player().skipSubIndex();
      player().playVideo();
    });
  press('Phát');
  expect(seek).toHaveBeenCalledWith(0.8);
  expect([3.2, 3.3].map(isPausedAt)).toEqual([false, true]);
  goOn();
  expect([3.5, 6.4].map(isPausedAt)).toEqual([false, true]);
  goOn();
  expect(isPausedAt(8)).toBe(false);
});

it('replays a video that has ended without a stop', () => {
  show({withRepeat: true});
  act(() => shown.video.onEnd?.());
  press('Phát lại');
  expect(seek).toHaveBeenCalledWith(0);
  expect(isPausedAt(4)).toBe(false);
});

it('has paused by the time that it lets the recording begin', () => {
  const player = show({withRepeat: true});
  press('Phát');
  const wasPaused: boolean[] = [];
  act(() => player().pauseVideo(() => wasPaused.push(shown.video.paused)));
  expect(wasPaused).toEqual([true]);
});

it('pauses when the application goes to the background', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  show();
  press('Phát');
  expect(isPausedAt(4)).toBe(false);
  act(() => listen.mock.lastCall?.[1]('background'));
  expect(shown.video.paused).toBe(true);
});

it('pauses when another screen covers its own', () => {
  show();
  press('Phát');
  act(() => raise('disappeared', {componentId: 'below'}));
  expect(shown.video.paused).toBe(false);
  act(() => raise('disappeared', {componentId: 'practice'}));
  expect(shown.video.paused).toBe(true);
});

it('tells of a broken video, and offers it again', () => {
  show();
  act(() => shown.video.onError?.({message: ''}));
  expect(showAlert).toHaveBeenCalledTimes(1);
  press('Phát lại');
  expect(shown.video.paused).toBe(false);
});
