import type {ViewStyle} from 'react-native';

type Snapping = Record<'scrollView' | 'sheet', ViewStyle> & {
  /** Whether a sheet that is let go half way down closes without reaching its lower place. */
  closesOnRelease: boolean;
};

/** A phone's scroll view snaps by its own settings; a browser's needs styles. */
export const snapping: Snapping = {scrollView: {}, sheet: {}, closesOnRelease: false};
