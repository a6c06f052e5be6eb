import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import type {BenefitProgress} from '@/api/english/records';
import {listOf} from '@/api/records';
import {division} from '@/utils/helpers/display';
import {scale} from '@/utils/scaling';
import {isNullOrEmpty} from '@/utils/validators';
import {RadarChartScreen} from './RadarChartScreen';

const FEWEST = 3;
const MOST = 7;

/** How much of each skill's practice is done. Fewer than three skills make no chart. */
export const BenefitsChart = memo(function BenefitsChart({
  benefits,
}: {
  benefits?: BenefitProgress[] | null;
}) {
  const shown = listOf(benefits).slice(0, MOST);
  if (shown.length < FEWEST || isNullOrEmpty(shown[0]?.name)) return null;
  return (
    <View style={styles.centred}>
      <RadarChartScreen
        r={scale(100)}
        circlePadding={scale(120)}
        strokeWidth={0}
        ratios={shown.map(({totalPracticeCompleted, totalPractice}) =>
          division(totalPracticeCompleted ?? 0, totalPractice ?? 0, 0.1),
        )}
        names={shown.map(({name}) => name)}
        images={shown.map(({image}) => image)}
      />
    </View>
  );
});

const styles = StyleSheet.create({centred: {alignItems: 'center'}});
