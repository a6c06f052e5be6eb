import type {StyleProp, ViewStyle} from 'react-native';
import type {VideoState} from '@/platform/video';
import type {WatchClock} from './WatchClock';

export type ContextVideoLogger = (
  videoUrl: string,
  event: 'MediaStartsLoading' | 'MediaLoaded' | 'BandwidthUpdate' | 'PlayerError' | 'MediaEnded',
  payload: object,
  duration: number,
  currentTime: number,
  state?: VideoState,
) => void;

export type ContextVideoProps = {
  /** Without an address there is no video, and the spinner stays. */
  videoUrl?: string;
  poster?: string;
  style?: StyleProp<ViewStyle>;
  videoName?: string;
  /** Shows a back button, and ends what it and the back key do. */
  handleBack?: () => void;
  logger?: ContextVideoLogger;
  playVideoError?: (message: string) => void;
  onEnd?: () => void;
  /** Counts the time watched. Without one, the player has its own. */
  clock?: WatchClock;
  /** Seconds at which playback resumes. */
  currentPlaybackTime?: number;
  /** A position shared with the caller, who hears of each new one while it is not 0. */
  timeVideo?: {current: number};
  getTimeVideo?: (seconds: number) => void;
  /** Full screen is a screen of its own, on the stack given or else on the one in front. */
  useAndroidFullscreenModal?: boolean;
  fullscreenStackId?: string;
  shouldAlertVideoError?: boolean;
  playVideoAfterOpen?: boolean;
  showSkipBackward?: boolean;
  showSkipForward?: boolean;
  skipSeconds?: number;
  /** Otherwise a skip that would pass the end does nothing. */
  canSkipToEnd?: boolean;
  /** A tap beside the buttons then hides the controls, and they wait for the first play. */
  togglesControls?: boolean;
  /** The video then pauses only when this page of a pager is left, not at every turn. */
  pageIndex?: number;
};

/** Times in seconds. */
export type ContextVideoState = {
  paused: boolean;
  fullscreen: boolean;
  showControls: boolean;
  /** After an error or the end the centre button plays from the start. */
  couldReload: boolean;
  isLoading: boolean;
  currentTime: number;
  duration: number;
};

/** What the full-screen screen hands back when it closes. */
export type HandedOverState = Omit<ContextVideoState, 'fullscreen'>;
