/** All in whole seconds. */
export type PlayableParams = {duration: number; videoDuration: number; lastPosition: number};

/**
 * How long a video has been watched: the time since its first picture less the pauses. While it waits
 * for more of itself, it is paused too.
 */
export class WatchClock {
  private startedAt?: number;
  private pausedAt?: number;
  private pausedFor = 0;

  start() {
    this.startedAt ??= Date.now();
  }

  /** Counts from here on: what has been reported is not reported again. */
  reset() {
    if (this.startedAt === undefined) return;
    this.startedAt = Date.now();
    this.pausedAt &&= this.startedAt;
    this.pausedFor = 0;
  }

  /** To be told at the start, and of each change. */
  setPaused(isPaused: boolean) {
    if (this.startedAt === undefined) return;
    if (isPaused) {
      this.pausedAt ??= Date.now();
    } else if (this.pausedAt !== undefined) {
      this.pausedFor += Date.now() - this.pausedAt;
      this.pausedAt = undefined;
    }
  }

  read(video: {duration: number; currentTime: number}): PlayableParams {
    if (this.startedAt === undefined) return {duration: 0, videoDuration: 0, lastPosition: 0};
    const until = this.pausedAt ?? Date.now();
    return {
      duration: Math.round((until - this.startedAt - this.pausedFor) / 1000),
      videoDuration: Math.round(video.duration),
      lastPosition: Math.round(video.currentTime),
    };
  }
}
