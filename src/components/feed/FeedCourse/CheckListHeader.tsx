/*
 * Shows how far the practices have come, once as a count and once as a bar. The two are fed
 * separately: the count comes from plain props and changes with a render, while the bar follows a
 * shared value that the parent can animate. Nothing here derives one from the other, so the parent
 * has to keep them in step.
 */
import {Image} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {Colors, Typography} from '@/theme';

type CheckListHeaderProps = {
  numberPractices: number;
  numberPracticeCompleted: number;
  /** The filled part of the bar, from 0 to 1. */
  progress: SharedValue<number>;
};

export function CheckListHeader({
  numberPractices,
  numberPracticeCompleted,
  progress,
}: CheckListHeaderProps) {
  // Reanimated updates this style when the shared value changes, without rendering the component
  // again; 0.6 becomes a width of 60%.
  const filled = useAnimatedStyle(() => ({width: `${progress.value * 100}%`}));
  return (
    <View style={styles.row}>
      <Image source={require('@assets/icons/practice/IconMother.webp')} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.title}>Thực hành cùng con</Text>
        <View style={styles.progress}>
          <Text style={styles.count}>
            Đã hoàn thành: {numberPracticeCompleted}/{numberPractices} bài
          </Text>
          <View style={styles.bar}>
            <Animated.View style={[styles.filled, filled]} />
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * The bar takes the width that the count leaves over, and the filled part is a percentage of that.
 * Its hidden overflow keeps the fill within the rounded ends.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, gap: 8},
  icon: {width: 48, height: 48},
  texts: {flex: 1},
  title: {...Typography['20b'], color: Colors.primaryA500},
  progress: {flexDirection: 'row', alignItems: 'center', gap: 8},
  count: {...Typography['12r'], color: Colors.ink900},
  bar: {flex: 1, height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: Colors.ink50},
  filled: {height: '100%', borderRadius: 4, backgroundColor: Colors.primaryB300},
});
