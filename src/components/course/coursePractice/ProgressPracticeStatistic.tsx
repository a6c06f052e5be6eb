/*
 * Shows a course's banner and name beside a bar for the overall progress. The ratio is passed on
 * untouched, because the track itself limits it to the range from 0 to 1 and turns it into a
 * percentage: 0.256 fills 25.6% and is announced as 26.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {Image} from '@/components/images/Image';
import {Colors, Typography} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {ProgressTrack} from './ProgressTrack';

type ProgressPracticeStatisticProps = {
  /** From 0 to 1. */
  ratioTotal: number;
  courseInfo?: {banner?: string | null; name?: string | null} | null;
  style?: StyleProp<ViewStyle>;
};

/**
 * Serves both as the visible caption and as the track's accessible name, so the two stay the same.
 */
const LABEL = 'Tiến độ thực hành';

/** The card on top of a course's statistics. It joins the white list under it. */
export const ProgressPracticeStatistic = memo(function ProgressPracticeStatistic({
  ratioTotal,
  courseInfo,
  style,
}: ProgressPracticeStatisticProps) {
  // Without course info the whole card is left out, even if the ratio is known.
  if (isNullOrEmpty(courseInfo)) return null;
  return (
    <View style={[styles.card, style]}>
      <Image source={courseInfo?.banner} style={styles.banner} />
      <View style={styles.texts}>
        <Text style={styles.name}>{courseInfo?.name}</Text>
        <Text style={styles.label}>{LABEL}</Text>
        <ProgressTrack ratio={ratioTotal} colors={['#009FE0', '#45B9E8']} label={LABEL} />
      </View>
    </View>
  );
});

/**
 * The name's flex of 1 takes the spare height beside the banner, which pushes the caption and the
 * track to the bottom.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 16,
    padding: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Colors.white500,
  },
  banner: {width: 88, height: 88, borderRadius: 8, backgroundColor: Colors.ink50},
  texts: {flex: 1, gap: 4},
  name: {...Typography['16b'], flex: 1, color: Colors.ink900},
  label: {...Typography['12b'], color: Colors.ink400},
});
