/*
 * Turns two numbers into a share and draws the score of an attempt from it. percentage is exported
 * for the other rings too: 3 of 4 gives 75, and 5 of 4 is held at 100. A division of 0 by 0 gives
 * NaN, which the fallback turns into 0 before the limits apply. Score itself takes an optional
 * size, which the share card uses to scale the ring.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {ExerciseLogRecord} from '@/api/exercises/records';
import {CircularGradientProgress} from '@/components/elements/CircularGradientProgress';
import {FontIcon} from '@/components/elements/FontIcon';
import {borderTop, Colors, Typography} from '@/theme';

/**
 * The order here is the order on the screen. The literal types let each field index the record
 * directly, so a misspelled one fails to compile.
 */
const COUNTS = [
  {field: 'amountCorrect', glyph: 'ic-box-checked', color: '#6FCF97', text: 'câu đúng'},
  {field: 'amountWrong', glyph: 'ic-close', color: '#FF3D43', text: 'câu sai'},
  {field: 'amountEmpty', glyph: 'ic-chevrons-right', color: '#F2994A', text: 'câu chưa trả lời'},
] as const;

/** From 0 to 100; nothing of nothing is 0. */
export const percentage = (part?: number | null, whole?: number | null) =>
  Math.min(100, Math.max(0, ((part ?? 0) * 100) / (whole ?? 0) || 0));

/** The share of right answers in a ring, beside the three counts of an attempt. */
export const Score = ({data, size}: {data: ExerciseLogRecord; size?: number}) => (
  <View style={styles.score}>
    <CircularGradientProgress
      label="Kết quả"
      size={size}
      progress={percentage(data.amountCorrect, data.amountQuestion)}
    />
    <View style={styles.counts}>
      {COUNTS.map(({field, glyph, color, text}, index) => (
        <View key={field} style={[styles.count, index > 0 && borderTop]}>
          <FontIcon name={glyph} size={16} color={color} />
          <Text style={styles.text}>{`${data[field] ?? 0} ${text}`}</Text>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  score: {flexDirection: 'row', alignItems: 'center', gap: 20},
  counts: {flex: 1},
  count: {height: 38, flexDirection: 'row', alignItems: 'center', gap: 8},
  text: {...Typography['14r'], color: Colors.ink900},
});
