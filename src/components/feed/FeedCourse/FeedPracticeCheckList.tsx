// The practices that go with today's: how many are done, the first two of them, and the way to all.
import {useEffect, useRef, useState} from 'react';
import {FlatList, StyleSheet, Text, View, type ViewToken} from 'react-native';
import {useSharedValue, withTiming} from 'react-native-reanimated';
import type {RecommendedPractice} from '@/api/practice/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {leftToPage} from '@/components/lists/leftToPage';
import {directToCourseListing} from '@/navigation/routing';
import {Colors, Typography} from '@/theme';
import {CheckListHeader} from './CheckListHeader';
import {PracticeItem} from './PracticeItem';
import {reportPractice} from './reports';
import {useSuggestedPractices} from './useSuggestedPractices';

/**
 * The practiceId is that of the practice the suggestions are fetched for, not of one in the list;
 * it also goes to the full listing when that is opened.
 */
type FeedPracticeCheckListProps = {
  practiceId: number;
  courseStatus?: number | null;
  courseType: number;
  courseId: number;
};

const SHOWN = 2;
/**
 * An item counts as seen once half of it has been visible for one second, even if the user has not
 * scrolled. The object stands outside the component because a FlatList does not accept a changed
 * viewability configuration after mounting.
 */
const HALF_FOR_A_SECOND = {
  itemVisiblePercentThreshold: 50,
  minimumViewTime: 1000,
  waitForInteraction: false,
};

export function FeedPracticeCheckList({
  practiceId,
  courseStatus,
  courseType,
  courseId,
}: FeedPracticeCheckListProps) {
  const practices = useSuggestedPractices(practiceId);
  // The count covers the whole list, not just the two tiles that are shown, so the header may say
  // 3 of 5 while only two practices are visible.
  const completed = practices.filter(({isCompleted}) => isCompleted === 1).length;

  // A fraction from 0 to 1 that the header receives as a shared value. With 2 of 5 done it moves
  // to 0.4; an empty list gives 0 instead of dividing by zero. The effect depends on the two
  // counts, so a new array with equal counts does not restart the animation.
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withTiming(practices.length > 0 ? completed / practices.length : 0);
  }, [progress, practices.length, completed]);

  const report = (event: Parameters<typeof reportPractice>[0], id: number) =>
    reportPractice(event, {practiceId: id, courseId, courseStatus, boxName: 'feed_check_list'});
  // The viewability handler is created once and would otherwise keep the course and status of the
  // first render. It goes through this ref, which is refreshed after every render. The click
  // handler below needs no such detour, since it is made anew each time.
  const latestReport = useRef(report);
  useEffect(() => {
    latestReport.current = report;
  });

  // A list takes no other handler once it is there.
  const [onViewableItemsChanged] = useState(() => {
    // The set belongs to the one handler, so a practice is reported as seen at most once per
    // mount, however often it scrolls in and out of view.
    const seen = new Set<number>();
    return ({viewableItems}: {viewableItems: ViewToken<RecommendedPractice>[]}) => {
      for (const {item} of viewableItems) {
        if (seen.has(item.practiceId)) continue;
        seen.add(item.practiceId);
        latestReport.current('practice_item_impression', item.practiceId);
      }
    };
  });

  const openAll = usePressDebounce(() =>
    directToCourseListing(courseId, courseType, practiceId, courseStatus ?? undefined),
  );

  return (
    <View style={styles.block}>
      <CheckListHeader
        numberPractices={practices.length}
        numberPracticeCompleted={completed}
        progress={progress}
      />
      <FlatList
        data={practices.slice(0, SHOWN)}
        keyExtractor={practice => String(practice.practiceId)}
        numColumns={2}
        {...leftToPage}
        bounces={false}
        showsVerticalScrollIndicator={false}
        viewabilityConfig={HALF_FOR_A_SECOND}
        onViewableItemsChanged={onViewableItemsChanged}
        renderItem={({item}) => (
          <PracticeItem
            data={item}
            courseStatus={courseStatus}
            courseId={courseId}
            isCompleted={item.isCompleted === 1}
            onPressItem={id => report('practice_item_click', id)}
          />
        )}
      />
      <Touchable onPress={() => openAll()} style={styles.all}>
        <Text style={styles.allText}>Xem thêm</Text>
        <FontIcon name="ic-chevron-right" size={20} color={Colors.primaryA500} />
      </Touchable>
    </View>
  );
}

/**
 * The block has no side padding, because the tiles bring their own margins and compute their width
 * from the full window.
 */
const styles = StyleSheet.create({
  block: {paddingTop: 4},
  all: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 48},
  allText: {...Typography['16m'], color: Colors.primaryA500},
});
