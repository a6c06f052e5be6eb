/*
 * Draws a row of thin bars, each of which stretches to a random height again and again. Every bar
 * keeps its own step and timer, so the bars move independently and the row holds no state.
 */
import {useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated from 'react-native-reanimated';
import {Colors} from '@/theme';

const FACTORS = [1, 1.5, 2, 2.5, 3, 3.5];
const DURATIONS = [350, 400];

/**
 * The fallback of 1 covers an empty list, where the lookup finds nothing.
 */
const oneOf = (values: number[]) => values[Math.floor(Math.random() * values.length)] ?? 1;

type AnimatedRecordingProps = {
  numberAnimatedView?: number;
  /** On the height of every bar. */
  scaleAnimatedView?: number;
  containerStyles?: StyleProp<ViewStyle>;
  itemStyles?: StyleProp<ViewStyle>;
};

/** Bars that jump like the level of a sound, for as long as they are shown. */
export const AnimatedRecording = ({
  numberAnimatedView = 6,
  scaleAnimatedView = 1,
  containerStyles,
  itemStyles,
}: AnimatedRecordingProps) => (
  <View aria-hidden style={[styles.row, containerStyles]}>
    {Array.from({length: numberAnimatedView}, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place in the row
      <Bar key={index} scale={scaleAnimatedView} style={itemStyles} />
    ))}
  </View>
);

type BarProps = {scale: number; style: StyleProp<ViewStyle>};

function Bar({scale, style}: BarProps) {
  const [step, setStep] = useState({factor: 1, duration: 0});
  // Each step waits for as long as its own motion lasts before the next one replaces it, which
  // starts the effect anew. The first step has duration 0, so a bar starts moving right after it
  // appears. Clearing the timer ends the chain when the bar goes away.
  useEffect(() => {
    const next = {factor: oneOf(FACTORS), duration: oneOf(DURATIONS)};
    const timer = setTimeout(() => setStep(next), step.duration);
    return () => clearTimeout(timer);
  }, [step]);
  // The factor multiplies the height of 12: a factor of 2.5 at scale 1 draws a bar 30 high.
  const motion = {
    transform: [{scaleY: step.factor * scale}],
    transitionProperty: 'transform',
    transitionDuration: step.duration,
  } as const;
  return <Animated.View style={[styles.bar, style, motion]} />;
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  bar: {width: 4, height: 12, marginLeft: 2, borderRadius: 2, backgroundColor: Colors.white500},
});
