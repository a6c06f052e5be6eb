// The moving parts of a section that opens and closes.
import {useCallback, useEffect, useRef} from 'react';
import type {View} from 'react-native';
import {
  measure,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {scheduleOnUI} from 'react-native-worklets';

/**
 * Put `animatedHeightStyle` on a view that clips, and `animatedRef` on the content inside it, laid
 * out absolutely so that its own height can be measured while the section is closed.
 */
export function useAccordion(startsOpen = false) {
  const animatedRef = useAnimatedRef<View>();
  const isOpened = useSharedValue(false);
  const height = useSharedValue(0);
  const animatedHeightStyle = useAnimatedStyle(() => ({height: withTiming(height.value)}));
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);

  const setHeight = useCallback(() => {
    // A section that she opens early would be closed again.
    clearTimeout(opening.current);
    scheduleOnUI(() => {
      'worklet';
      height.value = height.value === 0 ? (measure(animatedRef)?.height ?? 0) : 0;
      isOpened.value = !isOpened.value;
    });
  }, [animatedRef, height, isOpened]);

  const updateHeight = useCallback(() => {
    scheduleOnUI(() => {
      'worklet';
      height.value = measure(animatedRef)?.height ?? 0;
    });
  }, [animatedRef, height]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what it starts as counts
  useEffect(() => {
    if (startsOpen) opening.current = setTimeout(setHeight, 300);
    return () => clearTimeout(opening.current);
  }, []);

  return {animatedRef, isOpened, animatedHeightStyle, setHeight, updateHeight};
}
