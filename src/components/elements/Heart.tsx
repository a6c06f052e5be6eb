import {StyleSheet} from 'react-native';
import Animated, {interpolate, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import Svg, {Path} from 'react-native-svg';
import {Colors} from '@/theme';

const outline =
  'M12 5.6C10.7 3.9 9.2 3 7.5 3 4.9 3 3 5.2 3 8c0 4.3 4.1 7.7 8 11.6.6.5 1.4.5 2 0 3.9-3.9 8-7.3 8-11.6 0-2.8-1.9-5-4.5-5-1.7 0-3.2.9-4.5 2.6Z';
const highlight = 'M17.68 7C19.3 8.3 18.5 10.4 16 11';

type HeartProps = {
  /** 0 plain, 1 liked. */
  progress: SharedValue<number>;
  size: number;
  plainColor: string;
  /** It grows less, and doesn't swing. */
  isCalm?: boolean;
};

/** A heart that swings and grows while it fills. The liked one fades in over the plain one. */
export function Heart({progress, size, plainColor, isCalm}: HeartProps) {
  const swing = useAnimatedStyle(() => ({
    transform: [
      {scale: interpolate(progress.value, [0, 0.7, 1], [1, isCalm ? 1.35 : 1.5, 1])},
      {rotate: `${interpolate(progress.value, [0, 0.7, 1], [0, isCalm ? 0 : -45, 0])}deg`},
    ],
  }));
  const liked = useAnimatedStyle(() => ({opacity: progress.value}));
  return (
    <Animated.View style={swing}>
      <Drawing size={size} fill={Colors.white500} line={plainColor} shine={plainColor} />
      <Animated.View style={[StyleSheet.absoluteFill, liked]}>
        <Drawing size={size} fill={Colors.brandB} line={Colors.brandB} shine={Colors.white500} />
      </Animated.View>
    </Animated.View>
  );
}

type DrawingProps = {size: number; fill: string; line: string; shine: string};

const Drawing = ({size, fill, line, shine}: DrawingProps) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 24 24"
    strokeWidth={1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Path d={outline} fill={fill} stroke={line} />
    <Path d={highlight} fill="none" stroke={shine} />
  </Svg>
);
