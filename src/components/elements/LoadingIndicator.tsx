import {type Ref, useImperativeHandle, useState} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {VectorAnimation} from '@/components/elements/VectorAnimation';
import type {AnimationSource} from '@/components/elements/VectorAnimation/types';
import {useTimer} from '@/components/hooks/useTimer';
import {Animations} from '@/theme/animations';

const FADE = 300;

export type LoadingIndicatorHandle = {show(): void; dismiss(): void};

type LoadingIndicatorProps = {
  ref?: Ref<LoadingIndicatorHandle>;
  style?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
  loadingSource?: AnimationSource;
};

/** A light cover over its parent while something loads; its owner shows and dismisses it. */
export function LoadingIndicator({
  ref,
  style,
  bodyStyle,
  loadingSource = Animations.LOADING_CIRCLE_GREEN,
}: LoadingIndicatorProps) {
  const [isVisible, setIsVisible] = useState(false);
  const removal = useTimer();
  const opacity = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({opacity: opacity.value}));

  useImperativeHandle(ref, () => ({
    show() {
      removal.stop();
      setIsVisible(true);
      opacity.value = withTiming(1, {duration: FADE});
    },
    dismiss() {
      opacity.value = withTiming(0, {duration: FADE});
      removal.start(() => setIsVisible(false), FADE);
    },
  }));

  if (!isVisible) return null;
  return (
    <Animated.View role="status" aria-label="Đang tải" style={[styles.cover, style, fading]}>
      <Animated.View style={[styles.body, bodyStyle]}>
        <VectorAnimation source={loadingSource} style={styles.animation} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 99999,
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  body: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  animation: {width: 100, height: 100},
});
