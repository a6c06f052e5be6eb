/*
 * Shows the progress in the pregnancy course for one week at a time, under a strip for choosing
 * the week. It works in two stages: the outer component settles which course is meant, from its
 * opener or from the service, and mounts the inner one only when it has it. The inner one keeps
 * the chosen week in state and reads that week's progress whenever the choice changes. Each stage
 * shows a progress bar while it waits and offers a retry after a failure.
 */
import {Image} from 'expo-image';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import type {AssistantCourse, PregnancyPracticeProgress} from '@/api/practice/records';
import {PAGE_COLOR} from '@/components/course/coursePractice/look';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useLoaded} from '@/components/hooks/useLoaded';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {ScreenProps} from '@/navigation';
import {showToast} from '@/navigation/modals';
import type {Screens} from '@/navigation/Screens';
import {askWorker} from '@/store/askWorker';
import {selectPregnancyWeek} from '@/store/family/slices';
import {getAssistantCommunity, getPregnancyPracticeStatistic} from '@/store/practice/actions';
import {Dimens} from '@/utils/scaling';
import {courseTraits} from '../Course/useCourseDays';
import {GroupList} from './GroupList';
import {ListHeaderPracticeStatistic} from './ListHeaderPracticeStatistic';

/**
 * Runs from 0 to 39, so a cell's index equals its week number. The screen relies on this when it
 * sends activeTabIndex to the service as the week.
 */
const WEEKS = Array.from({length: 40}, (_, week) => week);

/** How far a mother has come in the pregnancy course, week by week. */
export function DailyPracticeStatistic({
  week,
  course: given,
}: ScreenProps<typeof Screens.PregnancyPracticeStatistic>) {
  const dispatch = useDispatch();
  const ownWeek = useSelector(selectPregnancyWeek) ?? 0;
  const found = useLoaded(async () => {
    // A course from the opener settles the matter without a request.
    if (given) return given;
    return askWorker<AssistantCourse>(({callbackSuccess, callbackError}) =>
      dispatch(getAssistantCommunity(callbackSuccess, callbackError)),
    ).catch(reason => {
      // The error is thrown on after the toast. If it were swallowed, the promise would end well
      // with no course, and the retry would not appear.
      showToast({message: 'Lấy thông tin khóa học thất bại!!!'});
      throw reason;
    });
  });

  // The opener's week holds only together with the opener's course. A course with week 12 opens at
  // 12, but week 12 without a course opens at the user's own week, or at 0 when the store has
  // none.
  if (found.data) return <Weeks course={found.data} first={given ? (week ?? ownWeek) : ownWeek} />;
  return found.hasFailed ? <LoadFailed onRetry={found.retry} /> : <ProgressBar />;
}

function Weeks({course, first}: {course: AssistantCourse; first: number}) {
  const dispatch = useDispatch();
  // The prop gives just the starting week. Later changes come from the strip, and a new value of
  // first would not move the choice.
  const [activeTabIndex, setActiveTabIndex] = useState(first);
  const {data, isLoading, hasFailed, retry} = useLoaded(async () => {
    const {id, status} = course;
    // A course without an id has no statistic to ask for. The data is then undefined, which
    // GroupList accepts as its week.
    if (!id) return undefined;
    const week = await askWorker<PregnancyPracticeProgress>(({callbackSuccess, callbackError}) =>
      dispatch(getPregnancyPracticeStatistic(id, activeTabIndex, callbackSuccess, callbackError)),
    );
    // Stands after the await, so a week that fails to load is not logged as viewed.
    logUserInfo(FIREBASE_LOG_EVENT.practiceStatsView, courseTraits(id, status));
    return week;
  }, activeTabIndex);

  return (
    <View style={styles.screen}>
      <Image
        source={require('@assets/imgs/lessonEnglish/img_course_statistic_header.webp')}
        style={styles.picture}
      />
      <View style={styles.weeks}>
        <ListHeaderPracticeStatistic
          data={WEEKS}
          activeTabIndex={activeTabIndex}
          onChangeTab={setActiveTabIndex}
        />
      </View>
      {isLoading ? (
        <View style={styles.loading}>
          <ProgressBar />
        </View>
      ) : hasFailed ? (
        <LoadFailed onRetry={retry} style={styles.failed} />
      ) : (
        <GroupList course={course} week={data} />
      )}
    </View>
  );
}

/**
 * The picture lies behind the content and takes no room. The strip above the bar and the failure
 * notice is 56 high, so a margin of the picture's height less 56 starts them at its lower edge: on
 * a width of 400 the picture is 248 high and the margin 192.
 */
const PICTURE_HEIGHT = 0.62 * Dimens.width;

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: PAGE_COLOR},
  picture: {position: 'absolute', top: 0, width: '100%', height: PICTURE_HEIGHT},
  weeks: {height: 56, paddingTop: 4},
  failed: {marginTop: PICTURE_HEIGHT - 56},
  loading: {height: 150, marginTop: PICTURE_HEIGHT - 56},
});
