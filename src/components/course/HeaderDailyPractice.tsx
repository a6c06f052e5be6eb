import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {Button} from '@/components/elements/Button';
import {COURSE_TYPE} from '@/config/constants/courses';
import {Colors, Typography} from '@/theme';
import {CustomerServices} from './CustomerServices';
import {RoundBackButton} from './RoundBackButton';

type HeaderDailyPracticeProps = {
  title?: string | null;
  courseType?: number;
  onPressBack?: () => void;
  /** Only an English course has this button. */
  onPressLevelUp?: () => void;
  /** Adds the way to customer care. */
  hasSupport?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
};

/** The top bar of practices and lessons. The screen keeps it clear of the status bar. */
export const HeaderDailyPractice = memo(function HeaderDailyPractice({
  title,
  courseType,
  onPressBack,
  onPressLevelUp,
  hasSupport,
  style,
  titleStyles,
}: HeaderDailyPracticeProps) {
  const canLevelUp = courseType === COURSE_TYPE.englishPractice && onPressLevelUp;
  return (
    <View style={[styles.bar, style]}>
      {title ? (
        <View style={[styles.middle, canLevelUp && styles.narrow]}>
          <Text role="heading" numberOfLines={2} style={[styles.title, titleStyles]}>
            {title}
          </Text>
        </View>
      ) : null}
      <RoundBackButton onPress={onPressBack} />
      <View style={styles.actions}>
        {canLevelUp ? (
          <Button
            label="Vượt cấp"
            labelStyle={styles.levelUpLabel}
            onPress={onPressLevelUp}
            style={styles.levelUp}
          />
        ) : null}
        {hasSupport && <CustomerServices isInBar />}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: Colors.white500,
  },
  middle: {...StyleSheet.absoluteFill, justifyContent: 'center', paddingHorizontal: 56},
  narrow: {paddingRight: 140},
  actions: {flexDirection: 'row', alignItems: 'center'},
  title: {...Typography['16b'], lineHeight: 21, textAlign: 'center', color: Colors.ink900},
  levelUp: {
    height: 30,
    marginRight: 8,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: Colors.primaryB50,
  },
  levelUpLabel: {...Typography['12b'], color: Colors.primaryB500},
});
