import {useEffect, useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import type {UserWatchingItem} from '@/api/courses';
import {Colors, Typography} from '@/theme';

const ARRIVAL = 1000;
const HOLD = 2000;
const LEAVE = 1500;
const WAY = 50;

type AnimatedItemProps = {user: UserWatchingItem; isCurrent: boolean};

/** One user: she comes up when it is her turn, and leaves upwards after a while or after her turn. */
export function AnimatedItem({user, isCurrent}: AnimatedItemProps) {
  const [isGone, setIsGone] = useState(false);
  /** −1 below her place, 0 in it, 1 above it. */
  const phase = useSharedValue(-1);
  const passing = useAnimatedStyle(() => ({
    opacity: interpolate(phase.value, [-1, 0, 1], [0, 1, 0]),
    transform: [{translateY: -WAY * phase.value}],
  }));

  useEffect(() => {
    let removal: ReturnType<typeof setTimeout>;
    const leave = () => {
      phase.value = withTiming(1, {duration: LEAVE});
      removal = setTimeout(() => setIsGone(true), LEAVE);
    };
    let hold: ReturnType<typeof setTimeout>;
    if (isCurrent) {
      setIsGone(false);
      phase.value = -1;
      phase.value = withTiming(0, {duration: ARRIVAL});
      hold = setTimeout(leave, HOLD);
    } else leave();
    return () => {
      clearTimeout(hold);
      clearTimeout(removal);
    };
  }, [isCurrent, phase]);

  if (isGone) return null;
  return (
    <Animated.View style={[styles.line, passing]}>
      <Text numberOfLines={1} style={styles.name}>
        Mẹ {user.name}
      </Text>
      <Text numberOfLines={1} style={styles.action}>
        {user.action}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  line: {position: 'absolute', left: 10, right: 10, bottom: 10, flexDirection: 'row', gap: 5},
  name: {...Typography['12m'], color: '#E5E3E4', flexShrink: 0},
  action: {...Typography['12m'], color: Colors.white500, flexShrink: 1},
});
