import {Fragment} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {useTimeLeft} from '@/components/hooks/useTimeLeft';
import {Colors, Typography} from '@/theme';
import {twoDigits} from '@/utils/timing';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

type CountDownProps = {
  /** Unix seconds. */
  endTime: number;
  onEndReached?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Colour of the boxes and of the colons between them. */
  theme?: string;
};

/** Hours, minutes and seconds until a sale begins or ends. The hours go on past 24. */
export function CountDown({endTime, onEndReached, style, theme = '#FF1400'}: CountDownProps) {
  const shown = useTimeLeft(endTime, onEndReached);

  const parts = {
    hours: shown / HOUR,
    minutes: (shown % HOUR) / MINUTE,
    seconds: (shown % MINUTE) / SECOND,
  };
  return (
    <View role="timer" style={[styles.row, style]}>
      {Object.entries(parts).map(([name, value], index) => (
        <Fragment key={name}>
          {index > 0 && (
            <Text allowFontScaling={false} style={[styles.colon, {color: theme}]}>
              :
            </Text>
          )}
          <View style={[styles.box, {backgroundColor: theme}]}>
            <Text allowFontScaling={false} style={styles.digits}>
              {twoDigits(Math.floor(value))}
            </Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  box: {
    minWidth: 18,
    paddingHorizontal: 2,
    height: 16,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  digits: {
    ...Typography['10b'],
    color: Colors.white500,
    letterSpacing: -0.5,
    textAlign: 'center',
  },
  colon: {...Typography['16b'], lineHeight: 16, marginHorizontal: 2},
});
