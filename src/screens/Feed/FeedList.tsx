// What the two feeds have in common: one long list with its signs of loading, which reports what has
// been seen and goes back to its top when the home tab is pressed again.
import type {FlashListRef, ListRenderItem} from '@shopify/flash-list';
import {type ReactElement, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useShownPosts} from '@/api/posts/hidden';
import {VectorAnimation} from '@/components/elements/VectorAnimation';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {PostsUploading} from '@/components/feed/PostsUploading';
import {PagedList} from '@/components/lists/PagedList';
import type {PagedListState} from '@/components/lists/pagedListState';
import {useRecheck} from '@/components/lists/tracked/useRecheck';
import {UnhurriedScrollView} from '@/components/lists/UnhurriedScrollView';
import {Animations} from '@/theme/animations';
import {type DisplayedRow, isPost} from './displayedRows';
import type {useImpressions} from './useImpressions';
import {useScrollToTop} from './useScrollToTop';

type FeedListProps = {
  componentId: string;
  /** Which of the home tab's feeds it is. */
  tab: number;
  feed: PagedListState<unknown> & {rows: readonly DisplayedRow[]};
  viewabilityPairs: ReturnType<typeof useImpressions>['pairs'];
  renderItem: ListRenderItem<DisplayedRow>;
  header: ReactElement | null;
};

/** A row is drawn into one that showed the same kind of content before. */
function kindOf(row: DisplayedRow) {
  if (row.type !== 'normalPost') return row.type;
  return row.data.images?.length ? 'photoPost' : 'textPost';
}

const readAtOf = (rows: readonly DisplayedRow[]) =>
  rows.flatMap(row => (row.type === 'normalPost' ? [row.data] : []))[0]?.readAt;

export function FeedList({
  componentId,
  tab,
  feed,
  viewabilityPairs,
  renderItem,
  header,
}: FeedListProps) {
  const list = useRef<FlashListRef<DisplayedRow>>(null);
  useScrollToTop(list, {componentId, tab});
  const rows = useShownPosts(feed.rows, (row: DisplayedRow) =>
    isPost(row) ? row.data : undefined,
  );
  useRecheck(list, rows);

  return (
    <>
      <PagedList
        ref={list}
        list={feed}
        data={rows}
        renderScrollComponent={UnhurriedScrollView}
        renderItem={renderItem}
        keyExtractor={({type, id}) => `${type}-${id}`}
        getItemType={kindOf}
        ItemSeparatorComponent={ItemSeparator}
        ListHeaderComponent={
          <>
            {header}
            <PostsUploading listReadAt={readAtOf(feed.rows)} />
          </>
        }
        loading={null}
        empty={null}
        loadingMore={<Footer isLoading />}
        end={<Footer isLoading={false} />}
        onEndReachedThreshold={0.2}
        scrollEventThrottle={16}
        viewabilityConfigCallbackPairs={viewabilityPairs}
      />
      {feed.isLoading && (
        <View role="status" aria-label="Đang tải" style={styles.overlay}>
          <VectorAnimation source={Animations.LOADING_PINK} style={styles.animation} />
        </View>
      )}
    </>
  );
}

const Footer = ({isLoading}: {isLoading: boolean}) => (
  <View style={styles.footer}>
    {isLoading && (
      <View role="status" aria-label="Đang tải">
        <VectorAnimation source={Animations.LOADING_PINK} style={styles.animation} />
      </View>
    )}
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
