/*
 * Draws a thin progress bar: a rounded track that clips a left-to-right gradient, whose width is
 * the given percentage of the track, so 40 fills two fifths. Screen readers skip it, as it is
 * decoration.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/theme';

type CompletionBarProps = {percent: number; colors?: readonly [string, string]};

export const CompletionBar = ({
  percent,
  colors = [Colors.primaryB200, Colors.primaryA500],
}: CompletionBarProps) => (
  <View aria-hidden style={styles.track}>
    <LinearGradient
      colors={colors}
      start={{x: 0, y: 0}}
      end={{x: 1, y: 0}}
      style={[styles.filled, {width: `${percent}%`}]}
    />
  </View>
);

const styles = StyleSheet.create({
  track: {height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: Colors.black200},
  filled: {height: 6, borderRadius: 3},
});
