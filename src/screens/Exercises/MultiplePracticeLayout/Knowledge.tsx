// The page that plays the video of a lesson.
import {useEffectEvent, useLayoutEffect, useRef} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import type {PracticeLessonRecord} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {CommentaryPostsBox} from '@/components/course/commentary/CommentaryPostsBox';
import {ExpertShowcase} from '@/components/course/coursePractice/ExpertShowcase';
import {ChallengeShowcase} from '@/components/course/courseShowcase/ChallengeShowcase';
import {HeaderCourse} from '@/components/course/courseShowcase/HeaderCourse';
import {ButtonNextResource} from '@/components/course/exercises/questions/ButtonNextResource';
import {useVideoAddress} from '@/components/course/useVideoAddress';
import {useWatchClock} from '@/components/course/useWatched';
import {resumePosition} from '@/components/course/watching';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {ContextVideo} from '@/components/video/ContextVideo';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {forThisUser} from '@/session/owner';
import {logger, updateWatchingVideoTimes} from '@/store/courses/actions';
import {getPracticeLesson} from '@/store/practice/actions';
import {theme} from '@/theme';
import {useLazyLoad} from '../useLazyLoad';
import type {PracticePageProps} from './pageProps';

export function Knowledge(props: PracticePageProps) {
  const dispatch = useDispatch();
  const practiceId = props.practice.id;
  const {
    isLoading,
    data: lesson,
    hasFailed,
    retry,
  } = useLazyLoad<PracticeLessonRecord>(settle => {
    if (!practiceId) return settle({});
    dispatch(
      getPracticeLesson<PracticeLessonRecord>(practiceId, data => settle({data, hasFailed: !data})),
    );
  }, props.active);

  if (isLoading) return <ProgressBar />;
  if (hasFailed) return <LoadFailed onRetry={retry} />;
  if (!lesson?.post?.video?.id)
    return <EmptyList type="product" label="Hiện chưa thể học bài này!" />;
  return <Lecture {...props} lesson={lesson} />;
}

function Lecture(props: PracticePageProps & {lesson: PracticeLessonRecord}) {
  const {practice, lesson, active, courseId, courseStatus, onPressNext} = props;
  const {post, course, unitId} = lesson;
  const dispatch = useDispatch();
  const player = useRef<ContextVideo>(null);
  const clock = useWatchClock(post?.id);
  const playableUrl = useVideoAddress(post?.id ?? null, course?.vemaloId ?? undefined, player)?.cdn;

  function updateCourseWatchingVideoTimes() {
    const watched = player.current?.getPlayableParams();
    if (!watched || !(watched.duration > 0 && watched.videoDuration > 0)) return;
    logUserInfo(FIREBASE_LOG_EVENT.practiceKnowledgeVideoUpdateTime, {
      course_id: String(courseId),
      lesson_id: String(lesson.id),
      unit_id: unitId || '',
      percent_complete: String(Math.round((watched.lastPosition * 100) / watched.videoDuration)),
    });
    const report = {
      courseId: Number(courseId),
      postId: post?.id ?? 0,
      ...watched,
      ...(unitId && unitId > 0 ? {unitId} : {}),
    };
    dispatch(updateWatchingVideoTimes(lesson.id ?? undefined, report));
    player.current?.resetPlayableTimer();
  }

  const leavePage = useEffectEvent(updateCourseWatchingVideoTimes);
  // The player is still there when the effects of the layout end.
  useLayoutEffect(() => {
    if (!active) return;
    const run = forThisUser();
    return () => void run(async () => leavePage());
  }, [active]);

  const subject = {
    courseId: course?.id ?? undefined,
    courseStatus,
    configGroup: listOf(lesson.configGroups)[0],
    objectId: practice.id ?? 0,
    objectTitle: post?.title ?? '',
    objectType: 'practice',
  } as const;

  return (
    <>
      <ContextVideo
        ref={player}
        videoUrl={playableUrl}
        poster={post?.video?.image ?? undefined}
        videoName={post?.title ?? undefined}
        currentPlaybackTime={resumePosition(post?.video)}
        logger={(...record) => dispatch(logger(...record))}
        onEnd={updateCourseWatchingVideoTimes}
        clock={clock}
        useAndroidFullscreenModal
        showSkipBackward
        showSkipForward
      />
      <ScrollView style={styles.list}>
        <HeaderCourse courseName={course?.name} lessonName={post?.title} desc={post?.content} />
        <ChallengeShowcase {...subject} />
        <ExpertShowcase courseId={course?.id} />
        <CommentaryPostsBox
          {...subject}
          courseVemaloId={course?.vemaloId ?? undefined}
          unitId={practice.practicable?.data?.unitId ?? 0}
          objectDesc={course?.name ?? undefined}
          objectImage={course?.banner ?? undefined}
        />
      </ScrollView>
      <ButtonNextResource changeToBtnNext onPressNext={onPressNext} />
    </>
  );
}

const styles = StyleSheet.create({list: {flex: 1, backgroundColor: theme.BORDER_COLOR}});
