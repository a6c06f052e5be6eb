// The sentences of the video. The current one stands at the top, and those after it fade out.
import {LinearGradient} from 'expo-linear-gradient';
import {useCallback, useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {Colors, Typography, theme} from '@/theme';

/**
 * The least height of a row, and also where the fade begins. A current row taller than 62
 * therefore has its lower part under the fade.
 */
const ROW_HEIGHT = 62;

type SubtitleRow = {key: string; en?: string; vi?: string};

export function SubtitleList({rows, current}: {rows: SubtitleRow[]; current: number}) {
  const window = useWindowDimensions();
  const list = useRef<ScrollView>(null);
  // Kept in a ref, so storing a measured height causes no render, and the array stays the same
  // object for showCurrent.
  const heights = useRef<number[]>([]).current;
  // 250 stands in until the first layout reports the real height.
  const [listHeight, setListHeight] = useState(250);

  const showCurrent = useCallback(() => {
    // The offset of the current row is the sum of the heights above it: with heights of 62, 80 and
    // 62, row 2 lies at 142. Rows not yet measured are gaps that reduce skips, so the sum can be
    // too small at first.
    const y = heights.slice(0, current).reduce((sum, height) => sum + height, 0);
    list.current?.scrollTo({y});
  }, [current, heights]);
  // Runs after mounting and whenever the current row changes.
  useEffect(showCurrent, [showCurrent]);

  return (
    <View
      onLayout={({nativeEvent}) => setListHeight(nativeEvent.layout.height)}
      style={styles.area}
    >
      <ScrollView
        ref={list}
        role="list"
        showsVerticalScrollIndicator={false}
        // The last row can reach the top, too.
        contentContainerStyle={{
          paddingBottom: Math.max(window.height / 2, listHeight - ROW_HEIGHT),
        }}
      >
        {rows.map(({key, en, vi}, index) => (
          <View
            key={key}
            role="listitem"
            onLayout={({nativeEvent}) => {
              heights[index] = nativeEvent.layout.height;
              // A row above the current one has just got its height, which moves the target, so
              // the list scrolls again. Heights of the current row and later ones don't enter the
              // sum.
              if (index < current) showCurrent();
            }}
            style={styles.row}
          >
            {en ? <Text style={styles.large}>{en}</Text> : null}
            {vi ? <Text style={en ? styles.small : styles.large}>{vi}</Text> : null}
          </View>
        ))}
      </ScrollView>
      <LinearGradient
        colors={['#FFFFFF87', Colors.white500]}
        style={[styles.fade, {height: listHeight}]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: {flex: 1, overflow: 'hidden'},
  row: {minHeight: ROW_HEIGHT, justifyContent: 'center', paddingVertical: 6, paddingHorizontal: 16},
  large: {...Typography['20b'], color: Colors.ink900},
  small: {...Typography['14r'], color: theme.SECONDARY_TEXT_COLOR},
  fade: {position: 'absolute', top: ROW_HEIGHT, left: 0, right: 0, pointerEvents: 'none'},
});
