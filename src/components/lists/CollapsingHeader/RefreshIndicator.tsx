/*
 * Draws the refresh spinner and moves it by shared values, so a pull needs no new render. On iOS
 * the offset of the list places it, elsewhere the pull does, and `isRefreshing` only makes it
 * turn.
 */
import {ActivityIndicator, StyleSheet} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {Colors, Constants} from '@/theme';

const {isIOS} = Constants;

type RefreshIndicatorProps = {
  y: SharedValue<number>;
  pull: SharedValue<number>;
  isRefreshing: boolean;
};

/** It waits above the upper edge. On iOS it comes down with the list, elsewhere with the pull. */
export function RefreshIndicator({y, pull, isRefreshing}: RefreshIndicatorProps) {
  const place = useAnimatedStyle(() => {
    // Both values are negative while pulled. A list waiting at -50 on iOS gives 60, and a badge
    // pulled to -150 gives 75; from a top of -50 they stand at 10 and 25. A list scrolled down
    // gives a negative way, which the next line raises to 0.
    const way = isIOS ? Math.min(-1.2 * y.value, 120) : Math.min(-pull.value / 2, 150);
    return {transform: [{translateY: Math.max(way, 0)}]};
  });
  return (
    <Animated.View
      aria-hidden={!isRefreshing}
      style={[styles.indicator, !isIOS && styles.badge, place]}
    >
      <ActivityIndicator
        aria-label="Đang tải lại"
        animating={isRefreshing}
        hidesWhenStopped={false}
        color={Colors.brandA}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  indicator: {
    position: 'absolute',
    zIndex: 2,
    top: -50,
    alignSelf: 'center',
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  badge: {
    borderRadius: 19,
    backgroundColor: Colors.white500,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
