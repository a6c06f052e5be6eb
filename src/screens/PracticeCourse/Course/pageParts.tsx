// The band behind the top of a course's page, and the cover over it while a day loads.
import {LinearGradient} from 'expo-linear-gradient';
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {PAGE_COLOR} from '@/components/course/coursePractice/look';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useIsLate} from '@/platform/useIsLate';
import {Colors, theme} from '@/theme';
import {scale} from '@/utils/scaling';

const LINEAR_GRADIENT_HEIGHT = scale(361);

/** It lies in the scrolling content, and so moves with it. */
export const GradientBand = memo(() => (
  <LinearGradient colors={['#FFE9F0', PAGE_COLOR]} style={styles.band} />
));

export function BusyCover() {
  const isSeen = useIsLate();
  return (
    <View style={[StyleSheet.absoluteFill, isSeen && styles.dimmed]}>
      {isSeen && <ProgressBar color={Colors.white500} size={36} />}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {position: 'absolute', top: 0, left: 0, right: 0, height: LINEAR_GRADIENT_HEIGHT},
  dimmed: {backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT},
});
