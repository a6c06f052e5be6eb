import {useEffect, useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import Animated, {css} from 'react-native-reanimated';
import type {UserWatchingItem} from '@/api/courses/records';
import {Colors, Typography} from '@/theme';

const ARRIVAL = 1000;
const HOLD = 2000;
const LEAVE = 1500;
const WAY = 50;

type AnimatedItemProps = {user: UserWatchingItem; isCurrent: boolean};

/** One user: she comes up when it is her turn, and leaves upwards after a while or after her turn. */
export function AnimatedItem({user, isCurrent}: AnimatedItemProps) {
  const [phase, setPhase] = useState<'here' | 'leaving' | 'gone'>('here');

  useEffect(() => {
    let removal: ReturnType<typeof setTimeout>;
    const leave = () => {
      setPhase('leaving');
      removal = setTimeout(() => setPhase('gone'), LEAVE);
    };
    let hold: ReturnType<typeof setTimeout>;
    if (isCurrent) {
      setPhase('here');
      hold = setTimeout(leave, HOLD);
    } else leave();
    return () => {
      clearTimeout(hold);
      clearTimeout(removal);
    };
  }, [isCurrent]);

  if (phase === 'gone') return null;
  return (
    <Animated.View style={[styles.line, phase === 'here' ? motion.arrival : motion.leave]}>
      <Text numberOfLines={1} style={styles.name}>
        Mẹ {user.name}
      </Text>
      <Text numberOfLines={1} style={styles.action}>
        {user.action}
      </Text>
    </Animated.View>
  );
}

// Declared, not driven frame by frame: it goes on far above the part of the feed that is in view.
const motion = css.create({
  arrival: {
    animationName: {from: {opacity: 0, transform: [{translateY: WAY}]}},
    animationDuration: ARRIVAL,
  },
  leave: {
    opacity: 0,
    transform: [{translateY: -WAY}],
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: LEAVE,
  },
});

const styles = StyleSheet.create({
  line: {position: 'absolute', left: 10, right: 10, bottom: 10, flexDirection: 'row', gap: 5},
  name: {...Typography['12m'], color: '#E5E3E4', flexShrink: 0},
  action: {...Typography['12m'], color: Colors.white500, flexShrink: 1},
});
