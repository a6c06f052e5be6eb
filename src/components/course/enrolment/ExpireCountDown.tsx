/*
 * Keeps the current time in state and renews it on a timer, from which the days, hours and minutes
 * left are worked out anew.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Colors, Typography} from '@/theme';
import {MINUTE, partsOf} from './timeLeft';

/** Counts down to `endTime`, a Unix second, minute by minute. */
export function ExpireCountDown({endTime}: {endTime: number}) {
  const [now, setNow] = useState(Date.now);
  const left = endTime * 1000 - now;
  const isRunning = left > 0;
  // Depends on `isRunning` and not on `now`, so a tick does not restart the timer. With 90 seconds
  // left, the second tick makes `left` negative, and the cleanup then stops the interval.
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(Date.now()), MINUTE);
    return () => clearInterval(timer);
  }, [isRunning]);

  const {days, hours, minutes} = partsOf(left);
  return (
    <View role="timer" style={styles.box}>
      <Text style={styles.label}>Chương trình kết thúc sau:</Text>
      <Text style={styles.time}>{`${days} ngày ${hours} giờ ${minutes} phút`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {alignItems: 'center', gap: 4},
  label: {...Typography['10r'], color: Colors.white500},
  time: {
    ...Typography['12b'],
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 12,
    color: Colors.primaryB500,
    backgroundColor: Colors.white500,
  },
});
