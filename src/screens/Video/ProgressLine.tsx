import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {Colors} from '@/theme';

type ProgressLineProps = {
  /** Milliseconds. */
  duration: number;
  /** From how far left the line slides into its place. */
  widthProgress: number;
};

/** A line that fills once, from the left. */
export function ProgressLine({duration, widthProgress}: ProgressLineProps) {
  const shift = useSharedValue(-widthProgress);
  useEffect(() => {
    shift.value = withTiming(0, {duration});
  }, [shift, duration]);
  const place = useAnimatedStyle(() => ({transform: [{translateX: shift.value}]}));
  return <Animated.View style={[styles.line, place]} />;
}

const styles = StyleSheet.create({line: {height: 2, backgroundColor: Colors.white500}});
