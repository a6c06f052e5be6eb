/*
 * Lets the user pick a day from a horizontal list or jump back with the button at its right edge.
 * The selection is owned by the parent: a press calls `onPressItem`, and the new `active` comes
 * back as a prop. Scrolling is done here, by index, and relies on tabs of equal width. The day
 * that was active at mounting is kept as the one the button returns to, so the parent has to
 * change the key to replace it.
 */
import {useRef, useState} from 'react';
import {
  FlatList,
  type StyleProp,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {useDidMountEffect} from '@/components/hooks/useDidMountEffect';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';
import {PregnantAssistantTabItem} from './PregnantAssistantTabItem';
import type {CourseDay} from './types';

type PregnantAssistantTabProps = {
  data?: CourseDay[];
  active?: CourseDay;
  onPressItem: (day: CourseDay) => void;
  /** The style of every tab. */
  itemStyle?: StyleProp<ViewStyle>;
  todayStyle?: StyleProp<ViewStyle>;
};

/** The days of a course in a row; the selected one stands in the middle. */
export function PregnantAssistantTab({
  data = [],
  active,
  onPressItem,
  itemStyle,
  todayStyle,
}: PregnantAssistantTabProps) {
  // Three tabs fill the window: 138 each at a width of 414.
  const length = useWindowDimensions().width / 3;
  const list = useRef<FlatList<CourseDay>>(null);
  // The initial value is taken once; later changes of `active` leave it alone.
  const [today] = useState(active);

  // Gives -1 when there is no day or the list lacks it, so callers have to handle that.
  const indexOf = (day?: CourseDay) => data.findIndex(({id}) => id === day?.id);
  // The list's leading padding is one tab wide, so an offset of `length * index` puts that tab in
  // the middle third. Tab 2 starts at 138 + 276 and, scrolled by 276, stands at 138.
  const scrollTo = (index: number) =>
    list.current?.scrollToOffset({offset: length * index, animated: true});
  // A new list may move the selected day to another index. A change of `active` alone doesn't
  // scroll; the press handlers do that themselves.
  useDidMountEffect(() => {
    scrollTo(Math.max(indexOf(active), 0));
  }, [data]);

  // If the remembered day is no longer in the list, the scroll is skipped but the day is still
  // handed to the parent.
  const pressToday = usePressDebounce(() => {
    if (!today) return;
    const index = indexOf(today);
    if (index >= 0) scrollTo(index);
    onPressItem(today);
  });

  // `getItemLayout` lets the list start at the selected day without measuring the tabs before it.
  // Its `length` has to equal the width given to each tab, or the scroll positions would drift.
  return (
    <View>
      <FlatList
        ref={list}
        role="tablist"
        data={data}
        extraData={active?.id}
        keyExtractor={({id}) => id}
        horizontal
        showsHorizontalScrollIndicator={false}
        // Room for the first and the last tab to stand in the middle too.
        contentContainerStyle={{paddingHorizontal: length}}
        getItemLayout={(_days, index) => ({length, offset: length * index, index})}
        initialScrollIndex={Math.max(indexOf(active), 0)}
        initialNumToRender={5}
        windowSize={5}
        renderItem={({item, index}) => (
          <PregnantAssistantTabItem
            data={item}
            index={index}
            active={item.id === active?.id}
            itemStyle={[{width: length}, itemStyle]}
            onPress={(day, position) => {
              onPressItem(day);
              scrollTo(position);
            }}
          />
        )}
      />
      <Touchable onPress={() => pressToday()} style={[styles.today, todayStyle]}>
        <Text style={styles.todayText}>Hôm{'\n'}nay</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  today: {
    position: 'absolute',
    right: 0,
    top: 0,
    width: 42,
    minHeight: 32,
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: '#E7E9CF',
    alignItems: 'center',
    justifyContent: 'center',
  },
  todayText: {
    ...Typography['12m'],
    fontSize: 11,
    lineHeight: 13,
    textAlign: 'center',
    color: Colors.ink900,
  },
});
