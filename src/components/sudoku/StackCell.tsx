import {type ReactNode, type Ref, useEffect, useImperativeHandle, useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';
import {Colors} from '@/theme';
import {digitSquare} from './Cell';
import {FLIGHT_TIME, type Place, tileHome, tileTarget} from './layout';

export type StackCellHandle = {
  moveTo: (index: number) => void;
  moveBack: () => void;
  setHide: (isHidden: boolean) => void;
  /** Shows the tile in its pile again, without a flight. */
  reset: () => void;
};

type StackCellProps = {digit: number; position: number; ref: Ref<StackCellHandle>};

/** One tile of a pile. */
export function StackCell({digit, position, ref}: StackCellProps) {
  const [target, setTarget] = useState<Place>();
  const [isHidden, setHide] = useState(false);
  useImperativeHandle(
    ref,
    () => ({
      moveTo: index => setTarget(tileTarget(index)),
      moveBack: () => setTarget(tileHome(digit, position)),
      setHide,
      reset() {
        setTarget(undefined);
        setHide(false);
      },
    }),
    [digit, position],
  );

  if (isHidden) return null;
  const home = tileHome(digit, position);
  const face = (
    <Text allowFontScaling={false} style={[styles.tile, !target && [styles.placed, home]]}>
      {digit + 1}
    </Text>
  );
  return target ? (
    <Flight home={home} target={target}>
      {face}
    </Flight>
  ) : (
    face
  );
}

/** A spring comes to rest after one and a half times the duration that it is given. */
const SPRING = {duration: FLIGHT_TIME / 1.5, dampingRatio: 0.6};

/** Only a tile that has left its pile is an animated view. */
function Flight({home, target, children}: {home: Place; target: Place; children: ReactNode}) {
  const x = useSharedValue(home.left);
  const y = useSharedValue(home.top);
  useEffect(() => {
    x.value = withSpring(target.left, SPRING);
    y.value = withSpring(target.top, SPRING);
  }, [x, y, target]);
  const style = useAnimatedStyle(() => ({
    transform: [{translateX: x.value}, {translateY: y.value}],
  }));
  return <Animated.View style={[styles.placed, styles.flying, style]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  tile: {...digitSquare, borderWidth: 1, borderColor: '#A5ADBB', backgroundColor: Colors.white500},
  placed: {position: 'absolute'},
  flying: {zIndex: 1},
});
