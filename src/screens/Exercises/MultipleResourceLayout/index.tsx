// Runs one exercise, test or placement test. It closes when the attempt is handed in, and its
// opener hears the outcome.
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {type Id, listOf} from '@/api/records';
import {UpgradeCoursePremiumBanner} from '@/components/course/banners/UpgradeCoursePremiumBanner';
import {RoundBackButton} from '@/components/course/RoundBackButton';
import {useSpeakingScreen} from '@/components/course/speech/useSpeakingScreen';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {Loading} from '@/components/placeholders/Loading';
import {goBack} from '@/navigation/goBack';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {LessonNotFound} from '../LessonNotFound';
import {useExercise} from '../useExercise';
import {Attempt} from './Attempt';

export function MultipleResourceLayout({
  componentId,
  ...props
}: ScreenProps<typeof Screens.MultipleResourceLayout>) {
  const exerciseId = Number(props.exerciseId);
  const practiceId = Number(props.practiceId) || undefined;
  const load = useExercise(exerciseId, useSpeakingScreen());
  const eventBack = () => goBack(componentId);

  useEffect(() => {
    Storage.selectedCourseStatistic = {...Storage.selectedCourseStatistic, practiceId, exerciseId};
  }, [practiceId, exerciseId]);

  if (load.isLoading) return <Loading onBack={eventBack} />;
  if (props.isPremiumLocked) return <PremiumLock courseId={props.courseId} onBack={eventBack} />;
  if (load.hasFailed) return <LoadFailed onRetry={load.retry} onBack={eventBack} />;
  if (!load.data || listOf(load.data.items).length === 0) {
    return <LessonNotFound onBack={eventBack} />;
  }
  return <Attempt {...props} exercise={load.data} onClose={eventBack} />;
}

function PremiumLock({courseId, onBack}: {courseId?: Id; onBack: () => void}) {
  const {top} = useSafeAreaInsets();
  return (
    <View style={[styles.lock, {paddingTop: top}]}>
      <RoundBackButton onPress={onBack} />
      <UpgradeCoursePremiumBanner data={{courseId}} />
    </View>
  );
}

const styles = StyleSheet.create({lock: {flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.65)'}});
