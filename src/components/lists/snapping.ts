import type {ViewStyle} from 'react-native';

export type Snapping = {
  /** The style of the scroll view. Items come to rest `inset` points from its start. */
  list: (axis: 'x' | 'y', inset?: number) => ViewStyle;
  /** The style of an item. With `oneAtATime`, even a fast swipe stops at it. */
  item: (edge: 'start' | 'center' | 'end', options?: {oneAtATime?: boolean}) => ViewStyle;
  /** Whether a scroll view stops where its own props say, such as `snapToOffsets`. */
  followsProps: boolean;
};

/** A phone's scroll view snaps by its own settings; a browser's needs styles. */
export const snapping: Snapping = {list: () => ({}), item: () => ({}), followsProps: true};
