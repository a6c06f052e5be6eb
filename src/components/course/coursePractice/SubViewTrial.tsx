/*
 * Draws a small gradient badge with a crown and the number of free days left, or nothing when none
 * are left.
 */
import {Image} from 'expo-image';
import {LinearGradient} from 'expo-linear-gradient';
import {type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native';
import {Typography} from '@/theme';

type SubViewTrialProps = {numberOfDayLeft?: number; style?: StyleProp<ViewStyle>};

/** Tells how many free days are left. */
export function SubViewTrial({numberOfDayLeft = 0, style}: SubViewTrialProps) {
  // Written as a negated comparison so that NaN is caught as well, which a test for 0 or less
  // would let through. A missing number counts as 0 and also gives no badge.
  if (!(numberOfDayLeft > 0)) return null;
  return (
    <LinearGradient
      colors={['#FFF6DD', '#EDE1B8']}
      start={{x: 0, y: 0}}
      end={{x: 1, y: 0}}
      style={[styles.badge, style]}
    >
      <Image source={require('@assets/icons/course/ic_crown.webp')} style={styles.crown} />
      <Text style={styles.text}>{`Premium - Còn ${numberOfDayLeft} ngày miễn phí`}</Text>
    </LinearGradient>
  );
}

/**
 * Aligning itself to the start keeps the badge as wide as its content in a column that would
 * otherwise stretch it.
 */
const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 5,
    paddingHorizontal: 16,
    borderTopLeftRadius: 6,
    borderBottomRightRadius: 20,
  },
  crown: {width: 14, height: 14},
  text: {...Typography['10m'], color: '#6E5C13'},
});
