/*
 * Draws the played share of a video as a thin line, moved by a transform that follows the shared
 * position without rendering again.
 */
import {StyleSheet, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle, withTiming} from 'react-native-reanimated';
import {Colors} from '@/theme';
import {Dimens} from '@/utils/scaling';

type ProgressProps = {
  /** Both in milliseconds. */
  duration: number;
  progress: SharedValue<number>;
};

const {width} = Dimens;

/** How much of the video has played, as a line that grows from the left. */
export function Progress({duration, progress}: ProgressProps) {
  const bar = useAnimatedStyle(() => {
    // A duration that is not known yet counts as nothing played and avoids a division by 0.
    const played = duration > 0 ? progress.value / duration : 0;
    // The bar is as wide as its track and is pushed left by the part still to play: at a width of
    // 400, a quarter played gives -300 and leaves 100 visible.
    const shift = width * (played - 1);
    // At 0 the shift is set at once, so a video that starts again does not slide its line back.
    return {transform: [{translateX: played > 0 ? withTiming(shift, {duration: 300}) : shift}]};
  }, [duration]);
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.bar, bar]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {width, height: 2, overflow: 'hidden', backgroundColor: 'rgba(217, 217, 217, 0.39)'},
  bar: {width, height: 2, backgroundColor: Colors.white500},
});
