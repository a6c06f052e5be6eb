import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {getPraticeCourseInfo} from '@/api/survey/requests';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useLoaded} from '@/components/hooks/useLoaded';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {CourseOnboardingHeader} from '../CourseOnboardingHeader';
import {CourseOnboarding} from './CourseOnboarding';

type Props = ScreenProps<typeof Screens.OnBoardingCheckingCourse> & {
  /** The owner's page belongs to another area, so the registry hands it in. */
  DailyPracticeCourse: ComponentType<ScreenProps<typeof Screens.DailyPracticeCourse>>;
};

/** Where a link to the course leads: its owner sees the daily practice, anyone else the trial. */
export function OnBoardingCheckingCourse({componentId, courseId, DailyPracticeCourse}: Props) {
  const {data, isLoading, retry} = useLoaded(() => getPraticeCourseInfo(courseId), courseId);
  const course = data?.data?.course;

  if (isLoading || !course) {
    return (
      <View style={styles.screen}>
        <CourseOnboardingHeader onPressBack={() => goBack(componentId)} />
        {isLoading ? <ProgressBar style={styles.screen} /> : <LoadFailed onRetry={retry} />}
      </View>
    );
  }
  return course.status === PRACTICE_COURSE_STATUS.own ? (
    <DailyPracticeCourse
      componentId={componentId}
      courseId={courseId}
      courseType={course.type ?? undefined}
    />
  ) : (
    <CourseOnboarding componentId={componentId} courseId={courseId} enableHeader />
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.white500}});
