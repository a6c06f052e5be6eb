/*
 * Draws a strip with a label and a clock that counts down to the end of an offer. The hook gives
 * the milliseconds that remain, `partsOf` cuts them into three numbers, and each number is padded
 * to two digits in a box of its own. The component keeps no state itself and only draws what the
 * hook says at each render.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {Fragment} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useTimeLeft} from '@/components/hooks/useTimeLeft';
import {Colors, Typography} from '@/theme';
import {twoDigits} from '@/utils/timing';

/**
 * The units are in milliseconds, as is the time that `partsOf` divides by them.
 */
const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

/** Hours, minutes and seconds; whole days are not shown. */
const partsOf = (time: number) => [
  Math.floor(time / HOUR) % 24,
  Math.floor(time / MINUTE) % 60,
  Math.floor(time / SECOND) % 60,
];

/** `endTime`, in Unix seconds, is read once. */
export function CartVoucherCountdown({endTime}: {endTime: number}) {
  // Stays at zero once the end has passed, so no part turns negative. With the clock at 0 and an
  // `endTime` of 93600.5, 93600500 ms remain: 26 hours leave 2 after `% 24`, 1560 minutes leave 0
  // and 93600 seconds leave 0, so the strip shows 02 : 00 : 00.
  const remaining = useTimeLeft(endTime);

  return (
    <LinearGradient
      colors={[Colors.primaryA500, Colors.orange300]}
      start={{x: 0, y: 0}}
      end={{x: 1, y: 0}}
      style={styles.strip}
    >
      <Text style={styles.label}>Khuyến mãi hết hạn trong</Text>
      <View role="timer" style={styles.clock}>
        {partsOf(remaining).map((part, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: hours, minutes and seconds stay in place
          <Fragment key={index}>
            {index > 0 && <Text style={styles.colon}> : </Text>}
            <View style={styles.box}>
              <Text allowFontScaling={false} style={styles.digits}>
                {twoDigits(part)}
              </Text>
            </View>
          </Fragment>
        ))}
      </View>
    </LinearGradient>
  );
}

/**
 * The radius of a box is half its side, which makes it a circle. Its size is fixed, so the digits
 * don't grow with the font size of the device.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  label: {...Typography['14m'], flexShrink: 1, color: Colors.white500},
  clock: {flexDirection: 'row', alignItems: 'center'},
  colon: {...Typography['12b'], color: Colors.white500},
  box: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: Colors.white500,
  },
  digits: {...Typography['10b'], color: Colors.primaryB500},
});
