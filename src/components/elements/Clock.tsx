/*
 * Counts down from a number of minutes and reports when none are left. The effect ticks while time
 * remains and nothing pauses it; its cleanup stores the milliseconds left, from which the next run
 * works out a new end.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {textBold} from '@/theme';
import {twoDigits} from '@/utils/timing';

type ClockProps = {
  /** Minutes; taken once, when the clock is first shown. */
  time?: number;
  onTimeout?: () => void;
  paused?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The countdown of timed tests. */
export function Clock({time, onTimeout, paused = false, style, textStyle}: ClockProps) {
  const [seconds, setSeconds] = useState(Math.round((time ?? 0) * 60));
  // Fixed at the first render: a clock that has run down stays on screen at zero, while one that
  // never had a time draws nothing.
  const [isTimed] = useState(seconds > 0);
  // Kept finer than the seconds shown: a pause 2.4 seconds into a minute leaves 57600, not a
  // rounded 58000.
  const millisecondsLeft = useRef(seconds * 1000);
  // Calls the latest `onTimeout` without making it a dependency, so a new handler doesn't restart
  // the ticker.
  const timeOut = useEffectEvent(() => onTimeout?.());
  const isRunning = seconds > 0 && !paused;

  // It counts against the time of its end, since timers stand still in the background.
  useEffect(() => {
    if (!isRunning) return;
    const endsAt = Date.now() + millisecondsLeft.current;
    const ticker = setInterval(() => {
      // The end may be long past at the first tick after the background; the time left is then 0,
      // not negative.
      const left = Math.max(0, Math.round((endsAt - Date.now()) / 1000));
      setSeconds(left);
      if (left > 0) return;
      clearInterval(ticker);
      timeOut();
    }, 1000);
    return () => {
      clearInterval(ticker);
      millisecondsLeft.current = endsAt - Date.now();
    };
  }, [isRunning]);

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
