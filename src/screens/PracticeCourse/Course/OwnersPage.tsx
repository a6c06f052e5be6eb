import {memo, type Ref, useImperativeHandle} from 'react';
import {StyleSheet, View} from 'react-native';
import type {PostRecord} from '@/api/posts/records';
import type {CoursePracticeDaily, PracticeDay} from '@/api/practice/records';
import {ButtonDailyLesson} from '@/components/course/coursePractice/ButtonDailyLesson';
import {DailyPracticeExpert} from '@/components/course/coursePractice/DailyPracticeExpert';
import {DailyPracticeInfo} from '@/components/course/coursePractice/DailyPracticeInfo';
import {
  DailyPracticeNavigator,
  NAVIGATOR_HEIGHT,
} from '@/components/course/coursePractice/DailyPracticeNavigator';
import {DailyPracticeSocial} from '@/components/course/coursePractice/DailyPracticeSocial';
import {DailyPracticeListing} from '@/components/course/coursePractice/listing/DailyPracticeListing';
import {BottomInset} from '@/components/elements/BottomInset';
import {GradientBand} from './pageParts';
import type {CourseBlocks} from './useCourseSteps';
import {useSections} from './useSections';

export type OwnersPageHandle = {scrollToTop(): void};

type OwnersPageProps = {
  ref?: Ref<OwnersPageHandle>;
  day: CoursePracticeDaily | null;
  blocks: CourseBlocks;
  todayTab?: PracticeDay;
  shownTab?: PracticeDay;
  posts: PostRecord[];
  isCommunityLoading: boolean;
  onRetryCommunity?: () => void;
};

/** What scrolls under the day tabs. It is drawn again when a day has come, not when one is chosen. */
export const OwnersPage = memo(function OwnersPage({
  ref,
  day,
  blocks: {listing, lessons, experts},
  todayTab,
  shownTab,
  posts,
  isCommunityLoading,
  onRetryCommunity,
}: OwnersPageProps) {
  const sections = useSections();
  useImperativeHandle(ref, () => ({scrollToTop: sections.scrollToTop}));

  const navigator = <DailyPracticeNavigator {...sections.navigator} />;
  const above = (
    <View>
      <GradientBand />
      <View onLayout={sections.measure('info')}>
        <DailyPracticeInfo
          title={day?.title}
          description={day?.description}
          content={day?.content}
          photo={day?.photo}
          firstKnowledgePracticeId={day?.firstKnowledgePracticeId}
          courseType={listing.courseType}
        />
      </View>
      <View style={styles.navigator}>{sections.isPinned ? null : navigator}</View>
      <View onLayout={sections.measure('practices')}>
        <DailyPracticeListing
          {...listing}
          currentWeek={shownTab?.queryParam?.week}
          pregDate={todayTab}
          pregDateActive={shownTab}
        />
        <ButtonDailyLesson {...lessons} />
      </View>
      <View onLayout={sections.measure('experts')}>
        <DailyPracticeExpert {...experts} />
      </View>
    </View>
  );

  return (
    <>
      <DailyPracticeSocial
        ref={sections.list}
        above={above}
        posts={posts}
        isLoading={isCommunityLoading}
        onRetry={onRetryCommunity}
        renderFooter={<BottomInset />}
        onScroll={sections.onScroll}
      />
      {sections.isPinned && <View style={styles.pinned}>{navigator}</View>}
    </>
  );
});

const styles = StyleSheet.create({
  navigator: {height: NAVIGATOR_HEIGHT},
  pinned: {position: 'absolute', top: 0, left: 0, right: 0},
});
