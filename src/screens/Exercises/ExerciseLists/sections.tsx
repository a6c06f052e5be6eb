// The parts of the list of all exercises of a course. A part without exercises is left out.
import {StyleSheet, Text, View} from 'react-native';
import Svg, {Line} from 'react-native-svg';
import type {ExerciseRecord, LessonExercises, UnitExercises} from '@/api/exercises/records';
import {type Id, listOf} from '@/api/records';
import {ExerciseItem} from '@/components/course/exercises/ExerciseItem';
import {useGradualCount} from '@/components/hooks/useGradualCount';
import {borderBottom, Colors, Typography, theme} from '@/theme';

export type InCourse = {courseId?: Id; courseStatus?: number};

const hasExercises = (owner?: {exercises?: ExerciseRecord[] | null} | null) =>
  listOf(owner?.exercises).length > 0;

export function ExercisesUnit({data, ...course}: InCourse & {data: UnitExercises}) {
  if (![data, ...listOf(data?.lessons)].some(hasExercises)) return null;
  return (
    <View style={styles.unit}>
      <View style={styles.timeline}>
        <View style={styles.dot} />
        <Svg width={2} height="100%" style={styles.dashes}>
          <Line
            x1={1}
            x2={1}
            y2="100%"
            stroke={theme.BACKGROUND_COLOR}
            strokeWidth={2}
            strokeDasharray="5 5"
          />
        </Svg>
      </View>
      <Text role="heading" style={styles.unitName}>
        {data.name}
      </Text>
      <ExercisesLessons {...course} data={data.lessons} unitId={data.id ?? 0} />
      <ExerciseList {...course} title="Bài tập cuối unit" data={data.exercises} />
    </View>
  );
}

type ExercisesLessonsProps = InCourse & {data?: LessonExercises[] | null; unitId?: Id};

export const ExercisesLessons = ({data, ...place}: ExercisesLessonsProps) =>
  listOf(data).map((lesson, index) => (
    <ExercisesLesson key={lesson.id ?? index} {...place} data={lesson} />
  ));

const ExercisesLesson = ({data, ...place}: InCourse & {data: LessonExercises; unitId?: Id}) => (
  <ExerciseList {...place} lessonId={data.id ?? 0} title={data.post?.title} data={data.exercises} />
);

type ExerciseListProps = InCourse & {
  title?: string | null;
  data?: ExerciseRecord[] | null;
  unitId?: Id;
  lessonId?: Id;
};

export function ExerciseList({title, data, ...place}: ExerciseListProps) {
  const rows = listOf(data);
  const count = useGradualCount(rows.length);
  if (rows.length === 0) return null;
  return (
    <View>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {rows.slice(0, count).map((row, index) => (
        <ExerciseItem key={row.id || `row ${index}`} {...place} data={row} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  unit: {paddingLeft: 20},
  timeline: {position: 'absolute', top: 20, bottom: 0, left: 16, width: 8, alignItems: 'center'},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: theme.PRIMARY_COLOR},
  dashes: {position: 'absolute', top: 12},
  unitName: {...Typography['16b'], paddingHorizontal: 16, paddingTop: 12, color: Colors.ink900},
  title: {
    ...Typography['14b'],
    ...borderBottom,
    paddingHorizontal: 16,
    paddingVertical: 12,
    color: theme.SECONDARY_TEXT_COLOR,
  },
});
