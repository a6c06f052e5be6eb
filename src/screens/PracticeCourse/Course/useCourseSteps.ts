// What the controls of a course's page do. Owners and others have the same ones.
import {useMemo, useRef} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {FeedCourseData} from '@/api/feed/records';
import type {Id} from '@/api/records';
import type {DailyPracticeTabHandle} from '@/components/course/coursePractice/listing/DailyPracticeTab';
import {feedCourseKeys} from '@/components/feed/FeedCourse/useFeedCourse';
import {useAppEvent} from '@/components/hooks/useAppEvent';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {COURSE_TYPE} from '@/config/constants/courses';
import {EVENT} from '@/config/constants/events';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';
import {logEvent} from '@/platform/analytics';
import {queryClient} from '@/session/queryCache';
import type {RootState} from '@/store';
import {firstOnPressButtonLesson} from '@/store/english/actions';
import {type CourseDays, courseTraits} from './useCourseDays';

/** The card above the feed shows the session that was today until now. */
export function refreshFeedCard(courseId: Id) {
  const queryKey = feedCourseKeys.today;
  if (queryClient.getQueryData<FeedCourseData>(queryKey)?.course?.id === Number(courseId)) {
    queryClient.invalidateQueries({queryKey, exact: true});
  }
}

/** Gives the props of the page's blocks, with handlers that keep their identity. */
export function useCourseSteps(
  componentId: string,
  courseId: Id,
  days: CourseDays,
  scrollToTop: () => void,
) {
  const dispatch = useDispatch();
  const pointHighlight = useSelector((state: RootState) => state.toolTip.pointHighlight);
  const strip = useRef<DailyPracticeTabHandle>(null);
  const {courseType, tabs, today, selected, shown, day} = days;
  const courseStatus = day?.course?.status ?? 0;
  const isEnglish = courseType === COURSE_TYPE.englishPractice;

  /** Enough practices open the next session, whatever their marks and whatever she presses then. */
  const followToday = useLatestCallback(async () => {
    if (isEnglish && (await days.readToday())) refreshFeedCard(courseId);
  });
  useAppEvent(EVENT.completeDailyPractice, followToday);

  const onChangeTab = useLatestCallback((index: number) => {
    days.select(index);
    if (index > today) followToday();
    scrollToTop();
  });

  const goToNextDay = useLatestCallback(() => {
    const next = selected + 1;
    if (next >= tabs.length) return;
    if (today < next) refreshFeedCard(courseId);
    days.select(next, {isToday: true});
    scrollToTop();
  });

  const onCompletePractice = useLatestCallback((done: number, total: number, passed: boolean) => {
    if (passed && isEnglish && done * 100 >= (day?.threshold ?? 0) * total) {
      showWhenFree(componentId, Screens.ModalEnglishCompleted, {
        mark: 100,
        title: 'Chúc mừng bạn\nđã hoàn thành bài này!',
        desc: 'HỌC BUỔI MỚI',
        closeBtnText: 'TIẾP TỤC BUỔI NÀY',
        onComplete: goToNextDay,
      });
    } else if (tabs[shown]?.warn) {
      showWhenFree(componentId, Screens.ModalWarningPregnancyPractice, {
        type: 2,
        warning: tabs[shown].warnText ?? '',
        onConfirm: () => strip.current?.onPressToday(),
      });
    }
  });

  const onPressStatistic = useLatestCallback(() => {
    logEvent(FIREBASE_LOG_EVENT.practiceStatsButtonClick, courseTraits(courseId, courseStatus));
    if (isEnglish) openTitled(Screens.EnglishPracticeStatistic, 'Tiến độ', {courseId});
    if (courseType === COURSE_TYPE.pregnancyPractice) {
      const week = tabs[selected]?.queryParam?.week ?? 0;
      openTitled(Screens.PregnancyPracticeStatistic, 'Thống kê', {week});
    }
  });

  const openLessons = useLatestCallback(() => {
    openTitled(Screens.CourseFolders, 'Danh sách bài giảng', {courseId, courseStatus, courseType});
    if (!pointHighlight) dispatch(firstOnPressButtonLesson());
  });

  const {practices, numberOfDayLeft} = days;
  const shownTab = tabs[shown];
  const isQualified = shown <= today;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the handlers never change
  const blocks = useMemo(() => {
    const course = {courseId, courseType, courseStatus: day?.course?.status ?? 0};
    return {
      listing: {
        ...course,
        practices,
        isQualified,
        suitableExercise: !shownTab?.warn,
        onCompletePractice,
        onPressStatistic,
      },
      lessons: {courseType, onPress: openLessons},
      experts: {
        ...course,
        productId: day?.course?.productId ?? 0,
        infoExperts: day?.experts,
        currentDateInfo: shownTab,
        numberOfDayLeft,
      },
    };
  }, [courseId, courseType, day, practices, isQualified, shownTab, numberOfDayLeft]);

  return {
    strip: {ref: strip, tabs, index: selected, currentActiveDateIndex: today, onChangeTab},
    blocks,
  };
}

export type CourseBlocks = ReturnType<typeof useCourseSteps>['blocks'];
