/** All in whole seconds. */
export type PlayableParams = {duration: number; videoDuration: number; lastPosition: number};

/** What its user has watched of a video in all. */
export type Watched = Pick<PlayableParams, 'duration' | 'videoDuration'>;

/**
 * How long a video has been watched: the time since its first picture less the pauses. While it waits
 * for more of itself, it is paused too. A screen that gives its player a clock keeps what was watched
 * when the player goes.
 */
export class WatchClock {
  private startedAt?: number;
  private pausedAt?: number;
  private pausedFor = 0;
  /** In seconds: on earlier visits, and before the last reset. */
  private watchedBefore: number;
  /** The length of the video in seconds, or 0 while nobody knows it. */
  length: number;

  /** `onRest` is called whenever the video stops for a while. */
  constructor(
    {duration, videoDuration}: Watched = {duration: 0, videoDuration: 0},
    private onRest?: (watched: Watched) => void,
  ) {
    this.watchedBefore = duration;
    this.length = videoDuration;
  }

  start() {
    this.startedAt ??= Date.now();
  }

  /** Counts from here on: what has been reported is not reported again. */
  reset() {
    if (this.startedAt === undefined) return;
    this.watchedBefore += this.played();
    this.startedAt = Date.now();
    this.pausedAt &&= this.startedAt;
    this.pausedFor = 0;
  }

  /** To be told at the start, and of each change. */
  setPaused(isPaused: boolean) {
    if (this.startedAt === undefined) return;
    if (isPaused) {
      if (this.pausedAt !== undefined) return;
      this.pausedAt = Date.now();
      this.onRest?.(this.readAll());
    } else if (this.pausedAt !== undefined) {
      this.pausedFor += Date.now() - this.pausedAt;
      this.pausedAt = undefined;
    }
  }

  read(video: {duration: number; currentTime: number}): PlayableParams {
    if (this.startedAt === undefined) return {duration: 0, videoDuration: 0, lastPosition: 0};
    return {
      duration: Math.round(this.played()),
      videoDuration: Math.round(video.duration),
      lastPosition: Math.round(video.currentTime),
    };
  }

  readAll(): Watched {
    return {
      duration: Math.round(this.watchedBefore + this.played()),
      videoDuration: Math.round(this.length),
    };
  }

  /** In seconds, since the last reset. */
  private played(): number {
    if (this.startedAt === undefined) return 0;
    return ((this.pausedAt ?? Date.now()) - this.startedAt - this.pausedFor) / 1000;
  }
}
