// Draws a paged list with all its states: first load, empty, failed, a further page, and its end.
import type {FlashListProps, FlashListRef} from '@shopify/flash-list';
import type {ReactElement, Ref} from 'react';
import {StyleSheet} from 'react-native';
import {ownId} from '@/api/paging';
import {BottomInset} from '@/components/elements/BottomInset';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {LoadFailed, LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {FlashList} from './FlashList';
import {PullToRefresh} from './PullToRefresh';
import type {PagedListState} from './pagedListState';

/** Every other prop is the list's own, such as `numColumns` and `ListHeaderComponent`. */
type PagedListProps<Item> = Omit<FlashListProps<Item>, 'data'> & {
  list: PagedListState<unknown>;
  /** The rows, where they are not simply the items of the list. */
  data?: readonly Item[];
  /** Stands under the header while the first page loads; a spinner unless given. */
  loading?: ReactElement | null;
  empty?: ReactElement | null;
  /** Stands under the last row while a further page loads; a spinner unless given. */
  loadingMore?: ReactElement | null;
  /** Stands under the last row of the last page, such as `<ListEnd />`. */
  end?: ReactElement | null;
  canRefresh?: boolean;
  /** Called on a pull, beside the list's own refresh. */
  onRefresh?: () => void;
  ref?: Ref<FlashListRef<Item>>;
  /** Draws another list in place of the plain one, such as one that reports what is seen. */
  renderList?: (props: FlashListProps<Item> & {ref?: Ref<FlashListRef<Item>>}) => ReactElement;
} & ({list: PagedListState<Item>} | {data: readonly Item[]});

const keyOf = (item: unknown, index: number) => String(ownId(item) ?? `row-${index}`);

export function PagedList<Item>({
  list,
  data = list.items as Item[],
  loading = <ProgressBar style={styles.loading} />,
  empty = <EmptyList />,
  loadingMore = <ProgressBar style={styles.more} />,
  end = null,
  canRefresh = true,
  onRefresh,
  renderList = props => <FlashList {...props} />,
  ...listProps
}: PagedListProps<Item>) {
  function inPlaceOfRows() {
    if (list.isLoading) return loading;
    if (list.hasFailed) return <LoadFailed onRetry={list.retry} />;
    return list.isRefreshing && !list.hasEnded ? null : empty;
  }
  function underRows() {
    if (data.length === 0) return null;
    if (list.isLoadingMore) return loadingMore;
    if (list.hasFailed) return <LoadFailedRow onRetry={list.retry} />;
    // The room of the spinner is kept, so that it comes up in view.
    if (!list.hasEnded) return <ProgressBar loading={false} style={styles.more} />;
    return (
      <>
        {end}
        <BottomInset />
      </>
    );
  }
  function refresh() {
    list.refresh();
    onRefresh?.();
  }
  // Rows that are made anew at each drawing would ask for a failed page again and again.
  const waitsForRetry = list.hasFailed && data !== list.items;

  return renderList({
    data,
    keyExtractor: keyOf,
    ListEmptyComponent: inPlaceOfRows(),
    ListFooterComponent: underRows(),
    refreshControl: canRefresh ? (
      <PullToRefresh refreshing={list.isRefreshing} onRefresh={refresh} />
    ) : undefined,
    onEndReached: waitsForRetry ? undefined : list.loadMore,
    onEndReachedThreshold: 0.5,
    keyboardShouldPersistTaps: 'handled',
    ...listProps,
  });
}

const styles = StyleSheet.create({loading: {height: 240}, more: {height: 60}});
