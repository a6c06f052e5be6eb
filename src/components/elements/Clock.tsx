import {useEffect, useRef, useState} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {textBold} from '@/theme';
import {twoDigits} from '@/utils/timing';

type ClockProps = {
  /** Whole minutes; taken once, when the clock is first shown. */
  time?: number;
  onTimeout?: () => void;
  paused?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The countdown of timed tests. */
export function Clock({time, onTimeout, paused = false, style, textStyle}: ClockProps) {
  const [seconds, setSeconds] = useState((time ?? 0) * 60);
  const [isTimed] = useState(seconds > 0);
  const latest = useRef({onTimeout, paused});
  useEffect(() => {
    latest.current = {onTimeout, paused};
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: counts down from the first value
  useEffect(() => {
    if (!isTimed) return;
    let remaining = seconds;
    const ticker = setInterval(() => {
      if (latest.current.paused) return;
      remaining -= 1;
      setSeconds(remaining);
      if (remaining > 0) return;
      clearInterval(ticker);
      latest.current.onTimeout?.();
    }, 1000);
    return () => clearInterval(ticker);
  }, [isTimed]);

  if (!isTimed) return null;
  return (
    <View style={[styles.row, style]}>
      <Text role="timer" style={[styles.text, textStyle]}>
        {twoDigits(Math.floor(seconds / 60))} : {twoDigits(seconds % 60)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  text: {...textBold, marginLeft: 8, fontVariant: ['tabular-nums']},
});
