import {FlashList, type ListRenderItem} from '@shopify/flash-list';
import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {EmptyList, ListEnd, ProgressBar} from '@/components/elements';
import {PullToRefresh} from '@/components/lists/PullToRefresh';
import {Colors} from '@/theme';
import {Dimens} from '@/utils/scaling';
import type {usePages} from './usePages';

type SuggestionListProps<Item> = {
  data: readonly Item[];
  isLoading: boolean;
  isRefresh: boolean;
  isLoadMore: boolean;
  pages: ReturnType<typeof usePages>;
  renderItem: ListRenderItem<Item>;
  separator?: ComponentType;
  emptyLabel: string;
};

/** What both tabs have in common: a long list with its signs of loading and of its end. */
export function SuggestionList<Item extends {id: number}>({
  data,
  isLoading,
  isRefresh,
  isLoadMore,
  pages: {noMoreData, onEndReached, refreshList},
  renderItem,
  separator,
  emptyLabel,
}: SuggestionListProps<Item>) {
  if (isLoading) return <ProgressBar />;
  return (
    <FlashList
      data={data}
      renderItem={renderItem}
      // The service may name somebody again on a later page.
      keyExtractor={({id}, index) => `${id}-${index}`}
      ItemSeparatorComponent={separator}
      ListHeaderComponent={Strip}
      ListEmptyComponent={<EmptyList type="user" label={emptyLabel} />}
      ListFooterComponent={
        data.length === 0 ? null : noMoreData ? (
          <ListEnd />
        ) : (
          <ProgressBar loading={isLoadMore} style={styles.more} />
        )
      }
      refreshControl={<PullToRefresh refreshing={isRefresh} onRefresh={refreshList} />}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.5}
      drawDistance={Dimens.height}
    />
  );
}

const Strip = () => <View style={styles.strip} />;

const styles = StyleSheet.create({
  strip: {height: 6, backgroundColor: Colors.ink50},
  more: {height: 60},
});
