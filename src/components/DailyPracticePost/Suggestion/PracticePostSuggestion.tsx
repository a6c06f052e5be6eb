/*
 * Draws a heading with a progress bar above a horizontal row of practice cards, and reports which
 * cards the user has looked at. One block of data supplies the position, the title, the number
 * done and the practices. Each card gets the course status to work out its lock, and hands its
 * practice back through the select callback when tapped. The ids already reported live in a set
 * that survives renders, so scrolling back to a card does not report it again.
 */
import {type Ref, useRef} from 'react';
import {FlatList, StyleSheet, Text, View, type ViewToken} from 'react-native';
import type {RecommendedPractice, SuggestedPractices} from '@/api/practice/records';
import {listOf} from '@/api/records';
import {DONE_COLOR} from '@/components/course/coursePractice/look';
import {ProgressTrack} from '@/components/course/coursePractice/ProgressTrack';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {Colors, Typography} from '@/theme';
import {SuggestPracticeItem} from './SuggestPracticeItem';

type PracticePostSuggestionProps = {
  /** The row of cards. */
  ref?: Ref<FlatList<RecommendedPractice>>;
  suggestPracticeProgress?: SuggestedPractices | null;
  /**
   * Also given to the list as extraData, because FlatList does not redraw its rows when only a
   * value used inside renderItem has changed.
   */
  courseStatus?: number;
  onSelectPractice?: (practice: RecommendedPractice) => void;
  /** Hears once of each card that the user has seen. */
  logPracticeEvent?: (practiceId: number, trial?: number) => void;
};

/**
 * A card counts as seen when at least half of it has been visible for a second, and only after the
 * user has interacted with the list. FlatList does not allow this config to change after mounting,
 * so it is a constant outside the component.
 */
const SEEN = {itemVisiblePercentThreshold: 50, minimumViewTime: 1000, waitForInteraction: true};

/** The practices that go with the one that is open, and how many of them all are done. */
export function PracticePostSuggestion({
  ref,
  suggestPracticeProgress: block,
  courseStatus,
  onSelectPractice,
  logPracticeEvent,
}: PracticePostSuggestionProps) {
  // The set lasts as long as the component stays mounted; after a remount the same cards are
  // reported again.
  const seen = useRef(new Set<number>()).current;
  const onSeen = useLatestCallback((view: {viewableItems: ViewToken<RecommendedPractice>[]}) => {
    // The list passes all cards that are viewable now, not just the new ones, so the same card can
    // come by many times.
    for (const {item} of view.viewableItems) {
      // The id is remembered even when there is no logger, so one that is supplied later does not
      // hear of cards seen before.
      if (!seen.has(item.practiceId)) logPracticeEvent?.(item.practiceId, item.trial);
      seen.add(item.practiceId);
    }
  });

  const practices = listOf(block?.practices);
  // This return has to stay below the hooks, since React needs the same hooks to run on every
  // render, and the block may arrive after the first one.
  if (!block || practices.length === 0) return null;
  const done = block.numberPracticeCompleted ?? 0;
  // The open practice is not in the list, so it is added here. Two suggestions with one practice
  // done give 1/3 and a bar filled to a third. After the return above, the total is at least 2, so
  // the division is never by zero.
  const total = practices.length + 1;
  // Serves both as the visible text and as the label of the bar.
  const progress = `Đã hoàn thành: ${done}/${total} bài`;
  return (
    <View>
      <View style={styles.header}>
        <Text style={styles.badge}>{`#${block.position ?? ''}`}</Text>
        <View style={styles.texts}>
          <Text role="heading" style={styles.title}>
            {block.title}
          </Text>
          <View style={styles.line}>
            <Text style={styles.progress}>{progress}</Text>
            <ProgressTrack
              ratio={done / total}
              colors={[DONE_COLOR, DONE_COLOR]}
              label={progress}
              style={styles.track}
            />
          </View>
        </View>
      </View>
      <FlatList
        ref={ref}
        horizontal
        data={practices}
        extraData={courseStatus}
        keyExtractor={({practiceId}) => String(practiceId)}
        renderItem={({item}) => (
          <SuggestPracticeItem
            data={item}
            courseStatus={courseStatus}
            onPressItem={onSelectPractice}
          />
        )}
        viewabilityConfig={SEEN}
        onViewableItemsChanged={onSeen}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

/**
 * The badge has a line height and least width of 44 with a radius of 22, so a short position sits
 * in a circle and a longer one stretches it into a pill.
 */
const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16},
  badge: {
    ...Typography['14b'],
    minWidth: 44,
    lineHeight: 44,
    textAlign: 'center',
    overflow: 'hidden',
    borderRadius: 22,
    color: Colors.primaryB500,
    backgroundColor: Colors.primaryB50,
  },
  texts: {flex: 1},
  title: {...Typography['16b'], color: Colors.ink900},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  progress: {...Typography['12r'], color: Colors.ink400},
  track: {flex: 1, height: 6},
  cards: {gap: 8, paddingHorizontal: 16},
});
