/*
 * Shows how long a video has played, from a position that changes outside React. A reaction turns
 * the position into whole seconds and passes them to the state, from which the text is made.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {type SharedValue, useAnimatedReaction} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {Colors, Typography} from '@/theme';
import {twoDigits} from '@/utils/timing';

/** Minutes and seconds; an hour is 60 minutes. */
export const formatTimeDuration = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${twoDigits(seconds % 60)}`;

/** The time that has played, from the position in milliseconds. */
export function PlayControl({progress}: {progress: SharedValue<number>}) {
  const [seconds, setSeconds] = useState(0);
  // The reaction runs on the UI thread, so the state has to be set by way of `scheduleOnRN`. Only
  // a changed second is passed on, which spares a render for each move of the position. 75400 ms
  // rounds to 75 and shows as 1:15.
  useAnimatedReaction(
    () => Math.round(progress.value / 1000),
    (now, before) => {
      if (now !== before) scheduleOnRN(setSeconds, now);
    },
  );
  return (
    <View style={styles.row}>
      <Text style={styles.time}>{formatTimeDuration(seconds)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 48,
    paddingRight: 16,
    alignItems: 'flex-end',
    justifyContent: 'center',
    backgroundColor: Colors.black,
  },
  time: {...Typography['16r'], color: Colors.white500},
});
