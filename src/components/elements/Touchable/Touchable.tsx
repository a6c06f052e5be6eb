import type {ReactNode, Ref} from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import {HitArea, spaceKeyPress} from './browserGaps';

export type TouchableProps = Omit<PressableProps, 'children' | 'style'> & {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /** Opacity while pressed. */
  activeOpacity?: number;
  children?: ReactNode;
};

/** A pressable that dims while pressed and is a button to screen readers and the keyboard. */
export function Touchable({activeOpacity = 0.8, style, children, ...props}: TouchableProps) {
  return (
    <Pressable
      role="button"
      {...spaceKeyPress(props.disabled ? undefined : props.onPress)}
      {...props}
      style={({pressed}) => [style, pressed && {opacity: activeOpacity}]}
    >
      {props.hitSlop ? <HitArea hitSlop={props.hitSlop} /> : null}
      {children}
    </Pressable>
  );
}
