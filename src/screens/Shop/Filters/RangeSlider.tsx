/*
 * Turns drags, arrow keys and accessibility actions into a new price range. The slider holds no
 * range itself: it places the thumbs from its props, and each movement goes through withEndAt to
 * onChange, whose result comes back as the next range.
 */
import {useLayoutEffect, useRef, useState} from 'react';
import {PanResponder, StyleSheet, View} from 'react-native';
import type {PriceRange} from '@/api/shop/catalogueRecords';
import {Colors} from '@/theme';
import {arrowKeys} from './arrowKeys';

type Scale = {bounds: PriceRange; step: number};
type RangeSliderProps = Scale & {
  range: PriceRange;
  length: number;
  onChange: (range: PriceRange) => void;
};
type End = keyof PriceRange;

const THUMB = 24;
const TOUCH_AREA = 50;
const NAMES = {from: 'Giá thấp nhất', to: 'Giá cao nhất'};
const STEPS = [{name: 'increment'}, {name: 'decrement'}];

/** The range with one end at the step nearest to a value. The ends may meet, but not cross. */
export function withEndAt(
  range: PriceRange,
  end: End,
  value: number,
  {bounds, step}: Scale,
): PriceRange {
  // Steps are counted from the lower bound. With bounds 10000 to 94000 and step 10000, 34000 gives
  // 10000 + round(2.4) × 10000 = 30000. The upper bound may lie off the steps, so values at or
  // past it take it as it is.
  const snapped =
    value >= bounds.to ? bounds.to : bounds.from + Math.round((value - bounds.from) / step) * step;
  const [lowest, highest] = end === 'from' ? [bounds.from, range.to] : [range.from, bounds.to];
  return {...range, [end]: Math.min(Math.max(snapped, lowest), highest)};
}

/** A track with two thumbs. */
export function RangeSlider(props: RangeSliderProps) {
  const {bounds, range, length} = props;
  // Gives the centre of a thumb, which runs from 12 to length - 12. At length 324 the middle value
  // lies at 0.5 × 300 + 12 = 162. The bounds must differ.
  const placeOf = (value: number) =>
    ((value - bounds.from) / (bounds.to - bounds.from)) * (length - THUMB) + THUMB / 2;
  return (
    <View style={[styles.slider, {width: length}]}>
      <View style={styles.track} />
      <View
        style={[styles.chosen, {left: placeOf(range.from), right: length - placeOf(range.to)}]}
      />
      <Thumb {...props} end="from" place={placeOf(range.from)} />
      <Thumb {...props} end="to" place={placeOf(range.to)} />
    </View>
  );
}

function Thumb({end, place, ...props}: RangeSliderProps & {end: End; place: number}) {
  const {range, bounds, step, onChange} = props;
  // The pan handlers are made once and would keep seeing the first props; this ref gives them
  // those of the last commit.
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  // Kept for the thumb's whole life, because each onChange renders again in the middle of a drag
  // and a new responder would lose the gesture.
  const [{panHandlers}] = useState(() => {
    let start = range;
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // Refuses to give the drag up to the scroll view around it.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        // dx counts from the start of the touch, so it is added to the range held then; adding it
        // to the current range would count the same distance repeatedly.
        start = latest.current.range;
      },
      onPanResponderMove: (_, {dx}) => {
        const now = latest.current;
        // Of two thumbs that lie on each other, the direction chooses the one that moves.
        const moved = start.from === start.to ? (dx < 0 ? 'from' : 'to') : end;
        // At length 324 with bounds 0 to 1,000,000, a dx of 30 is a tenth of the 300 of travel and
        // changes the price by 100,000.
        const change = (dx / (now.length - THUMB)) * (now.bounds.to - now.bounds.from);
        now.onChange(withEndAt(start, moved, start[moved] + change, now));
      },
    });
  });
  const stepBy = (direction: number) =>
    onChange(withEndAt(range, end, range[end] + direction * step, props));
  return (
    <View
      {...panHandlers}
      {...arrowKeys(stepBy)}
      accessible
      role="slider"
      aria-label={NAMES[end]}
      aria-valuemin={bounds.from}
      aria-valuemax={bounds.to}
      aria-valuenow={range[end]}
      accessibilityActions={STEPS}
      onAccessibilityAction={({nativeEvent}) =>
        stepBy(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      // The areas lie side by side when the thumbs come near, so that each can be taken.
      style={[
        styles.area,
        {left: place - (end === 'from' ? TOUCH_AREA - THUMB / 2 : THUMB / 2)},
        styles[end],
      ]}
    >
      <View style={styles.thumb} />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: {height: TOUCH_AREA, justifyContent: 'center'},
  track: {height: 4, borderRadius: 2, backgroundColor: Colors.ink50},
  chosen: {position: 'absolute', height: 4, backgroundColor: Colors.brandA},
  area: {position: 'absolute', width: TOUCH_AREA, height: TOUCH_AREA, justifyContent: 'center'},
  from: {alignItems: 'flex-end'},
  to: {alignItems: 'flex-start'},
  thumb: {
    width: THUMB,
    height: THUMB,
    borderWidth: 2,
    borderColor: Colors.brandA,
    borderRadius: THUMB / 2,
    backgroundColor: Colors.white500,
  },
});
