// One lesson of a school subject: its video, its questions and its web pages, one on each page.
import {memo, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {LessonPractice} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {QuestionPager} from '@/components/course/exercises/QuestionPager';
import {NoExercise} from '@/components/course/exercises/questions/Resource';
import {useSpeakingScreen} from '@/components/course/speech/useSpeakingScreen';
import {whenScored} from '@/components/course/speech/whenScored';
import {useEnrolment} from '@/components/course/useEnrolment';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {Loading} from '@/components/placeholders/Loading';
import {EVENT} from '@/config/constants/events';
import {PRACTICE_TYPE} from '@/config/constants/practices';
import {goBack} from '@/navigation/goBack';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {Services} from '@/session/services';
import type {AppDispatch} from '@/store';
import {getCourseMultiplePractice} from '@/store/courses/actions';
import {LessonNotFound} from '../LessonNotFound';
import {useLazyLoad} from '../useLazyLoad';
import {Exercise} from './Exercise';
import {Knowledge} from './Knowledge';
import type {ExercisePageProps} from './pageProps';
import {ResourceWebView} from './ResourceWebView';

export function MultiplePracticeLayout(props: ScreenProps<typeof Screens.MultiplePracticeLayout>) {
  const {componentId, lessonId, courseId, courseStatus} = useEnrolment(props);
  const dispatch = useDispatch<AppDispatch>();
  const load = useLazyLoad<LessonPractice[]>(
    settle =>
      dispatch(
        getCourseMultiplePractice.request({
          lessonId: lessonId ?? undefined,
          callbackSuccess: data => settle({data}),
          // Only a refusal has a reason.
          callbackError: reason => settle({hasFailed: !reason}),
        }),
      ),
    useSpeakingScreen(),
  );
  const practices = listOf(load.data);
  const [activeTab, setActiveTab] = useState(0);
  const [handIns] = useState(() => new Set<() => void>());
  const close = () => goBack(componentId);

  async function submit() {
    if (!(await whenScored())) return;
    for (const handIn of handIns) handIn();
    close();
  }

  function changeTab(index: number) {
    if (index === activeTab) return;
    setActiveTab(index);
    Services.EventEmitter.emit(EVENT.courseExerciseChange, index);
  }

  const onPressNext = useLatestCallback(() =>
    activeTab >= practices.length - 1 ? submit() : changeTab(activeTab + 1),
  );

  if (load.isLoading) return <Loading onBack={close} />;
  if (load.hasFailed) return <LoadFailed onRetry={load.retry} onBack={close} />;
  if (practices.length === 0) return <LessonNotFound onBack={close} />;
  return (
    <QuestionPager
      count={practices.length}
      activeTab={activeTab}
      changeTab={changeTab}
      action={{label: 'Nộp bài', onPress: submit}}
      renderPage={(index, active) => (
        <Page
          practice={practices[index] ?? {}}
          active={active}
          courseId={courseId}
          courseStatus={courseStatus}
          onPressNext={onPressNext}
          handIns={handIns}
        />
      )}
    />
  );
}

const Page = memo(function Page(props: ExercisePageProps) {
  switch (props.practice.type) {
    case PRACTICE_TYPE.knowledge:
      return <Knowledge {...props} />;
    case PRACTICE_TYPE.exercise:
      return <Exercise {...props} />;
    case PRACTICE_TYPE.articleAudio:
      return <ResourceWebView uri={props.practice.url} onPressNext={props.onPressNext} />;
    default:
      return <NoExercise />;
  }
});
