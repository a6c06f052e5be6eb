/*
 * Runs three tracks through TrackTimers on a fake clock and checks the times read at the end.
 */
import type {PlaybackState} from '@/platform/audio';
import {TrackTimers} from './TrackTimers';

// The fake clock also moves Date.now, by which the stretches are measured.
jest.useFakeTimers();

it('counts what has played, without pauses, buffering and the stretch that still runs', () => {
  const timers = new TrackTimers(3);
  const pass = (...steps: [PlaybackState, number][]) => {
    for (const [state, seconds] of steps) {
      timers.onState(state);
      jest.advanceTimersByTime(seconds * 1000);
    }
  };
  timers.onDuration(19.6);
  // Counts 4 + 3 + 3 = 10 seconds, half of the 19.6 that were rounded to 20.
  pass(
    ['ready', 1],
    ['playing', 4],
    ['paused', 60],
    ['playing', 3],
    ['buffering', 9],
    ['playing', 3],
  );
  timers.onTrack(1);
  timers.onDuration(5);
  // 12 seconds of a track of 5 would be 240 percent, and are capped at 100.
  pass(['ready', 0], ['playing', 12]);
  timers.onTrack(2);
  pass(['ready', 0], ['playing', 30]);

  expect(timers.read()).toEqual([
    {playTime: 10, videoDuration: 20, percentComplete: 50},
    {playTime: 12, videoDuration: 5, percentComplete: 100},
    {playTime: 0, videoDuration: 0, percentComplete: 0},
  ]);
});
