import {useCallback, useDeferredValue, useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {OnPracticeSubmit, PracticeDetailRecord} from '@/api/practice/records';
import type {Id} from '@/api/records';
import {useWatchClock} from '@/components/course/useWatched';
import {PracticePostDetailContent} from '@/components/DailyPracticePost/Content/PracticePostDetailContent';
import {courseIdOf} from '@/components/DailyPracticePost/EnrolmentBox';
import {
  hasMedia,
  PracticePostDetailMedia,
} from '@/components/DailyPracticePost/Media/PracticePostDetailMedia';
import {
  PRACTICE_HEADER_HEIGHT,
  PracticePostHeader,
} from '@/components/DailyPracticePost/PracticePostHeader';
import {Afterwards} from '@/components/elements/Afterwards';
import {useAppEvent} from '@/components/hooks/useAppEvent';
import {useHasRested} from '@/components/hooks/useHasRested';
import {Reminder} from '@/components/loyalty/Reminder';
import {useDetailBannerContent} from '@/components/loyalty/useBannerContent';
import type {PracticeVideoHandle} from '@/components/VideoPlayer';
import {
  FULL_PREGNANCY_COURSE_ID,
  INFANCY_COURSE_IDS,
  WEIGHT_LOSS_COURSE_ID,
} from '@/config/constants/courses';
import {EVENT} from '@/config/constants/events';
import {Navigation} from '@/navigation/Navigation';
import {Colors} from '@/theme';
import {filmOf, isEligible} from './completion';
import type {OpenedFrom} from './LectureAdsBanner';
import {PracticeExchange} from './PracticeExchange';
import {useCompletion} from './useCompletion';

type PracticeViewProps = OpenedFrom & {
  componentId: string;
  loaded: PracticeDetailRecord;
  showReviewBox: boolean;
  onSubmitCallback?: OnPracticeSubmit;
};

function titleOf(courseId: number) {
  if (courseId === FULL_PREGNANCY_COURSE_ID) return 'Khoá học thai giáo';
  if (courseId === WEIGHT_LOSS_COURSE_ID) return 'Khoá học giảm cân';
  return INFANCY_COURSE_IDS.includes(courseId) ? 'Khoá học giáo dục sớm' : 'Khoá học';
}

const SLIDING_IN = 250;

const STATUS_BAR = {
  usual: {style: 'dark', backgroundColor: Colors.white500},
  fullscreen: {style: 'light', backgroundColor: Colors.black},
} as const;

export function PracticeView({
  componentId,
  loaded,
  showReviewBox,
  onSubmitCallback,
  ...openedFrom
}: PracticeViewProps) {
  const {top, bottom} = useSafeAreaInsets();
  const [practice, setPractice] = useState(loaded);
  const [isFullscreen, setIsFullscreen] = useState(false);
  const [reminderHeight, setReminderHeight] = useState(0);
  const page = useRef<ScrollView>(null);
  const video = useRef<PracticeVideoHandle>(null);
  const courseId = courseIdOf(practice) ?? 0;
  const bannerContent = useDetailBannerContent(courseId, practice.type);
  const [film] = useState(() => filmOf(loaded));
  const clock = useWatchClock(film);
  const {leave, ...steps} = useCompletion({practice, componentId, video, clock, onSubmitCallback});
  const {log} = steps;
  // What lies below the first screenful is drawn once the screen has slid in.
  const showsAll = useDeferredValue(useHasRested(loaded.id, SLIDING_IN));

  useEffect(() => {
    log('practice_view', {action: 'detail_practice_view'});
  }, [log]);

  // A guest who signs in may own the course. What she is playing goes on.
  useEffect(() => {
    setPractice(old =>
      old.courseStatus === loaded.courseStatus ? old : {...loaded, content: old.content},
    );
  }, [loaded]);
  useAppEvent(EVENT.registerTrialCourseSuccess, (id: Id | null, courseStatus: number) => {
    if (!id || Number(id) === courseId) setPractice({...practice, courseStatus});
  });

  const onLinkPress = useCallback(
    (url: string) => {
      log('practice_engage', {action: 'practice_content_link_click', url});
      return true;
    },
    [log],
  );

  const onPressFullscreen = useCallback(
    (isOn: boolean) => {
      if (isOn) page.current?.scrollTo({y: 0, animated: false});
      Navigation.mergeOptions(componentId, {statusBar: STATUS_BAR[isOn ? 'fullscreen' : 'usual']});
      setIsFullscreen(isOn);
    },
    [componentId],
  );

  const text = <PracticePostDetailContent practice={practice} onLinkPress={onLinkPress} />;
  return (
    <View testID="practice" style={styles.screen}>
      <View style={[styles.header, {paddingTop: top}, isFullscreen && styles.hidden]}>
        <PracticePostHeader
          title={titleOf(courseId)}
          avatar={practice.practicable?.data?.courseBanner}
          description={`${practice.courseCountPractice ?? 0} bài học`}
          courseStatus={practice.courseStatus}
          onPressBack={leave}
          showHeaderShadow
        />
      </View>
      <ScrollView
        ref={page}
        bounces={false}
        scrollEnabled={!isFullscreen}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{
          paddingTop: top + PRACTICE_HEADER_HEIGHT,
          paddingBottom: bottom + 30,
        }}
      >
        <View onLayout={({nativeEvent}) => setReminderHeight(nativeEvent.layout.height)}>
          {isEligible(practice) && <Reminder bannerContent={bannerContent} />}
        </View>
        <PracticePostDetailMedia
          practice={practice}
          refVideoPlayer={video}
          clock={clock}
          componentId={componentId}
          offsetTop={PRACTICE_HEADER_HEIGHT + reminderHeight}
          onPressFullscreen={onPressFullscreen}
        />
        {hasMedia(practice) ? <Afterwards>{text}</Afterwards> : text}
        {showsAll && (
          <PracticeExchange
            {...steps}
            {...openedFrom}
            componentId={componentId}
            practice={practice}
            showReviewBox={showReviewBox}
          />
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    backgroundColor: Colors.white500,
  },
  hidden: {display: 'none'},
});
