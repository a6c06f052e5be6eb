import {View} from 'react-native';
import type {DragAreaProps} from './types';

/** A view that is dragged by the controls in it. On a phone a drag never presses them. */
export const DragArea = ({onTurnWheel: _, ...props}: DragAreaProps) => <View {...props} />;
