/*
 * Adds up play time per track from the player's events. onTrack chooses the timer, onState opens
 * and closes stretches on it, and onDuration sets its length. Times are kept in seconds and
 * rounded only when read.
 */
import type {PlaybackState} from '@/platform/audio';

export type TrackTimer = {playTime: number; videoDuration: number; percentComplete: number};

/** Counts how long each track has really played, without its pauses and its buffering. */
export class TrackTimers {
  private readonly timers: {playTime: number; videoDuration: number}[];
  private current = 0;
  /**
   * After a change of track, 'playing' counts only once 'ready' has been reported.
   */
  private isReady = false;
  /**
   * In milliseconds; 0 means that no stretch is running.
   */
  private playingSince = 0;

  constructor(count: number) {
    this.timers = Array.from({length: count}, () => ({playTime: 0, videoDuration: 0}));
  }

  private endStretch() {
    const timer = this.timers[this.current];
    if (timer && this.playingSince > 0) timer.playTime += (Date.now() - this.playingSince) / 1000;
    this.playingSince = 0;
  }

  onTrack(index: number) {
    // Has to come before the index changes, or the time would go to the next track.
    this.endStretch();
    this.isReady = false;
    this.current = index;
  }

  onState(state: PlaybackState) {
    if (state === 'ready') this.isReady = true;
    if (state === 'playing' && this.isReady) this.playingSince = Date.now();
    if (state === 'buffering' || state === 'paused') this.endStretch();
  }

  onDuration(seconds: number) {
    const timer = this.timers[this.current];
    // The first length that does not round to 0 stays: after 19.6 has set 20, a later 21 is
    // ignored. An index outside the list has no timer and is passed over.
    if (timer) timer.videoDuration ||= Math.round(seconds);
  }

  /** A stretch that is still playing counts once it has ended. */
  read(): TrackTimer[] {
    // An unknown length of 0 gives 0 percent and avoids dividing by it.
    return this.timers.map(({playTime, videoDuration}) => ({
      playTime: Math.round(playTime),
      videoDuration,
      percentComplete: videoDuration && Math.min(100, Math.round((playTime * 100) / videoDuration)),
    }));
  }
}
