import type {Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

/** All in seconds. */
export type PlaybackProgress = {
  currentTime: number;
  /** How far the video is there without waiting. */
  playableDuration: number;
  seekableDuration: number;
};

export type VideoState = PlaybackProgress & {isPlaying: boolean; isBuffering: boolean};

export type VideoHandle = {
  /** A video that could not be played is loaded anew. */
  seek(seconds: number): void;
  readState(): VideoState;
};

export type VideoError = {message: string};

export type VideoProps = {
  ref?: Ref<VideoHandle>;
  uri: string;
  paused: boolean;
  muted?: boolean;
  /** The speed; 1 is the usual one. */
  rate?: number;
  /** Seconds between two reports of progress. A browser keeps its own pace. */
  progressInterval?: number;
  /** How the video stands in its place; the whole of it shows by default. */
  fit?: 'cover' | 'contain';
  /** The picture shown until the video's own first one. */
  poster?: string | null;
  posterFit?: 'cover' | 'contain';
  style?: StyleProp<ViewStyle>;
  /** Shows an iPhone's own player over the whole screen, in landscape. Elsewhere nothing happens. */
  fullscreen?: boolean;
  /** The player is turned or scaled by a transform. On Android its picture follows only then. */
  isTransformed?: boolean;
  /** Lets an iPhone play on another display. */
  allowsExternalPlayback?: boolean;
  /** Only the next seconds are loaded, since nobody may ever watch them. A browser decides itself. */
  isOutOfView?: boolean;

  onLoadStart?: () => void;
  onLoad?: (loaded: {duration: number}) => void;
  onReadyForDisplay?: () => void;
  onProgress?: (progress: PlaybackProgress) => void;
  onBuffer?: (buffer: {isBuffering: boolean}) => void;
  onSeek?: () => void;
  onEnd?: () => void;
  /** Without a handler the video goes on trying to load. */
  onError?: (error: VideoError) => void;
  /** Bits per second. */
  onBandwidthUpdate?: (bandwidth: {bitrate: number}) => void;
  /**
   * The video stands still, though it should play: a browser plays no sound on a page that the user
   * has not touched yet, and a phone none during a call.
   */
  onPlayRefused?: () => void;
  /** The user has started a paused video in an iPhone's own player. */
  onPlayed?: () => void;
  onFullscreenPlayerWillDismiss?: () => void;
};
