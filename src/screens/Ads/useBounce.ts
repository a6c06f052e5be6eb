import {useEffect} from 'react';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const LEGS = 8;
const LEG = {duration: 1500, easing: Easing.linear};

/** Moves something up and down four times, and then says that it is done. */
export function useBounce(isActive: boolean, onEnd: () => void) {
  const lift = useSharedValue(0);

  // The end is timed apart from the motion, which a user may have switched off.
  // biome-ignore lint/correctness/useExhaustiveDependencies: starts and ends with `isActive` alone
  useEffect(() => {
    if (!isActive) return;
    lift.value = withRepeat(withTiming(-8, LEG), LEGS, true);
    const timer = setTimeout(onEnd, LEGS * LEG.duration);
    return () => {
      clearTimeout(timer);
      cancelAnimation(lift);
    };
  }, [isActive]);

  return useAnimatedStyle(() => ({transform: [{translateY: lift.value}]}));
}
