/*
 * Draws three layers over a scrolling list: a tall header with picture and title, a narrow bar
 * with the title alone, and the back button. Both animated styles read the same `scrollValue`, so
 * the header slides up and fades while the bar fades in. The layers are positioned absolutely and
 * take no room in the layout, so the list has to leave `HEADER_HEIGHT` free at its top.
 */
import {StyleSheet, Text, View} from 'react-native';
import Animated, {interpolate, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {Image} from '@/components/images/Image';
import {COURSE_TYPE} from '@/config/constants/courses';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {RoundBackButton} from '../RoundBackButton';

export const HEADER_HEIGHT = scale(184);
/**
 * Must stay below `HEADER_HEIGHT`, since the difference ends the range over which the bar appears.
 */
export const BAR_HEIGHT = 48;

type HeaderShowcaseProps = {
  title: string;
  image: string;
  courseType?: number;
  isLoading: boolean;
  onPressBack: () => void;
  /** How far the list under it is scrolled. */
  scrollValue: SharedValue<number>;
};

/** The picture and the name of a course, which give way to a narrow bar as the list scrolls. */
export function HeaderShowcase({
  title,
  image,
  courseType,
  isLoading,
  onPressBack,
  scrollValue,
}: HeaderShowcaseProps) {
  // The offset is held between 0 and `HEADER_HEIGHT`, so pulling the list below its top does not
  // move the header down. With a height of 184 and a scroll of 92, the header is 92 higher at
  // opacity 0.5.
  const leaving = useAnimatedStyle(() => ({
    opacity: interpolate(scrollValue.value, [0, HEADER_HEIGHT], [1, 0], 'clamp'),
    transform: [{translateY: -Math.min(Math.max(scrollValue.value, 0), HEADER_HEIGHT)}],
  }));
  // Ends earlier than the header's fade: with 184 and 48 the bar is opaque at 136, just when 48 of
  // the header is still in view, so the bar covers what remains.
  const coming = useAnimatedStyle(() => ({
    opacity: interpolate(scrollValue.value, [0, HEADER_HEIGHT - BAR_HEIGHT], [0, 1], 'clamp'),
  }));

  return (
    <>
      <Animated.View style={[styles.header, leaving]}>
        <Image
          source={require('@assets/imgs/lessonEnglish/img_course_statistic_header.webp')}
          style={StyleSheet.absoluteFill}
        />
        {!isLoading && title + image !== '' && (
          <View style={styles.row}>
            <Image
              source={image || undefined}
              style={courseType === COURSE_TYPE.k12 ? styles.round : styles.square}
            />
            <Text role="heading" numberOfLines={3} style={styles.title}>
              {title}
            </Text>
          </View>
        )}
      </Animated.View>
      {!isLoading && (
        <Animated.View aria-hidden style={[styles.bar, coming]}>
          <Text numberOfLines={1} style={styles.barTitle}>
            {title}
          </Text>
        </Animated.View>
      )}
      <RoundBackButton onPress={onPressBack} style={styles.back} />
    </>
  );
}

/**
 * `pointerEvents: 'none'` lets touches through to the list beneath; the back button does not use
 * this style and stays pressable.
 */
const overList = {
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  pointerEvents: 'none',
  borderBottomWidth: 1,
  borderBottomColor: Colors.black200,
} as const;

const styles = StyleSheet.create({
  header: {
    ...overList,
    height: HEADER_HEIGHT,
    paddingTop: BAR_HEIGHT - 12,
    justifyContent: 'center',
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16},
  round: {width: 101, height: 101, borderRadius: 51},
  square: {width: 100, height: 100, borderRadius: 8, backgroundColor: Colors.placeholder},
  title: {...Typography['20b'], flex: 1, color: Colors.ink900},
  bar: {
    ...overList,
    height: BAR_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 56,
    backgroundColor: Colors.white500,
  },
  barTitle: {...Typography['16b'], textAlign: 'center', color: Colors.ink900},
  back: {position: 'absolute', top: 0, left: 0},
});
