/*
 * Loads the result of one attempt and lays out its sections. useLazyLoad hands a settle function
 * to the loader, which dispatches the request with one callback for success and one for failure;
 * what they settle decides whether the sections or the retry notice appear. The sections share one
 * set of ids and each takes its own part of the result.
 */
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {StatisticPage} from '@/components/course/statistic/StatisticPage';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {EXERCISE_TYPE} from '@/config/constants/practices';
import {goBack} from '@/navigation/goBack';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {type ExerciseResult, getCourseExerciseResult} from '@/store/courses/actions';
import {Colors, Typography, theme} from '@/theme';
import {useLazyLoad} from '../useLazyLoad';
import {PointAndAnswer} from './PointAndAnswer';
import {ResultAnalysis} from './ResultAnalysis';
import {ResultRanking} from './ResultRanking';
import {containerInfoOf} from './section';

/** How one attempt went: the ranking of a test, the score, and its analysis. */
export function ResultExercise(props: ScreenProps<typeof Screens.ResultTest>) {
  const {componentId, exerciseLogId, exerciseId, exerciseType, resultName} = props;
  const dispatch = useDispatch();
  // Both callbacks go through settle, the only way in which the outcome reaches this page, so a
  // new ending of the request has to call it too.
  const {isLoading, data, hasFailed, retry} = useLazyLoad<ExerciseResult>(settle =>
    dispatch(
      getCourseExerciseResult(
        exerciseId,
        exerciseLogId,
        exerciseType,
        result => settle({data: result}),
        () => settle({hasFailed: true}),
      ),
    ),
  );
  // Decides three things at once: the page title, whether there is a ranking, and whether the
  // analysis has a ring for the time.
  const isTest = exerciseType === EXERCISE_TYPE.test;
  // Also runs before the data is there; containerInfoOf then returns "0" for all three ids, so no
  // guard is needed.
  const exerciseContainerInfo = containerInfoOf(data?.exerciseLogData);
  const about = {exerciseId, exerciseType, exerciseContainerInfo};

  return (
    <StatisticPage
      textTitle={isTest ? 'Kết quả kiểm tra' : 'Kết quả bài tập'}
      textDescription={resultName}
      onPressBack={() => goBack(componentId)}
      margin={8}
      isLoading={isLoading}
    >
      <ResultDescription />
      {hasFailed && <LoadFailed onRetry={retry} style={styles.failed} />}
      {data && (
        <>
          {isTest && <ResultRanking {...about} data={data.leaderBoardData} />}
          <PointAndAnswer {...about} data={data.exerciseLogData} />
          <ResultAnalysis data={data.exerciseLogData} isTimed={isTest} />
        </>
      )}
    </StatisticPage>
  );
}

/**
 * Stands outside the conditions on data and failure, so it is part of the page in either case.
 */
const ResultDescription = () => (
  <View style={styles.advice}>
    <Text style={styles.heading}>Theo dõi tiến độ học tập của bạn mỗi ngày</Text>
    <Text style={styles.text}>
      Học và đọc kỹ bài trước khi kiểm tra để cải thiện điểm số của mình tốt hơn nhé!
    </Text>
  </View>
);

/**
 * Without growth the failure notice takes only the height it needs below the advice.
 */
const styles = StyleSheet.create({
  failed: {flexGrow: 0},
  advice: {gap: 4, marginBottom: 8, padding: 16, backgroundColor: Colors.white500},
  heading: {...Typography['16b'], color: Colors.ink900},
  text: {...Typography['14r'], color: theme.SECONDARY_TEXT_COLOR},
});
