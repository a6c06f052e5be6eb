// What the two feeds have in common: one long list with its signs of loading, which reports what has
// been seen and goes back to its top when the home tab is pressed again.
import {FlashList, type FlashListRef, type ListRenderItem} from '@shopify/flash-list';
import {type ReactElement, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useRecheck} from '@/analytics/lists/useRecheck';
import {VectorAnimation} from '@/components/elements/VectorAnimation';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {PullToRefresh} from '@/components/lists/PullToRefresh';
import {UnhurriedScrollView} from '@/components/lists/UnhurriedScrollView';
import {Animations} from '@/theme/animations';
import type {DisplayedRow} from './displayedRows';
import type {Activity} from './useFeedPages';
import type {useImpressions} from './useImpressions';
import {useScrollToTop} from './useScrollToTop';

type FeedListProps = {
  componentId: string;
  /** Which of the home tab's feeds it is. */
  tab: number;
  feed: {
    rows: readonly DisplayedRow[];
    activity: Activity;
    refresh: () => void;
    loadMore: () => void;
  };
  viewabilityPairs: ReturnType<typeof useImpressions>['pairs'];
  renderItem: ListRenderItem<DisplayedRow>;
  header: ReactElement | null;
};

/** A row is drawn into one that showed the same kind of content before. */
function kindOf(row: DisplayedRow) {
  if (row.type !== 'normalPost') return row.type;
  return row.data.images?.length ? 'photoPost' : 'textPost';
}

export function FeedList({
  componentId,
  tab,
  feed: {rows, activity, refresh, loadMore},
  viewabilityPairs,
  renderItem,
  header,
}: FeedListProps) {
  const list = useRef<FlashListRef<DisplayedRow>>(null);
  useScrollToTop(list, {componentId, tab});
  useRecheck(list, rows);

  return (
    <>
      <FlashList
        ref={list}
        data={rows}
        renderScrollComponent={UnhurriedScrollView}
        renderItem={renderItem}
        keyExtractor={({type, id}) => `${type}-${id}`}
        getItemType={kindOf}
        ItemSeparatorComponent={ItemSeparator}
        ListHeaderComponent={header}
        ListFooterComponent={<Footer isLoading={activity === 'loadingMore'} />}
        refreshControl={
          <PullToRefresh refreshing={activity === 'refreshing'} onRefresh={refresh} />
        }
        onEndReached={loadMore}
        onEndReachedThreshold={0.2}
        scrollEventThrottle={16}
        viewabilityConfigCallbackPairs={viewabilityPairs}
      />
      {activity === 'loading' && (
        <View role="status" aria-label="Đang tải" style={styles.overlay}>
          <VectorAnimation source={Animations.LOADING_PINK} style={styles.animation} />
        </View>
      )}
    </>
  );
}

const Footer = ({isLoading}: {isLoading: boolean}) => (
  <View style={styles.footer}>
    {isLoading && <VectorAnimation source={Animations.LOADING_PINK} style={styles.animation} />}
  </View>
);

const styles = StyleSheet.create({
  footer: {height: 80, alignItems: 'center', justifyContent: 'center'},
  animation: {width: 100, height: 100},
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
