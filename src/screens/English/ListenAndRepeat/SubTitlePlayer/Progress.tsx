import {memo} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {Colors, theme} from '@/theme';

const MARKER = 14;

type ProgressProps = {
  /** All in seconds. */
  time: SharedValue<number>;
  duration: number;
  breakPoints?: readonly number[];
};

/** The strip under the video: how far it has played, and a mark at the end of each sentence. */
export const Progress = memo(function Progress({time, duration, breakPoints = []}: ProgressProps) {
  const {width} = useWindowDimensions();
  const perSecond = duration > 0 ? width / duration : 0;
  // The bar is as wide as the window and slides in from the left, so nothing is laid out anew.
  const played = useAnimatedStyle(() => ({
    transform: [{translateX: Math.min(0, time.value * perSecond - width)}],
  }));
  return (
    <View aria-hidden style={styles.strip}>
      <View style={styles.line} />
      {duration > 0 &&
        breakPoints.map(at => <View key={at} style={[styles.mark, {left: at * perSecond}]} />)}
      <Animated.View style={[styles.played, {width}, played]}>
        <View style={styles.marker} />
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  strip: {height: 32, backgroundColor: Colors.ink900, pointerEvents: 'none'},
  line: {height: 2, backgroundColor: Colors.ink300},
  mark: {
    position: 'absolute',
    top: -2,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: theme.STAR_COLOR,
  },
  played: {position: 'absolute', height: 2, backgroundColor: theme.PRIMARY_COLOR},
  marker: {
    position: 'absolute',
    top: 1 - MARKER / 2,
    right: -MARKER / 2,
    width: MARKER,
    height: MARKER,
    borderRadius: MARKER / 2,
    borderWidth: 3,
    borderColor: Colors.white500,
    backgroundColor: theme.PRIMARY_COLOR,
  },
});
