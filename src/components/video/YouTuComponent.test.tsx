/*
 * Checks when the YouTube player is paused: as its screen is covered, when playback starts while
 * covered, and when the application is left. The YouTube library and the navigation host are
 * replaced, so each test plays the part of both, raising screen events and calling the listeners
 * that the component has registered.
 */
import {act, render} from '@testing-library/react';
import {AppState} from 'react-native';
import {raise} from '@/navigation/fakeHost';
import {YouTuComponent} from './YouTuComponent';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

const mockPlayer = {play: jest.fn(), pause: jest.fn()};
/**
 * Keyed by event name and overwritten at each render, so a test calls the listener that sees the
 * latest props and state.
 */
const mockListeners: Record<string, (state?: string) => void> = {};
jest.mock('react-native-youtube-bridge', () => ({
  PlayerState: {PLAYING: 'playing', ENDED: 'ended'},
  YoutubeView: () => null,
  useYouTubePlayer: () => mockPlayer,
  useYouTubeEvent: (_player: unknown, event: string, listener: () => void) => {
    mockListeners[event] = listener;
  },
}));

it('falls silent whenever its screen is covered, and stays so until she plays it again', () => {
  render(<YouTuComponent componentId="post" videoId="AbZH7XWDW_k" autoPlay />);
  act(() => mockListeners.ready?.());
  // Compared again at the end: coming back to the screen must not call play by itself.
  const played = mockPlayer.play.mock.calls.length;
  const pauses = () => mockPlayer.pause.mock.calls.length;
  act(() => raise('disappeared', {componentId: 'other'}));
  expect(pauses()).toBe(0);
  // The second round shows that covering the screen pauses again after she has resumed playback.
  for (const time of [1, 2]) {
    act(() => raise('disappeared', {componentId: 'post'}));
    expect(pauses()).toBe(time);
    act(() => raise('appeared', {componentId: 'post'}));
    // With the controls of its site.
    act(() => mockListeners.stateChange?.('playing'));
    expect(pauses()).toBe(time);
  }
  expect(mockPlayer.play).toHaveBeenCalledTimes(played);
});

it('does not begin under another screen', () => {
  mockPlayer.pause.mockClear();
  render(<YouTuComponent componentId="post" videoId="AbZH7XWDW_k" autoPlay />);
  act(() => raise('disappeared', {componentId: 'post'}));
  act(() => mockListeners.ready?.());
  // Forgets earlier pauses, so the expectation can be met only by the reaction to 'playing'.
  mockPlayer.pause.mockClear();
  act(() => mockListeners.stateChange?.('playing'));
  expect(mockPlayer.pause).toHaveBeenCalled();
});

it('falls silent when she leaves the application', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(<YouTuComponent componentId="post" videoId="AbZH7XWDW_k" autoPlay />);
  act(() => mockListeners.ready?.());
  mockPlayer.pause.mockClear();
  // Takes the handler from the latest addEventListener call and runs it as the system would.
  act(() => listen.mock.lastCall?.[1]('background'));
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1);
});
