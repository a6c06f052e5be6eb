/*
 * Turns the time left until `endTime` into boxes of numbers, through `useTimeLeft` and a split by
 * day, hour and minute. An end time that is not a number counts as 0.
 */
import {Fragment} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {useTimeLeft} from '@/components/hooks/useTimeLeft';
import {Colors, Typography} from '@/theme';
import {twoDigits} from '@/utils/timing';

type CountDown2Props = {
  /** Unix seconds. */
  endTime: number | string;
  onEndReached?: () => void;
  style?: StyleProp<ViewStyle>;
  /** The colour of the boxes. */
  theme?: string;
};

const HOUR = 3600;
const DAY = 24 * HOUR;

/** Shows the days that are left, and on the last day the hours, minutes and seconds. */
export function CountDown2({endTime, onEndReached, style, theme = '#FF1400'}: CountDown2Props) {
  const left = useTimeLeft(Number(endTime) || 0, onEndReached) / 1000;
  const hasDays = left >= DAY;
  // The order of the keys is the order of the boxes. With 3661 seconds left the values are 1, 1
  // and 1 after rounding down. At exactly 86400 seconds one day still shows, and one second less
  // gives 23, 59 and 59.
  const parts = hasDays
    ? {days: left / DAY}
    : {hours: left / HOUR, minutes: (left % HOUR) / 60, seconds: left % 60};
  return (
    <View role="timer" style={[styles.row, style]}>
      {Object.entries(parts).map(([name, value], index) => (
        <Fragment key={name}>
          {index > 0 && <Text style={styles.text}>:</Text>}
          <View style={[styles.box, {backgroundColor: theme}]}>
            <Text allowFontScaling={false} style={styles.text}>
              {twoDigits(Math.floor(value))}
            </Text>
          </View>
        </Fragment>
      ))}
      {hasDays && <Text style={styles.text}> ngày</Text>}
    </View>
  );
}

/**
 * The separators and the word for days are white as well, so they need a coloured ground behind
 * the row.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 2},
  box: {minWidth: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 4},
  text: {...Typography['12b'], color: Colors.white500},
});
