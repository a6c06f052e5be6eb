import {StyleSheet, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {Colors} from '@/theme';

export const TAB_SIZE = 40;
const ABOVE = 25;

/** The padding of the row that the tabs and their pointer stand in. */
export const tabRow = {paddingTop: ABOVE, paddingBottom: 10};

/** A ring behind the selected tab, and a tip that points up at it; `position` counts from the left. */
export function Pointer({position}: {position: SharedValue<number>}) {
  const place = useAnimatedStyle(() => ({transform: [{translateX: position.value}]}));
  return (
    <Animated.View aria-hidden style={[styles.column, place]}>
      <View style={styles.ring} />
      <View style={styles.tip} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    top: ABOVE,
    bottom: 0,
    left: 0,
    width: TAB_SIZE,
    alignItems: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  ring: {
    width: TAB_SIZE,
    height: TAB_SIZE,
    borderRadius: TAB_SIZE / 2,
    borderWidth: 2,
    borderColor: '#FFF0F5',
    backgroundColor: Colors.white500,
  },
  // A square on its corner; its lower half is cut off.
  tip: {
    position: 'absolute',
    bottom: -4,
    width: 8,
    height: 8,
    backgroundColor: Colors.white500,
    transform: [{rotate: '45deg'}],
  },
});
