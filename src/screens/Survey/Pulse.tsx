import {type ReactNode, useEffect} from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const STEP = {duration: 300};

/** Draws the eye to what is to be tapped next: it rests, swells and shrinks, over and over. */
export function Pulse({children}: {children: ReactNode}) {
  const scale = useSharedValue(1);
  useEffect(() => {
    const beat = withSequence(
      withDelay(STEP.duration, withTiming(1.06, STEP)),
      withTiming(1, STEP),
    );
    scale.value = withRepeat(beat, 999);
  }, [scale]);
  const style = useAnimatedStyle(() => ({transform: [{scale: scale.value}]}));
  return <Animated.View style={style}>{children}</Animated.View>;
}
