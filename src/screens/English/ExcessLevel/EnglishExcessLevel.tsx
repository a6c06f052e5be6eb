// The tests of a unit. A learner who passes one is moved up to that unit by the service.
import {useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {ExerciseRecord} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {ExerciseItem} from '@/components/course/exercises/ExerciseItem';
import {StatisticPage} from '@/components/course/statistic/StatisticPage';
import {useLoaded} from '@/components/hooks/useLoaded';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {EXERCISE_TYPE} from '@/config/constants/practices';
import {goBack} from '@/navigation/goBack';
import type {ScreenProps} from '@/navigation/params';
import {popScreen} from '@/navigation/popScreen';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';
import {askWorker} from '@/store/askWorker';
import {getDataUnitExercises} from '@/store/courses/actions';
import {Colors, Typography, theme} from '@/theme';

const TITLE = 'Bài kiểm tra';
/** Milliseconds in which the course beneath loads its new level. */
const BEFORE_CLOSING = 1000;

export function EnglishExcessLevel({
  componentId,
  unitId,
  courseId,
  courseStatus,
  onLevelUp,
}: ScreenProps<typeof Screens.EnglishExcessLevel>) {
  const dispatch = useDispatch();
  const tests = useLoaded(
    () =>
      askWorker<unknown>(({callbackSuccess, callbackError}) =>
        dispatch(getDataUnitExercises(unitId, EXERCISE_TYPE.test, callbackSuccess, callbackError)),
      ),
    unitId,
  );
  const [hasLevelledUp, setHasLevelledUp] = useState(false);

  useEffect(() => {
    if (!hasLevelledUp) return;
    const timer = setTimeout(() => popScreen(componentId), BEFORE_CLOSING);
    return () => clearTimeout(timer);
  }, [hasLevelledUp, componentId]);

  function levelUp() {
    onLevelUp?.();
    setHasLevelledUp(true);
  }

  async function showResult(passed?: boolean) {
    const isShown = await showWhenFree(
      componentId,
      Screens.ModalEnglishCompleted,
      passed
        ? {
            mark: 100,
            title: 'Chúc mừng bạn\nđã vượt cấp thành công',
            desc: 'HỌC NGAY',
            onComplete: levelUp,
            onPressClose: levelUp,
            onBack: levelUp,
          }
        : {
            title: 'Tiếc quá!\nBạn chưa thể vượt cấp được!',
            desc: 'HỌC TIẾP',
            imgSource: require('@assets/imgs/practice/img_level_up_fail.webp'),
          },
    );
    // She is elsewhere, and on her new level all the same.
    if (passed && !isShown) onLevelUp?.();
  }

  return (
    <StatisticPage
      textTitle={TITLE}
      textDescription="Vượt cấp"
      margin={12}
      isLoading={tests.isLoading}
      onPressBack={() => goBack(componentId)}
    >
      <Text style={styles.note}>
        Kiểm tra đạt 70% câu đúng trở lên sẽ được vượt cấp. Học viên vượt cấp sẽ được thăng lên cấp
        đó để luyện tập.
      </Text>
      <View style={styles.card}>
        <View style={styles.heading}>
          <View style={styles.marker} />
          <Text style={styles.title}>{TITLE}</Text>
        </View>
        {tests.hasFailed && <LoadFailedRow onRetry={tests.retry} />}
        {listOf(tests.data as ExerciseRecord[]).map(test => (
          <View key={test.id} style={styles.row}>
            <ExerciseItem
              data={test}
              unitId={unitId}
              courseId={courseId}
              courseStatus={courseStatus}
              haveBorderBottom={false}
              isAllowToRedo={false}
              onChangeLogId={showResult}
            />
          </View>
        ))}
      </View>
    </StatisticPage>
  );
}

const styles = StyleSheet.create({
  note: {
    ...Typography['14r'],
    marginHorizontal: 16,
    fontStyle: 'italic',
    color: theme.SECONDARY_TEXT_COLOR,
  },
  card: {
    margin: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.BACKGROUND_COLOR,
    backgroundColor: Colors.white500,
  },
  heading: {flexDirection: 'row', alignItems: 'center', gap: 13, height: 48},
  marker: {width: 3, height: 18, backgroundColor: Colors.ink900},
  title: {...Typography['16b'], color: Colors.ink900},
  row: {borderTopWidth: 1, borderTopColor: theme.BACKGROUND_COLOR},
});
