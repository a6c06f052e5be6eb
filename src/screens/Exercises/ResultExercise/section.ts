// What the sections of a result have in common.
import {StyleSheet} from 'react-native';
import type {ExerciseContainerInfo, ExerciseLogRecord} from '@/api/exercises/records';
import type {Id} from '@/api/records';
import {Colors, Typography} from '@/theme';

/**
 * Only data differs between sections. shareTraits takes the props with unknown data because it
 * reads just the ids and the type.
 */
export type SectionProps<Data> = {
  data: Data;
  exerciseId: Id;
  exerciseType: number;
  exerciseContainerInfo: ExerciseContainerInfo;
};

/**
 * The exercise's own id goes to the level its type names, and the levels below get 0: a unit with
 * id 5 in course 12 gives lesson "0", unit "5", course "12".
 */
export function containerInfoOf(log?: ExerciseLogRecord): ExerciseContainerInfo {
  const {type, id, unitId, courseId} = log?.exercise?.exercisable ?? {};
  const places = {
    course: [0, 0, courseId],
    unit: [0, id, courseId],
    lesson: [id, unitId, courseId],
  };
  // A missing type is treated as a course, while an unknown one finds no row and ends as three
  // times "0".
  const [lesson, unit, course] = places[type ?? 'course'] ?? [];
  return {lessonId: String(lesson ?? 0), unitId: String(unit ?? 0), courseId: String(course ?? 0)};
}

export const shareTraits = (props: SectionProps<unknown>) => ({
  test_id: String(props.exerciseId),
  test_type: String(props.exerciseType),
  ...props.exerciseContainerInfo,
});

export const section = StyleSheet.create({
  frame: {gap: 16, marginBottom: 8, padding: 16, backgroundColor: Colors.white500},
  title: {...Typography['16b'], color: Colors.ink900},
  row: {flexDirection: 'row', justifyContent: 'space-evenly'},
  button: {width: 120, height: 40, marginTop: 0, paddingHorizontal: 8},
  buttonText: Typography['14b'],
});
