/*
 * Draws one or two rings for an attempt. Both get their progress from percentage, which copes with
 * missing counts, and the first prints the counts themselves as its text. The local Ring fixes the
 * measures, so the two stay alike.
 */
import type {ComponentProps} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {ExerciseLogRecord} from '@/api/exercises/records';
import {CircularGradientProgress} from '@/components/elements/CircularGradientProgress';
import {Colors, Typography, theme} from '@/theme';
import {percentage} from '../Score';
import {section} from './section';

/** The right answers and, for a test, the time used of its limit. */
export function ResultAnalysis({data, isTimed}: {data: ExerciseLogRecord; isTimed: boolean}) {
  // The duration is in seconds and the limit in minutes, hence the division by 60 below: 900
  // seconds are 15 minutes, which fill half of a ring for a limit of 30.
  const {amountCorrect, amountQuestion, duration, exercise} = data;
  return (
    <View style={section.frame}>
      <Text role="heading" style={section.title}>
        Phân tích
      </Text>
      <View style={section.row}>
        <Ring
          label={'Câu trả\nlời đúng'}
          progress={percentage(amountCorrect, amountQuestion)}
          renderProgressChild={style => (
            <Text style={style}>{`${amountCorrect ?? 0}/${amountQuestion ?? 0}`}</Text>
          )}
        />
        {isTimed && (
          <Ring
            label={'Thời gian\nhoàn thành'}
            progress={percentage((duration ?? 0) / 60, exercise?.timeLimit)}
            beginColor="#C3EDF2"
            endColor={Colors.primaryA500}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The caller's props are spread first, so the size, padding and stroke set here win over them. The
 * label goes to the progress component and to the text below it.
 */
const Ring = (ring: ComponentProps<typeof CircularGradientProgress>) => (
  <View style={styles.ring}>
    <CircularGradientProgress
      {...ring}
      size={80}
      padding={12}
      strokeWidth={2}
      progressTextStyle={Typography['16b']}
    />
    <Text style={styles.label}>{ring.label}</Text>
  </View>
);

const styles = StyleSheet.create({
  ring: {alignItems: 'center', gap: 4},
  label: {...Typography['14r'], textAlign: 'center', color: theme.SECONDARY_TEXT_COLOR},
});
