// Advertises the user's course to those who haven't bought it.
import {StyleSheet, Text} from 'react-native';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {showWebview} from '@/navigation';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {PUBSUB_TOPIC} from '@/session/bus';
import {Storage} from '@/session/Storage';
import {Colors, Typography} from '@/theme';
import {getUserBabyInfoByDays, getUserPregnantInfoByDays} from '@/utils/helpers/display';
import {CourseHeader} from '../FeedCourse/CourseHeader';
import {familyFlags, reportRegistration} from '../FeedCourse/reports';
import {useCardReports} from '../FeedCourse/useCardReports';
import {AdLine} from '../FeedCourseCard/AdLine';
import {CourseStatistic} from '../FeedCourseCard/CourseStatistic';
import {LectureFrame} from '../FeedCourseCard/LectureFrame';
import {LecturePicture} from '../FeedCourseCard/LecturePicture';
import {StudentCount} from '../FeedCourseCard/StudentCount';
import {useAdvertisedCourse} from './useAdvertisedCourse';

/**
 * Kept outside the component so that the object is the same on each render; the hook has it among
 * the dependencies of an effect.
 */
const TOPICS = {
  impression: PUBSUB_TOPIC.FEED_COURSE_ADS_IMPRESSION,
  view: PUBSUB_TOPIC.FEED_COURSE_ADS_VIEW_INSTANT,
};

export function FeedCourseAds() {
  const {data, watching, button, isLoading} = useAdvertisedCourse();
  const {course, post} = data ?? {};
  // Both ids are undefined until the data has arrived. The sightings, the press and the
  // registration share them.
  const ids = {courseId: course?.id, postId: post?.id};

  // Sends just the event with the trial suffix, unlike the report of the other course card, which
  // follows it with the plain event.
  const report = (
    event: 'feed_practice_impression' | 'feed_practice_view' | 'feed_practice_click',
  ) => {
    // Read from the session at the time of the event, so a family that changed after rendering is
    // reported as it is now.
    const {id, babies, userPregnancy} = Storage.user ?? {};
    // String writes a missing id as "undefined" rather than as an empty text.
    logEvent(`${event}_trial_user`, {
      User_ID: String(id),
      Course_id: String(ids.courseId),
      post_id: String(ids.postId),
      Course_status: 'trial',
      ...familyFlags(),
      pregnant_info: String(getUserPregnantInfoByDays(userPregnancy)),
      baby_info: String(getUserBabyInfoByDays(babies?.[0]?.info)),
    });
  };
  // A card without data has no ids to report, so listening begins with the first answer. Sightings
  // published before that are not made up for later.
  useCardReports({isReady: Boolean(data), report, topics: TOPICS});

  // The frame, the picture and the ad line share this one debounced handler, so taps on different
  // parts of the card count against the same window. Before the data is there, a press neither
  // reports nor opens anything.
  const open = usePressDebounce(() => {
    if (!data) return;
    report('feed_practice_click');
    openBare(Screens.FeedCourseDetail, {data});
  });
  const register = () => {
    // Passing String keeps the form of missing ids equal to that in the card's other events.
    reportRegistration(ids, String);
    showWebview(course?.feed_button_url ?? '', button?.cta, Screens.WebViewRegisterTrialCourse, {
      courseId: course?.id,
    });
  };

  // Stands after the hooks, as React requires. While the course is unknown, userBought is
  // undefined and the frame is rendered with its loading state.
  if (course?.userBought) return null;
  return (
    <LectureFrame isLoading={isLoading} onPress={open}>
      <CourseHeader
        avatar={course?.banner}
        avatarSize={38}
        title={course?.name}
        hasTick
        invitation={button?.enable ? button.cta : undefined}
        onPressRegister={register}
      >
        <StudentCount count={course?.totalStudent} isLimited />
      </CourseHeader>
      <Text style={styles.title}>{post?.title}</Text>
      <LecturePicture
        source={post?.images?.[0]?.url || course?.banner}
        name={post?.title}
        watching={watching}
        isVideo
        onPress={open}
      />
      <AdLine title={course?.feedAdTitle} action={course?.feedAdCta} onPress={open} />
      <CourseStatistic numberLike={post?.numberLike} numberComment={post?.numberComment} />
    </LectureFrame>
  );
}

const styles = StyleSheet.create({
  title: {...Typography['16r'], color: Colors.ink900, paddingHorizontal: 16, marginVertical: 8},
});
