import {useEffect} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import Animated, {useAnimatedProps, useSharedValue, withTiming} from 'react-native-reanimated';
import Svg, {Circle} from 'react-native-svg';
import {Typography} from '@/theme';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const SIZE = 50;
const LENGTH = 110;
const FULL = 6;
const ring = {cx: SIZE / 2, cy: SIZE / 2, r: LENGTH / (2 * Math.PI), strokeWidth: 3, fill: 'none'};

type CircularProgressBarProps = {
  /** Seconds left, of six. */
  value?: number;
  style?: StyleProp<ViewStyle>;
};

/** The last seconds in a ring that empties. */
export function CircularProgressBar({value = FULL, style}: CircularProgressBarProps) {
  const left = useSharedValue(FULL);
  useEffect(() => {
    left.value = withTiming(value);
  }, [left, value]);
  const arc = useAnimatedProps(() => ({strokeDashoffset: LENGTH * (1 - left.value / FULL)}));

  return (
    <View style={[styles.box, style]}>
      <Svg width={SIZE} height={SIZE} style={styles.ring}>
        <Circle {...ring} stroke="rgba(201, 194, 231, 0.61)" />
        <AnimatedCircle
          {...ring}
          stroke="rgba(250, 206, 50, 1)"
          strokeLinecap="round"
          strokeDasharray={LENGTH}
          animatedProps={arc}
        />
      </Svg>
      <Text allowFontScaling={false} style={styles.seconds}>
        {Math.max(0, Math.floor(value))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center'},
  // Turned as a whole, so that the arc begins at the top.
  ring: {position: 'absolute', transform: [{rotate: '-90deg'}]},
  seconds: {...Typography['16r'], color: '#FFFFFF'},
});
