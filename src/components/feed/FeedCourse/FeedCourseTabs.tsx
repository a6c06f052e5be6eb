// The lessons as small tabs, with a pointer from the lesson below to the selected one.
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useDerivedValue, withTiming} from 'react-native-reanimated';
import type {CourseLesson} from '@/api/feed/records';
import {LessonTab} from './LessonTab';
import {PagedTabs} from './PagedTabs';
import {Pointer, TAB_SIZE, tabRow} from './Pointer';

export type FeedCourseTabsProps = {
  tabs: CourseLesson[];
  /** −1 when none is selected; the pointer then rests on the first. */
  tabIndex: number;
  onPressTab: (index: number) => () => void;
};

const MOST_IN_A_ROW = 7;

export function FeedCourseTabs(props: FeedCourseTabsProps) {
  if (props.tabs.length === 0) return null;
  return props.tabs.length > MOST_IN_A_ROW ? <PagedTabs {...props} /> : <TabRow {...props} />;
}

function TabRow({tabs, tabIndex, onPressTab}: FeedCourseTabsProps) {
  const {width} = useWindowDimensions();
  const gap = (width - TAB_SIZE * tabs.length) / (tabs.length + 1);
  const offset = gap + Math.max(tabIndex, 0) * (gap + TAB_SIZE);
  const position = useDerivedValue(() => withTiming(offset), [offset]);
  return (
    <View role="tablist" style={[tabRow, styles.even]}>
      <Pointer position={position} />
      {tabs.map(({title}, index) => (
        <LessonTab
          // biome-ignore lint/suspicious/noArrayIndexKey: two lessons may have the same title
          key={`${title}-${index}`}
          title={title}
          isSelected={index === tabIndex}
          onPress={onPressTab(index)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  even: {flexDirection: 'row', justifyContent: 'space-evenly'},
});
