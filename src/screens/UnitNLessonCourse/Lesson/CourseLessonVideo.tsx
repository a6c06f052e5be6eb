// A lesson that is watched. Leaving it after most of its video completes it and earns its points.
import {useEffect, useRef} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';
import {ExercisesShowcase} from '@/components/course/courseShowcase/ExercisesShowcase';
import {HeaderCourse} from '@/components/course/courseShowcase/HeaderCourse';
import {NextLessonShowcase} from '@/components/course/courseShowcase/NextLessonShowcase';
import {HeaderDailyPractice} from '@/components/course/HeaderDailyPractice';
import {useEnrolment} from '@/components/course/useEnrolment';
import {useVideoAddress} from '@/components/course/useVideoAddress';
import {resumePosition} from '@/components/course/watching';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {SafeAreaView} from '@/components/elements/SafeAreaView';
import {Reminder} from '@/components/loyalty/Reminder';
import {useDetailBannerContent} from '@/components/loyalty/useBannerContent';
import {ContextVideo} from '@/components/video/ContextVideo';
import {POST_TYPE} from '@/config/constants/content';
import type {ScreenProps} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {host} from '@/platform/navigation';
import {logger} from '@/store/courses/actions';
import {Colors} from '@/theme';
import {LessonBoxes} from './LessonBoxes';
import {LessonMissing} from './LessonMissing';
import {lessonOf, useLesson} from './useLesson';
import {useWatching} from './useWatching';

/**
 * Goes through three views in a fixed order: progress while the lesson or its video address is
 * pending, the missing view if there is no lesson, and the player with its boxes. One ref to the
 * player is shared by the address hook, the watching hook and the pausing below, and each of the
 * three views leaves through the same function.
 */
export function CourseLessonVideo(opened: ScreenProps<typeof Screens.CourseLessonVideo>) {
  const props = useEnrolment(opened);
  // The default of 0 for the unit reaches only the next-lesson box. LessonBoxes gets the whole
  // props and so still sees a missing unit as undefined.
  const {componentId, courseId, courseName, courseStatus, courseVemaloId, unitId = 0} = props;
  const dispatch = useDispatch();
  // Null until the player is mounted, which is after the address has come, so users of it must
  // allow for that.
  const player = useRef<ContextVideo>(null);
  const load = useLesson(props.lessonId);
  const lesson = lessonOf(load);
  // The first argument has three meanings: undefined while no lesson has loaded, null when it
  // loaded but has no post id, and otherwise the id. Folding null into undefined would make a
  // lesson without a video look like one still loading.
  const address = useVideoAddress(
    load.state === 'loaded' ? (load.lesson?.post?.id ?? null) : undefined,
    courseVemaloId,
    player,
  );
  // Called above the early returns, as hooks must be. The clock and onEnd go into the player, so
  // that the watching measured there is what leave later judges.
  const {clock, earnsPoints, leave, onEnd} = useWatching(props, lesson, player);
  const bannerContent = useDetailBannerContent(courseId, POST_TYPE.lessonVideo);

  // Whatever opens over the lesson pauses it, but for a toast.
  useEffect(
    () =>
      host.onScreenAppeared(screen => {
        // The screen's own appearance is excluded too, or coming back to the lesson would pause
        // it. A modal with another id pauses the video; a toast doesn't, since it only passes over
        // the picture. The effect returns what the listener registration gives, for React to clean
        // up with.
        const isOver = screen.componentId !== componentId && screen.componentName !== Screens.Toast;
        if (isOver) player.current?.pauseVideo();
      }),
    [componentId],
  );

  // The address is awaited only if there is a lesson. Without that condition a failed load, which
  // may never get an address, would show progress for good instead of reaching the missing view
  // below.
  if (load.state === 'loading' || (lesson && !address)) {
    return (
      <SafeAreaView style={styles.screen}>
        <HeaderDailyPractice onPressBack={leave} />
        <ProgressBar style={styles.loading} />
      </SafeAreaView>
    );
  }
  // From here on the lesson is certain, but its post is not, hence the optional reads of title,
  // image and content.
  if (!lesson) return <LessonMissing load={load} onBack={leave} />;

  const {post} = lesson;
  // The id of the loaded record, not of the parameters, with 0 standing in for none. The exercises
  // and the next-lesson box both use it.
  const lessonId = lesson.id ?? 0;
  return (
    <SafeAreaView style={styles.screen}>
      <ContextVideo
        ref={player}
        videoUrl={address?.cdn}
        poster={post?.video?.image ?? undefined}
        videoName={post?.title ?? undefined}
        currentPlaybackTime={resumePosition(post?.video)}
        handleBack={leave}
        onEnd={onEnd}
        clock={clock}
        logger={(...report) => dispatch(logger(...report))}
        showSkipBackward
        showSkipForward
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.boxes}>
        {earnsPoints && <Reminder bannerContent={bannerContent} />}
        <HeaderCourse courseName={courseName} lessonName={post?.title} desc={post?.content} />
        <LessonBoxes lesson={lesson} opened={props} withLikes />
        <ExercisesShowcase
          title="Bài tập và kiểm tra"
          name={post?.title ?? ''}
          lessonId={lessonId}
          courseId={courseId}
          courseStatus={courseStatus}
          numberExercise={lesson.numberExercise}
          numberTest={lesson.numberTest}
        />
        <NextLessonShowcase
          lessonId={lessonId}
          unitId={unitId}
          courseId={courseId}
          courseName={courseName}
          courseStatus={courseStatus}
          courseVemaloId={courseVemaloId}
        />
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * The grey behind the boxes shows through between them, while the player above keeps the white of
 * the screen.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  loading: {flex: 1},
  boxes: {backgroundColor: Colors.black200},
});
