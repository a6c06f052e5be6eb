import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet} from 'react-native';
import Animated, {interpolate, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {Typography} from '@/theme';
import {CircularProgressBar} from './CircularProgressBar';
import {duration, progress} from './position';

const SHADE = ['rgba(0, 0, 0, 0.4)', 'transparent'] as const;

/** Says, in the last six seconds of the main video, when the advertisement begins. */
export function CountProgressAds({fullscreen}: {fullscreen: SharedValue<number>}) {
  const left = (duration.use() ?? 0) - (progress.use()?.currentTime ?? 0);
  const place = useAnimatedStyle(() => ({
    paddingRight: interpolate(fullscreen.value, [0, 1], [10, 80]),
  }));
  const size = useAnimatedStyle(() => ({
    fontSize: interpolate(fullscreen.value, [0, 1], [14, 16]),
  }));
  if (left > 6 || left === 0) return null;

  return (
    <Animated.View pointerEvents="none" style={[styles.band, place]}>
      <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
      <Animated.Text style={[styles.label, size]}>Còn lại</Animated.Text>
      <CircularProgressBar value={left} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 60,
    zIndex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  label: {...Typography['14m'], color: '#FFFFFF'},
});
