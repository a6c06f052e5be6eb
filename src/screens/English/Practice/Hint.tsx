/*
 * Draws a white bubble with a text and a small tip on the side that pointsTo names.
 */
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {Colors, Typography} from '@/theme';

/**
 * The side of a square turned by 45 degrees. It is moved out by half, 7, so one corner sticks out
 * as the tip and the rest merges with the bubble.
 */
const TIP = 14;

type HintProps = {
  text: string;
  /** Where the thing stands that it is about. */
  pointsTo: 'top' | 'topLeft' | 'bottom';
  style?: StyleProp<ViewStyle>;
};

/** The speech bubble of a coach mark. */
export const Hint = ({text, pointsTo, style}: HintProps) => (
  <View role="status" style={[styles.bubble, style]}>
    <View style={[styles.tip, styles[pointsTo]]} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * The names top, topLeft and bottom must match the values of pointsTo, which picks the style.
 */
const styles = StyleSheet.create({
  bubble: {
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: Colors.white500,
  },
  tip: {
    position: 'absolute',
    width: TIP,
    height: TIP,
    backgroundColor: Colors.white500,
    transform: [{rotate: '45deg'}],
  },
  top: {top: -TIP / 2},
  topLeft: {top: -TIP / 2, left: 15},
  bottom: {bottom: -TIP / 2},
  text: {...Typography['14m'], textAlign: 'center', color: Colors.ink900},
});
