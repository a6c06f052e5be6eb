/** The player reads these fields; whatever else a caller puts in stays in the record. */
export type Track = {
  url: string;
  id?: string;
  title?: string;
  artist?: string;
  [field: string]: unknown;
};

export type PlaybackState = 'none' | 'buffering' | 'ready' | 'playing' | 'paused' | 'error';

/** In seconds; the length is 0 until it is known. */
export type TrackProgress = {position: number; duration: number};

export type Capability = 'play' | 'pause' | 'next' | 'previous' | 'seek';

/** What the user presses on the lock screen, in the notification or on the headset. */
export type RemoteEvent =
  'remotePlay' | 'remotePause' | 'remoteNext' | 'remotePrevious' | 'remoteStop' | 'remoteSeek';

/** What the queue player needs of the device: one sound at a time, and the remote controls. */
export type Sound = {
  load(track: Track): void;
  play(): void;
  pause(): void;
  seekTo(seconds: number): void;
  unload(): void;
  progress(): TrackProgress;
  offerControls(capabilities: readonly Capability[]): void;
};

export type SoundReports = {
  /** Never 'none': that is for the player to say. */
  onState(state: Exclude<PlaybackState, 'none'>): void;
  onEnd(): void;
  onRemote(event: RemoteEvent): void;
};

export type CreateSound = (reports: SoundReports) => Promise<Sound>;

/** One of them is called, once, unless the sound is stopped or released before. */
export type SoundFileReports = {
  /** Also when the device doesn't let it play. */
  onEnd(): void;
  /** The file can't be loaded. */
  onError(): void;
};

/** A short sound that a screen plays for itself, beside the tracks. */
export type SoundFile = {
  /** From the start, as soon as it has loaded. */
  play(reports: SoundFileReports): void;
  stop(): void;
  release(): void;
};

/** Takes an address, or what `require` gives for a sound of the application. */
export type OpenSoundFile = (source: string | number) => SoundFile;
