import type {StyleProp, ViewStyle} from 'react-native';

/** A vector animation as its JSON file holds it. */
export type AnimationSource = {w: number; h: number; fr: number; layers: unknown[]};

export type VectorAnimationProps = {
  source: AnimationSource;
  /**
   * Plays only these frames, once, each time they change; at first the last of them is shown. Keep
   * the list outside the component.
   */
  frames?: readonly [from: number, to: number];
  style?: StyleProp<ViewStyle>;
};
