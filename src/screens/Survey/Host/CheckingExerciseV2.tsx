import {type Ref, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import type {
  DoctorLink,
  LessonContent,
  SurveyQuestionRecord,
  TrialExerciseDetail,
} from '@/api/survey/records';
import {getTrialExercises} from '@/api/survey/requests';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useLoaded} from '@/components/hooks/useLoaded';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {EXERCISE} from '@/config/constants/practices';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {CourseOnboardingHeader} from '../CourseOnboardingHeader';
import {SurveyGame} from '../Game/SurveyGame';
import {SurveyExercises} from '../Lesson/SurveyExercises';
import {ModalSurveyLinkZalo} from '../Modals/ModalSurveyLinkZalo';
import {SurveyQuestion} from '../Questions/SurveyQuestion';
import {leave} from '../submission';

/** A page that asks before it is left takes over the header's back button. */
export type HostedPage = {onPressBack: () => void};

/** Loads one trial exercise, and shows the page of its type under a header. */
export function CheckingExerciseV2({
  componentId,
  exerciseId,
}: ScreenProps<typeof Screens.CheckingExerciseV2>) {
  const {data, isLoading, retry} = useLoaded(() => getTrialExercises(exerciseId), exerciseId);
  const page = useRef<HostedPage>(null);

  const detail = data?.data ?? {};
  return (
    <View style={styles.screen}>
      <CourseOnboardingHeader
        title={detail.exercise?.title}
        onPressBack={() => (page.current ? page.current.onPressBack() : goBack(componentId))}
      />
      {isLoading ? (
        <ProgressBar style={styles.screen} />
      ) : !detail.exercise ? (
        <LoadFailed onRetry={retry} />
      ) : (
        <Page ref={page} detail={detail} componentId={componentId} />
      )}
    </View>
  );
}

type PageProps = {detail: TrialExerciseDetail; componentId: string; ref: Ref<HostedPage>};

function Page({detail: {exercise, content}, componentId, ref}: PageProps) {
  switch (exercise?.type) {
    case EXERCISE.SurveyQuestion:
      return (
        <SurveyQuestion
          ref={ref}
          componentId={componentId}
          exerciseId={exercise.id}
          questions={content as SurveyQuestionRecord[]}
        />
      );
    case EXERCISE.SurveyExercises:
      return (
        <SurveyExercises
          exerciseId={exercise.id}
          exercise={exercise}
          contentExercise={content as LessonContent}
        />
      );
    case EXERCISE.SurveyGame:
      return <SurveyGame ref={ref} componentId={componentId} exerciseId={exercise.id} />;
    case EXERCISE.SurveyLinkZalo:
      return (
        <ModalSurveyLinkZalo
          componentId={componentId}
          id={exercise.id}
          type={exercise.type}
          link={(content as DoctorLink | null)?.link}
          callBackDismissModal={() => leave(componentId)}
        />
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.white500}});
