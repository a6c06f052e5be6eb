// A lesson that is read. After half a minute it is completed, and leaving it then earns its points.
import {useEffect, useRef} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {listOf} from '@/api/records';
import {HeaderDailyPractice} from '@/components/course/HeaderDailyPractice';
import {useEnrolment} from '@/components/course/useEnrolment';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {SafeAreaView} from '@/components/elements/SafeAreaView';
import {TextMarkDown} from '@/components/elements/TextMarkDown';
import {articleStyles} from '@/components/elements/TextMarkDown/articleStyles';
import {Reminder} from '@/components/loyalty/Reminder';
import {useDetailBannerContent} from '@/components/loyalty/useBannerContent';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {POST_TYPE} from '@/config/constants/content';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {host} from '@/platform/navigation';
import {Colors} from '@/theme';
import {LessonBoxes} from './LessonBoxes';
import {LessonMissing} from './LessonMissing';
import {LessonPictures} from './LessonPictures';
import {remindToFinish} from './leaving';
import {lessonOf, useLesson} from './useLesson';
import {useReadingTime} from './useReadingTime';

/**
 * Ties the reading time to the way out: both the header and the missing-lesson view go back
 * through leave, which decides between reminding the user and closing the screen.
 */
export function CourseLessonPost(opened: ScreenProps<typeof Screens.CourseLessonPost>) {
  // The enrolment hook's result is used from here on instead of the raw parameters, and it is also
  // what the boxes below receive.
  const props = useEnrolment(opened);
  const {componentId, lessonId, courseId, unitId, courseStatus} = props;
  const load = useLesson(lessonId);
  const lesson = lessonOf(load);
  // Three answers from one timer: whether points are at stake, whether the reading is over, and
  // what to run on the way out. It is called before the lesson has loaded, so it has to accept a
  // missing one.
  const {earnsPoints, isOver, collect} = useReadingTime(lessonId, courseStatus, lesson);
  const bannerContent = useDetailBannerContent(courseId, POST_TYPE.lessonPost);

  // Logged again only if one of the ids changes, not on each render. The ids go out as strings, a
  // missing unit as an empty one.
  useEffect(() => {
    logEvent(FIREBASE_LOG_EVENT.lessonContentView, {
      course_id: String(courseId),
      unit_id: String(unitId ?? ''),
      lesson_id: String(lessonId),
    });
  }, [courseId, unitId, lessonId]);

  const post = lesson?.post;
  // A ref, because it has to change at once: a second press can come before any new render, and
  // state would still read false then.
  const hasLeft = useRef(false);
  function leave() {
    if (hasLeft.current) return;
    // Only a loaded lesson with points still to earn is held back; without a post the user can
    // leave freely. hasLeft isn't set yet, so after choosing to stay she can press back again.
    if (earnsPoints && post && !isOver) return remindToFinish(componentId);
    hasLeft.current = true;
    // The order matters. The opener is looked up while this screen is still on the stack, then the
    // screen closes, and only then are the points collected, on behalf of the screen that is now
    // in view.
    const opener = host.openerOf(componentId);
    goBack(componentId);
    collect(opener);
  }

  // Covers a failed load as well as a lesson that loaded without a post. While loading, the code
  // goes on to the header with its general title and the progress bar.
  if (load.state !== 'loading' && !post) return <LessonMissing load={load} onBack={leave} />;
  return (
    <SafeAreaView style={styles.screen}>
      <HeaderDailyPractice
        title={post?.title || 'Khóa học'}
        onPressBack={leave}
        style={styles.header}
      />
      {lesson && post ? (
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          {earnsPoints && (
            <Reminder bannerContent={bannerContent} styleContainer={styles.reminder} />
          )}
          <LessonPictures images={listOf(post.images)} />
          <TextMarkDown text={post.content} style={articleStyles} />
          <LessonBoxes lesson={lesson} opened={props} />
        </ScrollView>
      ) : (
        <ProgressBar style={styles.loading} />
      )}
    </SafeAreaView>
  );
}

/**
 * The progress bar takes flex 1 to fill the space under the header, where the article will be.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  header: {borderBottomWidth: 1, borderBottomColor: Colors.black200},
  content: {paddingTop: 12, paddingBottom: 24},
  reminder: {marginBottom: 12},
  loading: {flex: 1},
});
