import type {Ref} from 'react';
import type {Watched} from '@/components/video/ContextVideo/WatchClock';
import type {VideoProps} from '@/platform/video';
import type {Timing} from '../subtitles/parse';

export type SubTitlePlayerHandle = {
  seekTo(seconds: number): void;
  /** Turns to the next sentence: the video stops at its end from now on. */
  skipSubIndex(): void;
  playVideo(): void;
  /** `then` is called once the video has been told to pause. */
  pauseVideo(then?: () => void): void;
  /** How far the video has ever played, also when it has begun anew since. */
  getReached(): Watched;
};

export type SubTitlePlayerProps = Pick<
  VideoProps,
  'rate' | 'onProgress' | 'onLoad' | 'onEnd' | 'onError'
> & {
  ref?: Ref<SubTitlePlayerHandle>;
  /** The address of the video. */
  source?: string | null;
  /** The video stops at the end of each sentence, so that the learner can repeat it. */
  withRepeat?: boolean;
  /** The start and the end of each sentence. */
  seekPoints?: readonly Timing[];
  /** The seconds at which the strip under the video has a mark. */
  breakPoints?: readonly number[];
  logVideoPlayEvent?: () => void;
  onPressBack?: () => void;
  onPressSubmit?: () => void;
};
