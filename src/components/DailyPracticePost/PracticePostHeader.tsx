/*
 * Draws the bar with the back button, a round picture, the title and one line that joins the
 * edition to the description. The frame of the picture is drawn even without an avatar, so the
 * texts stay in the same place.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {RoundBackButton} from '@/components/course/RoundBackButton';
import {Picture} from '@/components/images/Picture';
import {PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {Colors, Typography} from '@/theme';

type PracticePostHeaderProps = {
  title: string;
  avatar?: string | null;
  description: string;
  courseStatus?: number | null;
  onPressBack: () => void;
  showHeaderShadow?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * Sets the height of both the bar and the back button, and is exported so that a layout around
 * them can use the same number.
 */
export const PRACTICE_HEADER_HEIGHT = 64;

/**
 * The separator belongs to each text, so no stray dot remains when a status has no edition. A
 * freemium course described as 'Yoga' reads 'Bản học thử • Yoga', and an unlisted or missing
 * status reads just 'Yoga'. The unknown key type lets get accept null and undefined.
 */
const EDITIONS = new Map<unknown, string>([
  [PRACTICE_COURSE_STATUS.freemium, 'Bản học thử • '],
  [PRACTICE_COURSE_STATUS.trial, 'Bản giới hạn • '],
  [PRACTICE_COURSE_STATUS.none, 'Bản giới hạn • '],
]);

/** The bar above a practice: its course, and which edition of it the user has. */
export const PracticePostHeader = memo(function PracticePostHeader({
  title,
  avatar,
  description,
  courseStatus,
  onPressBack,
  showHeaderShadow,
  style,
}: PracticePostHeaderProps) {
  // The caller's style comes last and so wins over the bar and its shadow.
  return (
    <View style={[styles.bar, showHeaderShadow && styles.shadow, style]}>
      <RoundBackButton onPress={onPressBack} style={styles.back} />
      <View style={styles.frame}>
        {avatar ? <Picture source={{uri: avatar}} style={styles.avatar} /> : null}
      </View>
      <View style={styles.texts}>
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.description}>
          <Text style={Typography['12m']}>{EDITIONS.get(courseStatus)}</Text>
          {description}
        </Text>
      </View>
    </View>
  );
});

/**
 * The frame clips the square picture to a circle, as its radius of 20 is half its side. The texts
 * take the remaining width, which is what makes long titles end within their single line.
 */
const styles = StyleSheet.create({
  bar: {
    height: PRACTICE_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.white500,
  },
  shadow: {boxShadow: '0 2px 3px rgba(0, 0, 0, 0.08)'},
  back: {width: 48, height: PRACTICE_HEADER_HEIGHT},
  frame: {
    width: 40,
    height: 40,
    overflow: 'hidden',
    borderRadius: 20,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.ink100,
  },
  avatar: {width: '100%', height: '100%'},
  texts: {flex: 1, paddingHorizontal: 12},
  title: {...Typography['16b'], color: Colors.ink900},
  description: {...Typography['12r'], color: Colors.ink400},
});
