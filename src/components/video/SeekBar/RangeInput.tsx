/*
 * Lays an undrawn touch area over a bar and turns drags and accessibility actions into values. A
 * drag calls onStart, then onChange for each place of the finger, and onEnd when the gesture
 * finishes. Places are measured against the width reported by the layout, so touches before it
 * change nothing.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import {type RangeInputProps, THUMB_RADIUS} from './types';

const ACTIONS = [{name: 'increment'}, {name: 'decrement'}];

export function RangeInput({
  value,
  maximum,
  step = 0,
  label,
  valueText,
  reach,
  onStart,
  onChange,
  onEnd,
}: RangeInputProps) {
  const [width, setWidth] = useState(0);

  const change = (next: number) => {
    const inside = Math.min(maximum, Math.max(0, next));
    // With step 5, a value of 13 becomes 15; step 0 means no rounding.
    onChange(step ? Math.round(inside / step) * step : inside);
  };
  // The area is one radius wider than the track at both ends. At width 216 the track is 200, so x
  // = 108 gives half of maximum.
  const moveTo = (x: number) =>
    width > 0 && change(((x - THUMB_RADIUS) / (width - 2 * THUMB_RADIUS)) * maximum);

  const drag = Gesture.Pan()
    .runOnJS(true)
    .enabled(maximum > 0)
    .minDistance(0)
    // A finger that doesn't move only begins the gesture on iOS.
    .onBegin(({x}) => {
      onStart();
      moveTo(x);
    })
    .onUpdate(({x}) => moveTo(x))
    .onFinalize(onEnd);

  return (
    <GestureDetector gesture={drag}>
      <View
        accessible
        accessibilityRole="adjustable"
        aria-label={label}
        accessibilityValue={{text: valueText}}
        accessibilityActions={ACTIONS}
        onAccessibilityAction={({nativeEvent}) =>
          change(value + (nativeEvent.actionName === 'increment' ? 0.05 : -0.05) * maximum)
        }
        onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
        style={[styles.area, {top: -reach.top, bottom: -reach.bottom}]}
      />
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  area: {position: 'absolute', left: -THUMB_RADIUS, right: -THUMB_RADIUS},
});
