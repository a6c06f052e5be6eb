import type {ViewProps} from 'react-native';

export type DragAreaProps = ViewProps & {
  /** Hears how far a mouse wheel was turned downwards over it, in points. */
  onTurnWheel?: (distance: number) => void;
};
