import {Image} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {RoundBackButton} from '../RoundBackButton';

export const MAX_HEADER_HEIGHT = scale(184);
export const MIN_HEADER_HEIGHT = 48;

const background = require('@assets/imgs/lessonEnglish/img_bg_header.webp');

export type StatisticHeaderProps = {
  textTitle?: string;
  textDescription?: string;
  /** How far the list under it is scrolled. */
  scrollValue: SharedValue<number>;
  onPressBack: () => void;
};

/** A picture with two lines of text that scrolls away with its list, and leaves a plain bar. */
export function StatisticHeader({
  textTitle = '',
  textDescription = '',
  scrollValue,
  onPressBack,
}: StatisticHeaderProps) {
  const leaving = useAnimatedStyle(() => {
    const shift = Math.min(Math.max(scrollValue.value, 0), MAX_HEADER_HEIGHT);
    return {opacity: 1 - shift / MAX_HEADER_HEIGHT, transform: [{translateY: -shift}]};
  });
  const coming = useAnimatedStyle(() => {
    const share = scrollValue.value / (MAX_HEADER_HEIGHT - MIN_HEADER_HEIGHT);
    return {opacity: Math.min(Math.max(share, 0), 1)};
  });

  return (
    <>
      <Animated.View style={[styles.layer, styles.panel, leaving]}>
        <Image source={background} style={StyleSheet.absoluteFill} />
        {textTitle ? (
          <Text role="heading" style={styles.title}>
            {textTitle}
          </Text>
        ) : null}
        <Text numberOfLines={3} style={styles.description}>
          {textDescription}
        </Text>
        {textTitle ? null : <View style={styles.rule} />}
      </Animated.View>
      <Animated.View aria-hidden style={[styles.layer, styles.bar, coming]}>
        <Text numberOfLines={1} style={styles.barTitle}>
          {(textTitle || textDescription).replaceAll('\n', ' ')}
        </Text>
      </Animated.View>
      <RoundBackButton onPress={onPressBack} style={styles.back} />
    </>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  panel: {height: MAX_HEADER_HEIGHT, paddingTop: 36, paddingHorizontal: 16},
  title: {...Typography['12r'], marginBottom: 4, color: Colors.ink900},
  // The right part of the picture stays free of text.
  description: {...Typography['16m'], width: '62%', color: Colors.ink900},
  rule: {width: 30, height: 3, marginTop: 8, borderRadius: 1, backgroundColor: Colors.ink900},
  bar: {
    height: MIN_HEADER_HEIGHT,
    paddingHorizontal: 56,
    borderBottomWidth: 1,
    borderBottomColor: Colors.black200,
    backgroundColor: Colors.white500,
  },
  barTitle: {...Typography['14m'], textAlign: 'center', color: Colors.ink900},
  back: {position: 'absolute', top: 0},
});
