/*
 * Draws a card row whose press is left to the caller, and hides itself for one course type so that
 * the caller can render it without a check of its own.
 */
import {StyleSheet, Text} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {COURSE_TYPE} from '@/config/constants/courses';
import {Colors, Typography} from '@/theme';
import {blockStyles} from './look';

/** Leads to the lectures of a course. An English course has none. */
export function ButtonDailyLesson({
  courseType,
  onPress,
}: {
  courseType?: number;
  onPress: () => void;
}) {
  // A missing courseType passes this test too, so the row shows while the type is unknown.
  if (courseType === COURSE_TYPE.englishPractice) return null;
  return (
    <TapArea onPress={onPress} style={[blockStyles.card, styles.row]}>
      <Text style={styles.label}>Bài giảng</Text>
      <FontIcon name="ic-chevron-right" size={20} />
    </TapArea>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.ink50,
  },
  label: {...Typography['14m'], color: Colors.ink900},
});
