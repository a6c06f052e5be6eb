export type Orientation = 'PORTRAIT' | 'PORTRAIT-UPSIDEDOWN' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT';

export type OrientationService = {
  lockToPortrait(): void;
  lockToLandscapeLeft(): void;
  /** Calls back each time the picture has turned; returns what ends that. */
  onTurned(listener: (orientation: Orientation) => void): () => void;
};
