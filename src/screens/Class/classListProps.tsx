import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {PAGE_SIZE} from '@/api/paging';
import {EmptyList} from '@/components/elements/EmptyList';
import {ListEnd} from '@/components/elements/ListEnd';
import {ProgressBar} from '@/components/elements/ProgressBar';
import type {PagedListState} from '@/components/lists/pagedListState';

/** How the posts and the members of a class load and end. */
export const classListProps = <Item,>(
  list: PagedListState<Item>,
  empty: ComponentProps<typeof EmptyList>,
) => ({
  list: {
    ...list,
    refresh: async () => (list.isLoading || list.isRefreshing ? undefined : list.refresh()),
  },
  loading: <ProgressBar style={styles.loading} />,
  empty: <EmptyList {...empty} style={styles.empty} />,
  // Only a short page gets the end line.
  end: list.items.length % PAGE_SIZE > 0 ? <ListEnd /> : null,
});

const styles = StyleSheet.create({loading: {height: 150}, empty: {minHeight: 600}});
