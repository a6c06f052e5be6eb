import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {Colors, Typography} from '@/theme';

type FloatingLabelProps = {text?: string; color: string};

/** Rises onto the upper border of its field while it fades in, and back when its text goes. */
export function FloatingLabel({text, color}: FloatingLabelProps) {
  const target = text ? 1 : 0;
  const shown = useSharedValue(target);
  useEffect(() => {
    shown.value = withTiming(target, {duration: 250});
  }, [target, shown]);

  const motion = useAnimatedStyle(() => ({
    opacity: shown.value,
    transform: [{translateY: interpolate(shown.value, [0, 1], [9, -9], Extrapolation.CLAMP)}],
  }));
  return (
    <Animated.View aria-hidden style={[styles.place, motion]}>
      <Animated.Text numberOfLines={1} style={[styles.text, {color}, text ? styles.padded : null]}>
        {text}
      </Animated.Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    left: 16,
    maxWidth: '85%',
    zIndex: 1,
    backgroundColor: Colors.white500,
    pointerEvents: 'none',
  },
  text: Typography['12b'],
  padded: {paddingHorizontal: 3},
});
