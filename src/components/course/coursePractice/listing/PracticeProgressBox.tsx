/*
 * Draws the day's progress as a track and a percentage, with an optional statistics control at the
 * right. Both displays come from the same ratio: the track gets it as it is, the text gets it
 * through percentText. The box holds no state, so it moves only when the parent passes a new
 * ratio.
 */
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {TapArea} from '@/components/elements/TapArea';
import {Picture} from '@/components/images/Picture';
import {Colors, Typography} from '@/theme';
import {DONE_COLOR} from '../look';
import {ProgressTrack} from '../ProgressTrack';
import {percentText} from '../rules';

type PracticeProgressBoxProps = {
  /** From 0 to 1. */
  ratio: number;
  /** The label of the statistics control. */
  title: string;
  /**
   * Both defaults are the same colour, so a caller that passes nothing gets a plain track.
   */
  colors?: readonly [string, string];
  /** Without it there is no statistics control. */
  onPressStatistic?: () => void;
  /**
   * Applied after the box's own style, so it can override the paddings.
   */
  style?: StyleProp<ViewStyle>;
};

/**
 * Used twice, as the visible heading and as the label of the track.
 */
const HEADING = 'Bài thực hành hôm nay';

/**
 * The text rounds down, so a ratio of 2/3 reads 66% and 0.999 reads 99%; 100% appears only once
 * the day is done. Leaving out onPressStatistic removes the whole right column, and the progress
 * part takes its width.
 */
export const PracticeProgressBox = ({
  ratio,
  title,
  colors = [DONE_COLOR, DONE_COLOR],
  onPressStatistic,
  style,
}: PracticeProgressBoxProps) => (
  <View style={[styles.box, style]}>
    <View style={styles.progress}>
      <Text role="heading" style={styles.heading}>
        {HEADING}
      </Text>
      <View style={styles.line}>
        <ProgressTrack ratio={ratio} colors={colors} label={HEADING} style={styles.track} />
        <Text style={styles.percent}>{percentText(ratio)}</Text>
      </View>
    </View>
    {onPressStatistic && (
      <TapArea onPress={onPressStatistic} style={styles.statistics}>
        <Picture
          source={require('@assets/imgs/practice/img_statistics.webp')}
          style={styles.picture}
        />
        <Text style={styles.label}>{title}</Text>
      </TapArea>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: {flexDirection: 'row', paddingVertical: 16, paddingLeft: 16, paddingRight: 6},
  progress: {flex: 1, gap: 6},
  heading: {...Typography['16b'], color: Colors.ink900},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  track: {width: 142},
  percent: {...Typography['14b'], color: Colors.ink900},
  statistics: {width: 100, alignItems: 'center', gap: 4},
  picture: {width: 30, height: 30},
  label: {...Typography['12m'], color: Colors.primaryB500},
});
