import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {ExerciseRecord} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {ExerciseItem} from '@/components/course/exercises/ExerciseItem';
import {StatisticPage} from '@/components/course/statistic/StatisticPage';
import {useDidMountEffect} from '@/components/hooks/useDidMountEffect';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {EXERCISE_TYPE} from '@/config/constants/practices';
import {goBack} from '@/navigation/goBack';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {useSignIns} from '@/session/endedSignIn';
import {
  getCourseExercises,
  getDataLessonExercises,
  getDataUnitExercises,
} from '@/store/courses/actions';
import {borderTop, Colors, Typography, theme} from '@/theme';
import {useLazyLoad} from '../useLazyLoad';
import {ExercisesCourse} from './ExercisesCourse';

const LEVELS = {
  course: {read: getCourseExercises, idName: 'courseId'},
  unit: {read: getDataUnitExercises, idName: 'unitId'},
  lesson: {read: getDataLessonExercises, idName: 'lessonId'},
} as const;

/** The exercises, or the tests, of one course, unit or lesson. */
export function Exercises(props: ScreenProps<typeof Screens.Exercises>) {
  const {componentId, level, levelName, exerciseType, courseId, courseStatus = 0} = props;
  const dispatch = useDispatch();
  const {isLoading, data, hasFailed, retry} = useLazyLoad<ExerciseRecord[]>(settle => {
    if (!LEVELS[level]) return settle({});
    const {read, idName} = LEVELS[level];
    const onSuccess = (rows: unknown) => settle({data: rows as ExerciseRecord[]});
    dispatch(read(props[idName], exerciseType, onSuccess, () => settle({hasFailed: true})));
  });
  useDidMountEffect(retry, [useSignIns()]);
  const rows = listOf(data);

  return (
    <StatisticPage
      textTitle={exerciseType === EXERCISE_TYPE.test ? 'Bài tập kiểm tra' : 'Bài tập thực hành'}
      textDescription={levelName ?? ''}
      onPressBack={() => goBack(componentId)}
      margin={16}
      isLoading={isLoading}
    >
      <View style={styles.card}>
        <View style={styles.heading}>
          <View style={styles.accent} />
          <Text role="heading" style={styles.title}>
            {exerciseType === EXERCISE_TYPE.exercise ? 'Bài tập' : 'Bài kiểm tra'}
          </Text>
        </View>
        {hasFailed && <LoadFailedRow onRetry={retry} />}
        {rows.map((row, index) => (
          <View key={row.id || `row ${index}`} style={borderTop}>
            <ExerciseItem
              data={row}
              courseId={courseId}
              courseStatus={courseStatus}
              haveBorderBottom={false}
            />
          </View>
        ))}
      </View>
      <View style={styles.card}>
        <ExercisesCourse courseId={courseId} courseStatus={courseStatus} />
      </View>
    </StatisticPage>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginBottom: 16,
    borderRadius: 12,
    backgroundColor: Colors.white500,
  },
  heading: {height: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16},
  accent: {width: 3, height: 16, borderRadius: 2, backgroundColor: theme.PRIMARY_COLOR},
  title: {...Typography['16b'], color: Colors.ink900},
});
