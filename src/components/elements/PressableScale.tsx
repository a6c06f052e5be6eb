import type {ReactNode, Ref} from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  TouchableOpacity,
  type TouchableOpacityProps,
  type View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';

const masses = {light: 0.15, medium: 0.2, heavy: 0.3};

type PressableScaleProps = Omit<TouchableOpacityProps, 'children' | 'style'> & {
  ref?: Ref<View>;
  activeScale?: number;
  weight?: keyof typeof masses;
  /** The style of the view inside, which holds the content. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A touchable that shrinks while pressed. */
export function PressableScale({
  activeScale = 0.95,
  weight = 'heavy',
  style,
  onPressIn,
  onPressOut,
  delayPressIn = 0,
  children,
  ...touchable
}: PressableScaleProps) {
  const target = useSharedValue(1);
  const mass = masses[weight] ?? masses.heavy;
  const scale = useDerivedValue(() =>
    withSpring(target.value, {
      damping: 15,
      stiffness: 150,
      mass,
      overshootClamping: true,
    }),
  );
  const shrunk = useAnimatedStyle(() => ({transform: [{scale: scale.value}]}));

  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={1}
      delayPressIn={delayPressIn}
      {...touchable}
      onPressIn={(event: GestureResponderEvent) => {
        target.value = activeScale;
        onPressIn?.(event);
      }}
      onPressOut={(event: GestureResponderEvent) => {
        target.value = 1;
        onPressOut?.(event);
      }}
    >
      <Animated.View style={[style, shrunk]}>{children}</Animated.View>
    </TouchableOpacity>
  );
}
