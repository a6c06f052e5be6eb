import type {SharedValue} from 'react-native-reanimated';

/** What a list tells all its video cards at once, without drawing any of them anew. */
export type ListSignals = {
  /** The id of the post in view. */
  viewAbilityItem: SharedValue<number | null>;
  /** The list's screen is in view. */
  viewAbilityWindow: SharedValue<boolean>;
  videoAudioPlaybackEnabled: SharedValue<boolean>;
};
