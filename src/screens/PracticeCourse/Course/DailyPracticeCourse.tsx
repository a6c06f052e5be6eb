/*
 * Joins the parts of the owner's page. useCourseDays holds the days and which of them is shown,
 * useCourseSteps turns them into props for the day strip and the blocks, and useCommunityPosts
 * loads the posts of the day's topic. A gate comes before all else, then the way out for courses
 * made of lessons, and only then the page itself. Header and strip stay in place while the body
 * below them changes between progress, failure and content.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {CourseGate} from '@/components/course/CourseGate';
import {DailyPracticeTab} from '@/components/course/coursePractice/listing/DailyPracticeTab';
import {PAGE_COLOR} from '@/components/course/coursePractice/look';
import {HeaderDailyPractice} from '@/components/course/HeaderDailyPractice';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {Reminder} from '@/components/loyalty/Reminder';
import {useCourseBannerContent} from '@/components/loyalty/useBannerContent';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {COURSE_TYPE, PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import {directToCourseListing} from '@/navigation/routing/courses';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {Instead} from '../Instead';
import {OwnersPage, type OwnersPageHandle} from './OwnersPage';
import {BusyCover} from './pageParts';
import {useCommunityPosts} from './useCommunityPosts';
import {useCourseDays} from './useCourseDays';
import {refreshFeedCard, useCourseSteps} from './useCourseSteps';

const TITLE = 'Thực hành mỗi ngày';
const POSTS = 30;
const LESSON_COURSES: readonly number[] = [COURSE_TYPE.normal, COURSE_TYPE.k12];

/** The page of a practice course for its owner: the days, their practices, experts and community. */
export function DailyPracticeCourse({
  componentId,
  courseId,
  courseType,
}: ScreenProps<typeof Screens.DailyPracticeCourse>) {
  const {top} = useSafeAreaInsets();
  const course = {courseId, courseType};
  const bannerContent = useCourseBannerContent(courseId);
  const community = useCommunityPosts(courseId, POSTS);
  // The posts wait for the days, since only a loaded day names the topic that they belong to.
  const days = useCourseDays(course, {onLoaded: day => community.load(day?.qaTopic?.id)});
  // Empty while progress or failure stands in place of OwnersPage; scrolling to the top then does
  // nothing.
  const page = useRef<OwnersPageHandle>(null);
  const {strip, blocks} = useCourseSteps(componentId, courseId, days, () =>
    page.current?.scrollToTop(),
  );
  // today, selected and shown are separate indexes into tabs. The level tests take their unit from
  // selected, while OwnersPage gets the tabs at today and at shown.
  const {tabs, today, selected, shown, day} = days;
  const close = useLatestCallback(() => goBack(componentId));
  const openLevelTests = useLatestCallback(() =>
    openBare(Screens.EnglishExcessLevel, {
      unitId: tabs[selected]?.queryParam?.unitId ?? 0,
      courseId,
      courseStatus: blocks.listing.courseStatus,
      // Reported by the level tests. The days here start over and the course's card in the feed is
      // refreshed, so that neither stays at the old level.
      onLevelUp() {
        days.restart();
        refreshFeedCard(courseId);
      },
    }),
  );

  // The early returns stand below all the hooks, which must run in the same order on every render.
  // Once the gate has saved its answer, the days are loaded again.
  if (days.gate) {
    return <CourseGate gate={days.gate} title={TITLE} onBack={close} onSaved={days.load} />;
  }

  // A link doesn't know that the course has lessons in place of days.
  if (days.courseType && LESSON_COURSES.includes(days.courseType)) {
    // The check above already found a type; the ?? 0 is there because TypeScript forgets that
    // check inside the closure.
    const open = () => directToCourseListing(courseId, days.courseType ?? 0);
    return <Instead componentId={componentId} open={open} onBack={close} />;
  }

  // The strip's key is today, so a change of that index builds the strip anew and drops its inner
  // state. Progress is asked for before failure and wins if both hold. BusyCover comes last, so
  // that it is drawn over the rest.
  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <HeaderDailyPractice
        title={TITLE}
        courseType={days.courseType}
        onPressBack={close}
        onPressLevelUp={openLevelTests}
        hasSupport
      />
      {blocks.listing.courseStatus !== PRACTICE_COURSE_STATUS.none && (
        <Reminder bannerContent={bannerContent} />
      )}
      <DailyPracticeTab key={today} {...strip} />
      <View style={styles.page}>
        {days.isLoading ? (
          <ProgressBar />
        ) : days.hasFailed ? (
          <LoadFailed onRetry={days.retry} />
        ) : (
          <OwnersPage
            ref={page}
            day={day}
            blocks={blocks}
            todayTab={tabs[today]}
            shownTab={tabs[shown]}
            posts={community.posts}
            isCommunityLoading={community.isLoading}
            onRetryCommunity={community.retry}
          />
        )}
      </View>
      {days.isBusy && <BusyCover />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  page: {flex: 1, backgroundColor: PAGE_COLOR},
});
