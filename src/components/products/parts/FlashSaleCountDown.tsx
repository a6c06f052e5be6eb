/*
 * Counts down to the end of a sale on a coloured gradient. The outer component draws the card and
 * label, and hands the end time and callback to `Figures`, which owns the timer and the current
 * time.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {memo, useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {Colors, Typography} from '@/theme';
import {twoDigits} from '@/utils/timing';

type FlashSaleCountDownProps = {
  /** Unix seconds. */
  endTime?: number;
  label: string;
  headerColors?: readonly [string, string];
  /** Called once, at the first tick after the end. */
  onCallBackEndTime?: () => void;
};

/** The large clock of a flash sale. Its hours go on past 24. A tick draws nothing but the clock again. */
export const FlashSaleCountDown = memo(function FlashSaleCountDown({
  label,
  headerColors = ['#FF584D', '#E95B0C'],
  ...clock
}: FlashSaleCountDownProps) {
  return (
    <LinearGradient
      colors={headerColors}
      start={{x: 0, y: 0}}
      end={{x: 1, y: 0}}
      style={styles.card}
    >
      <Text style={styles.label}>{label}</Text>
      <Figures {...clock} />
    </LinearGradient>
  );
});

function Figures({endTime, onCallBackEndTime}: Omit<FlashSaleCountDownProps, 'label'>) {
  const [now, setNow] = useState(Date.now);
  // A missing end becomes NaN: the clock then shows zeros and the end is never reported.
  const end = Number(endTime ?? Number.NaN) * 1000;
  // Calls the latest callback without being a dependency, so a new function from the parent does
  // not restart the interval.
  const reportEnd = useEffectEvent(() => onCallBackEndTime?.());
  useEffect(() => {
    const ticker = setInterval(() => {
      setNow(Date.now());
      // Any comparison with NaN is false, hence the negated form, which returns early when there
      // is no end.
      if (!(Date.now() > end)) return;
      clearInterval(ticker);
      reportEnd();
    }, 1000);
    return () => clearInterval(ticker);
  }, [end]);

  // `|| 0` catches NaN and `max` catches an end in the past. 93907 seconds left become 26, 5 and
  // 7.
  const seconds = Math.max(Math.floor((end - now) / 1000) || 0, 0);
  const fields = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
  return (
    <Text role="timer" allowFontScaling={false} style={styles.figures}>
      {fields.map(twoDigits).join(' : ')}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 80,
    marginHorizontal: 8,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: {...Typography['14b'], color: Colors.white500},
  figures: {...Typography['32b'], fontSize: 40, lineHeight: 46, color: Colors.white500},
});
