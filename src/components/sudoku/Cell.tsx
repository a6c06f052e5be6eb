import {
  type ReactNode,
  type Ref,
  startTransition,
  useEffect,
  useImperativeHandle,
  useState,
} from 'react';
import {StyleSheet, Text} from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {Touchable} from '@/components/elements/Touchable';
import {Colors, Fonts} from '@/theme';
import {toXY} from './cells';
import {BOARD_COLOR, BorderWidth, CellSize, cellPlace, SPIN_TIME} from './layout';

export type CellHandle = {
  /** A fixed digit is one of the givens. */
  setNumber: (digit: number, fixed: boolean) => void;
  setHighlight: (isOn: boolean) => void;
  /** Spins the cell, unless it is spinning. */
  animate: () => void;
  reset: () => void;
};

type Look = {digit: number | null; fixed: boolean; highlight: boolean; isSpinning: boolean};

const EMPTY: Look = {digit: null, fixed: false, highlight: false, isSpinning: false};

type CellProps = {index: number; onPress: (index: number) => void; ref: Ref<CellHandle>};

export function Cell({index, onPress, ref}: CellProps) {
  const [{digit, fixed, highlight, isSpinning}, setLook] = useState(EMPTY);
  useImperativeHandle(ref, () => {
    const change = (part: Partial<Look>) => setLook(look => ({...look, ...part}));
    return {
      setNumber: (digit, fixed) => change({digit, fixed}),
      setHighlight: highlight => change({highlight}),
      // The new digit must not wait for up to 81 spins to be set up.
      animate: () => startTransition(() => change({isSpinning: true})),
      reset: () => setLook(EMPTY),
    };
  }, []);

  useEffect(() => {
    if (!isSpinning) return;
    const timer = setTimeout(() => setLook(look => ({...look, isSpinning: false})), SPIN_TIME);
    return () => clearTimeout(timer);
  }, [isSpinning]);

  const {x, y} = toXY(index);
  const shown = digit === null ? null : digit + 1;
  const filled = fixed ? styles.given : styles.own;
  const face = (
    <Text
      allowFontScaling={false}
      style={[styles.face, shown !== null && filled, highlight && styles.highlighted]}
    >
      {shown}
    </Text>
  );
  return (
    <Touchable
      aria-label={`Hàng ${y + 1}, cột ${x + 1}: ${shown ?? 'trống'}`}
      aria-pressed={highlight}
      onPress={() => onPress(index)}
      style={[styles.cell, cellPlace(index), isSpinning && styles.raised]}
    >
      {isSpinning ? <Spin>{face}</Spin> : face}
    </Touchable>
  );
}

/** It is mounted only for its one turn: 81 animated views would slow the start of a game. */
function Spin({children}: {children: ReactNode}) {
  const turn = useSharedValue(0);
  useEffect(() => {
    turn.value = withTiming(1, {duration: SPIN_TIME});
  }, [turn]);
  const style = useAnimatedStyle(() => ({
    transform: [
      {rotate: `${turn.value * 360}deg`},
      {scale: interpolate(turn.value, [0, 0.1, 0.9, 1], [1, 1.1, 1.1, 1])},
    ],
  }));
  return <Animated.View style={style}>{children}</Animated.View>;
}

/** The square with a digit in its middle, which cells and tiles share. */
export const digitSquare = {
  ...Fonts.fontRegular,
  width: CellSize,
  height: CellSize,
  borderRadius: BorderWidth,
  fontSize: (CellSize * 2) / 3,
  lineHeight: CellSize - 2,
  textAlign: 'center',
  color: '#666',
} as const;

const styles = StyleSheet.create({
  cell: {position: 'absolute'},
  raised: {zIndex: 1},
  face: {
    ...digitSquare,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: BOARD_COLOR,
    backgroundColor: 'lightyellow',
  },
  own: {backgroundColor: 'moccasin', color: '#333'},
  given: {backgroundColor: 'khaki'},
  highlighted: {backgroundColor: 'peru', color: Colors.white500},
});
