import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {HeaderDailyPractice} from '@/components/course/HeaderDailyPractice';
import {Colors} from '@/theme';

type CourseOnboardingHeaderProps = {title?: string | null; onPressBack: () => void};

/** The header of the trial's screens that have no top bar. */
export function CourseOnboardingHeader(props: CourseOnboardingHeaderProps) {
  const {top} = useSafeAreaInsets();
  return (
    <View style={{paddingTop: top, backgroundColor: Colors.white500}}>
      <HeaderDailyPractice {...props} />
    </View>
  );
}
