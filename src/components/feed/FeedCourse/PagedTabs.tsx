// More tabs than fit side by side: a list that is turned like pages. The pointer goes along.
import {StyleSheet, View} from 'react-native';
import Animated, {
  useAnimatedRef,
  useDerivedValue,
  useScrollOffset,
  withTiming,
} from 'react-native-reanimated';
import type {CourseLesson} from '@/api/feed/records';
import type {FeedCourseTabsProps} from './FeedCourseTabs';
import {LessonTab} from './LessonTab';
import {Pointer, TAB_SIZE, tabRow} from './Pointer';

/**
 * The margin applies to both sides, so a cell is 40 + 2 * 8 = 56 wide.
 */
const MARGIN = 8;
const CELL = TAB_SIZE + 2 * MARGIN;
const BATCH = 7;
/** So many tabs stand before the selected one when the list opens. */
const BEFORE = 3;

/**
 * A tabIndex of -1 counts as 0 for the pointer and the opening position, while no tab is marked as
 * selected. With tab 5 selected, the list opens at tab 2.
 */
export function PagedTabs({tabs, tabIndex, onPressTab}: FeedCourseTabsProps) {
  const list = useAnimatedRef<Animated.FlatList<CourseLesson>>();
  const scrolled = useScrollOffset(list);
  const selected = Math.max(tabIndex, 0);
  // The selected tab's left edge within the scrolled content: for tab 3 it is 3 * 56 + 8 = 176.
  // Only this part is animated.
  const place = useDerivedValue(() => withTiming(selected * CELL + MARGIN), [selected]);
  // The pointer lies outside the list, so the scroll offset is subtracted: after scrolling by 100,
  // tab 3 is at 76. It follows the scrolling directly, without a render.
  const position = useDerivedValue(() => place.value - scrolled.value);

  return (
    <View role="tablist" style={tabRow}>
      <Pointer position={position} />
      <Animated.FlatList
        ref={list}
        data={tabs}
        keyExtractor={({title}, index) => `${title}-${index}`}
        getItemLayout={(_tabs, index) => ({length: CELL, offset: CELL * index, index})}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        initialScrollIndex={Math.max(selected - BEFORE, 0)}
        initialNumToRender={BATCH}
        maxToRenderPerBatch={BATCH}
        updateCellsBatchingPeriod={20}
        renderItem={({item, index}) => (
          <View style={styles.cell}>
            <LessonTab
              title={item.title}
              isSelected={index === tabIndex}
              onPress={onPressTab(index)}
            />
          </View>
        )}
      />
    </View>
  );
}

/**
 * This margin is part of CELL, which the item layout and the pointer both count with.
 */
const styles = StyleSheet.create({cell: {marginHorizontal: MARGIN}});
