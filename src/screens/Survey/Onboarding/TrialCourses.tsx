import {StyleSheet, Text, View} from 'react-native';
import Svg, {Line} from 'react-native-svg';
import type {Id} from '@/api/records';
import type {TrialExercise} from '@/api/survey/records';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {Pulse} from '../Pulse';
import {TrialCard} from '../TrialCard';
import {useTrialExercises} from './useTrialExercises';

const DONE = {label: 'Đã hoàn thành', ring: '#99DEF3', dot: '#2196F3'};
const OPEN = {label: 'Chưa hoàn thành', ring: '#F9CBD1', dot: '#F68395'};
const LINE_COLUMN = 28;

/** The timeline of the trial lessons. */
export function TrialCourses({
  componentId,
  courseId,
  enableTooltip,
}: {
  componentId: string;
  courseId: Id;
  enableTooltip: boolean;
}) {
  const {exercises, isLoading, hasFailed, retry} = useTrialExercises(
    componentId,
    courseId,
    enableTooltip,
  );
  if (isLoading) return <ProgressBar style={styles.loading} />;
  return (
    <View style={styles.timeline}>
      <Text role="heading" style={styles.title}>
        Bài học thử dành cho mẹ
      </Text>
      {hasFailed && <LoadFailedRow onRetry={retry} />}
      {exercises.map((exercise, index) => (
        <Row
          key={exercise.id}
          exercise={exercise}
          isFirst={index === 0}
          isLast={index === exercises.length - 1}
        />
      ))}
    </View>
  );
}

function Row({
  exercise,
  isFirst,
  isLast,
}: {
  exercise: TrialExercise;
  isFirst: boolean;
  isLast: boolean;
}) {
  const {label, ring, dot} = exercise.status === 1 ? DONE : OPEN;
  const open = () => openBare(Screens.CheckingExerciseV2, {exerciseId: exercise.id});
  return (
    <View style={styles.row}>
      <View role="img" aria-label={label} style={styles.line}>
        <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
          <Line
            x1="50%"
            x2="50%"
            y1={isFirst && !isLast ? '50%' : '0%'}
            y2={isLast ? '50%' : '100%'}
            stroke={Colors.ink300}
            strokeWidth={2}
            strokeDasharray="2 4"
          />
        </Svg>
        <View style={[styles.circle, {borderColor: ring, backgroundColor: dot}]} />
      </View>
      <View style={styles.card}>
        {exercise.isActive ? (
          <Pulse>
            <TrialCard exercise={exercise} isLarge onPress={open} />
          </Pulse>
        ) : (
          <TrialCard exercise={exercise} isVip={isLast} onPress={open} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  loading: {height: Dimens.height / 2},
  timeline: {paddingVertical: 16, paddingHorizontal: 12},
  title: {...Typography['20b'], marginBottom: 8, marginLeft: 4, color: Colors.ink900},
  row: {flexDirection: 'row', gap: 8},
  line: {width: LINE_COLUMN, alignItems: 'center', justifyContent: 'center'},
  circle: {width: 20, height: 20, borderWidth: 5, borderRadius: 10},
  card: {paddingVertical: 8},
});
