/*
 * Picks one of four endings for a row, and the order of the checks is the rule: closed, not
 * started, done without stars, done with stars. It only draws from its props; the row around it
 * handles the press.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Picture} from '@/components/images/Picture';
import {Colors, Typography} from '@/theme';
import {getRating} from '../rules';

type PracticeIndicatorProps = {
  /** Its English session is not open yet. */
  isTooEarly: boolean;
  isLocked: boolean;
  /**
   * Has no effect on a closed row, because the lock is checked first.
   */
  isCompleted: boolean;
  /** Only an English practice shows its mark, as stars. */
  mark?: number;
};

/**
 * Loaded once for the module and shared by the stars of all rows.
 */
const fullStar = require('@assets/icons/englishPractice/icon_fullstar.webp');
const emptyStar = require('@assets/icons/englishPractice/icon_emptystar.webp');

/** The right end of a practice's row. */
export function PracticeIndicator({
  isTooEarly,
  isLocked,
  isCompleted,
  mark,
}: PracticeIndicatorProps) {
  if (isTooEarly || isLocked) {
    // VIP means that buying opens the practice, so it is dropped when the session is too early,
    // even if the practice is locked as well.
    return (
      <>
        <View role="img" aria-label="Chưa mở">
          <Picture source={require('@assets/icons/practice/ic_locked.webp')} style={styles.lock} />
        </View>
        {isTooEarly ? null : <Text style={styles.vip}>VIP</Text>}
      </>
    );
  }
  if (!isCompleted) return <Text style={styles.start}>Bắt đầu</Text>;
  // Tests for undefined and not for a falsy value, since a mark of 0 still earns one star.
  if (mark === undefined) return <Text style={styles.done}>Hoàn thành</Text>;
  const rating = getRating(mark);
  // A mark of 50 gives a rating of 2: stars 1 and 2 are full and 3 is empty. The group is labelled
  // as one image, "2 sao".
  return (
    <View role="img" aria-label={`${rating} sao`} style={styles.stars}>
      {[1, 2, 3].map(star => (
        <Picture key={star} source={star <= rating ? fullStar : emptyStar} style={styles.star} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  lock: {width: 32, height: 32},
  vip: {...Typography['10b'], color: Colors.orange500},
  start: {
    ...Typography['14m'],
    width: 80,
    lineHeight: 30,
    textAlign: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.primaryB300,
    color: Colors.primaryB500,
  },
  done: {...Typography['14m'], fontStyle: 'italic', color: '#219653'},
  stars: {flexDirection: 'row'},
  star: {width: 24, height: 24},
});
