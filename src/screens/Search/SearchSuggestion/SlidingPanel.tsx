/*
 * Moves a panel in and out within 200 ms. Its content is rendered only while `isIn` is true, so it
 * leaves empty and its children start anew the next time.
 */
import type {ReactNode} from 'react';
import {StyleSheet, useWindowDimensions} from 'react-native';
import Animated, {Easing, useAnimatedStyle, withTiming} from 'react-native-reanimated';
import {Colors} from '@/theme';

const MOVE = {duration: 200, easing: Easing.linear};

/** Comes down from above and covers its parent. */
export function SlidingPanel({isIn, children}: {isIn: boolean; children: ReactNode}) {
  const {height} = useWindowDimensions();
  // Moving by the window's full height puts the panel out of place whatever the height of its
  // parent.
  const moved = useAnimatedStyle(() => ({
    transform: [{translateY: withTiming(isIn ? 0 : -height, MOVE)}],
  }));
  return <Animated.View style={[styles.panel, moved]}>{isIn && children}</Animated.View>;
}

const styles = StyleSheet.create({
  panel: {...StyleSheet.absoluteFill, backgroundColor: Colors.white500},
});
