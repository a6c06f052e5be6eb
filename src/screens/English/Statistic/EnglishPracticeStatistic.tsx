// How far the learner has come in an English course: in all, by skill and by unit.
import {Image} from 'expo-image';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import type {EnglishPracticeProgress} from '@/api/english/records';
import {type Id, listOf} from '@/api/records';
import {ProgressPracticeStatistic} from '@/components/course/coursePractice/ProgressPracticeStatistic';
import {BenefitsChart} from '@/components/course/statistic/radar/BenefitsChart';
import {BottomInset} from '@/components/elements/BottomInset';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useLoaded} from '@/components/hooks/useLoaded';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {useSignIns} from '@/session/endedSignIn';
import {askWorker} from '@/store/askWorker';
import {getEnglishPracticeStatistic} from '@/store/english/actions';
import {Colors, theme} from '@/theme';
import {EnglishStatisticAccordion} from './EnglishStatisticAccordion';
import {totalProgressOf} from './shares';

function useStatistic(courseId?: Id) {
  const dispatch = useDispatch();
  const load = useLoaded(
    () =>
      askWorker<EnglishPracticeProgress>(({callbackSuccess, callbackError}) =>
        dispatch(getEnglishPracticeStatistic(courseId, callbackSuccess, callbackError)),
      ),
    `${courseId} ${useSignIns()}`,
  );
  const {data} = load;
  useEffect(() => {
    if (!data) return;
    logUserInfo(FIREBASE_LOG_EVENT.practiceStatsView, {
      course_id: String(courseId),
      status: data.status ?? 1,
    });
  }, [courseId, data]);
  return load;
}

export function EnglishPracticeStatistic({
  courseId,
}: ScreenProps<typeof Screens.EnglishPracticeStatistic>) {
  const {data: statistic, hasFailed, retry} = useStatistic(courseId);
  const benefits = listOf(statistic?.progress?.benefits);
  const units = listOf(statistic?.progress?.units);
  const currentUnitId = statistic?.progress?.current?.unitId ?? 0;

  if (hasFailed) return <LoadFailed onRetry={retry} />;
  return (
    <View style={styles.page}>
      <Image
        source={require('@assets/imgs/lessonEnglish/img_course_statistic_header.webp')}
        style={styles.background}
      />
      {statistic ? (
        <View style={styles.cards}>
          <ProgressPracticeStatistic
            ratioTotal={totalProgressOf(benefits)}
            courseInfo={statistic.course}
          />
          <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.list}>
            <BenefitsChart benefits={benefits} />
            {units.map(unit => (
              <EnglishStatisticAccordion
                key={unit.id ?? unit.name}
                data={unit}
                selected={(unit.id ?? 0) === currentUnitId}
              />
            ))}
            <BottomInset />
          </ScrollView>
        </View>
      ) : (
        <ProgressBar />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: theme.BORDER_COLOR},
  background: {position: 'absolute', width: '100%', aspectRatio: 1 / 0.62},
  cards: {flex: 1, paddingTop: 16},
  list: {flex: 1, marginHorizontal: 16, backgroundColor: Colors.white500},
});
