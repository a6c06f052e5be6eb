// The thin bar on which a player shows its position and takes a new one.
import {useEffect, useRef, useState} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {Typography} from '@/theme';
import {RangeInput} from './RangeInput';
import {THUMB_RADIUS} from './types';

type SeekBarProps = {
  value: number;
  maximum: number;
  step?: number;
  /** Up to where the video is loaded. */
  buffered?: number;
  /**
   * Puts a position into words for the bubble and for screen readers; it is called with the
   * maximum as well.
   */
  describe: (value: number) => string;
  /**
   * Without `thumb` the thumb takes the colour of the played part; without `bubble` no bubble
   * appears during a drag.
   */
  colors: {played: string; remaining: string; buffered?: string; thumb?: string; bubble?: string};
  height?: number;
  reach?: {top: number; bottom: number};
  /** From 0, no thumb, to 1. */
  thumbScale?: SharedValue<number>;
  onStart?: () => void;
  onChange?: (value: number) => void;
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** About the time between two reports of the position, so the bar moves without a halt. */
const STEP = {duration: 250, easing: Easing.linear};
const REACH = {top: 16, bottom: 16};

export function SeekBar({
  value,
  maximum,
  step,
  buffered = 0,
  describe,
  colors,
  height = 2,
  reach = REACH,
  thumbScale,
  onStart,
  onChange,
  onEnd,
  style,
}: SeekBarProps) {
  const [isDragged, setIsDragged] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  /** Holds until the player reports a new position of its own. */
  const [chosen, setChosen] = useState<{value: number; over: number}>();
  // Tells the next run of the effect to set the position directly instead of gliding. It starts
  // true so that the bar doesn't run up from its first place, and is a ref because changing it
  // needs no new render.
  const jumps = useRef(true);
  // `over` is the position reported when the choice was made. If 50 is chosen while the player
  // reports 20, the bar stays at 50 after release until the report differs from 20. During a drag
  // the choice wins whatever is reported.
  const shown = chosen && (isDragged || chosen.over === value) ? chosen.value : value;
  // A maximum of 0, before the length is known, gives 0 instead of a division by zero, and a value
  // past the end stops at 1. 30 of 120 gives 0.25.
  const part = maximum > 0 ? Math.min(1, shown / maximum) : 0;
  const loadedPart = maximum > 0 ? Math.min(1, buffered / maximum) : 0;

  const position = useSharedValue(part);
  useEffect(() => {
    position.value = jumps.current ? part : withTiming(part, STEP);
    // Updated after its use above, so the run caused by letting go still jumps, and later reports
    // glide.
    jumps.current = isDragged;
  }, [part, isDragged, position]);

  const played = useAnimatedStyle(() => ({width: `${position.value * 100}%`}));
  // Focus or a drag overrides thumbScale, so a thumb scaled to 0 becomes visible while it is being
  // used.
  const thumb = useAnimatedStyle(() => ({
    left: `${position.value * 100}%`,
    transform: [{scale: isFocused || isDragged ? 1.25 : (thumbScale?.value ?? 1)}],
  }));
  const bubble = useAnimatedStyle(() => ({left: `${position.value * 100}%`}));

  return (
    <View style={[styles.bar, {height}, style]}>
      <View style={[styles.track, {backgroundColor: colors.remaining}]}>
        <View
          style={[styles.part, {width: `${loadedPart * 100}%`, backgroundColor: colors.buffered}]}
        />
        <Animated.View style={[styles.part, {backgroundColor: colors.played}, played]} />
      </View>
      <Animated.View
        style={[
          styles.thumb,
          {backgroundColor: colors.thumb ?? colors.played, marginTop: height / 2 - THUMB_RADIUS},
          isFocused && styles.focused,
          thumb,
        ]}
      />
      {isDragged && colors.bubble ? (
        <Animated.View style={[styles.bubble, {backgroundColor: colors.bubble}, bubble]}>
          <Text allowFontScaling={false} style={styles.bubbleText}>
            {describe(shown)}
          </Text>
        </Animated.View>
      ) : null}
      <RangeInput
        value={shown}
        maximum={maximum}
        step={step}
        label="Vị trí phát"
        valueText={`${describe(shown)} / ${describe(maximum)}`}
        reach={reach}
        onStart={() => {
          setIsDragged(true);
          // Drops an older choice, so the drag starts from the reported value. RangeInput must
          // call onStart before the first onChange, or the new choice would be lost here.
          setChosen(undefined);
          onStart?.();
        }}
        onChange={next => {
          // A change can also come without a drag, from the keyboard or a screen reader, and
          // should jump just the same.
          jumps.current = true;
          setChosen({value: next, over: value});
          onChange?.(next);
        }}
        onEnd={() => {
          setIsDragged(false);
          onEnd?.();
        }}
        onFocus={setIsFocused}
      />
    </View>
  );
}

/**
 * Needed as a number because half of it, as a negative margin, centres the bubble on the position.
 */
const BUBBLE_WIDTH = 52;

const styles = StyleSheet.create({
  bar: {justifyContent: 'center'},
  track: {height: 2, borderRadius: 1, overflow: 'hidden'},
  part: {position: 'absolute', left: 0, top: 0, bottom: 0},
  thumb: {
    position: 'absolute',
    top: 0,
    width: 2 * THUMB_RADIUS,
    height: 2 * THUMB_RADIUS,
    marginLeft: -THUMB_RADIUS,
    borderRadius: THUMB_RADIUS,
  },
  focused: {borderWidth: 2, borderColor: '#FFFFFF'},
  bubble: {
    position: 'absolute',
    bottom: 20,
    width: BUBBLE_WIDTH,
    marginLeft: -BUBBLE_WIDTH / 2,
    paddingVertical: 4,
    borderRadius: 4,
    alignItems: 'center',
  },
  bubbleText: {...Typography['12m'], color: '#FFFFFF'},
});
