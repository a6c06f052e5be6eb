/*
 * Gives both suggestion tabs the same paged list, with a strip on top, an empty state and an end
 * mark. The tabs differ in their rows, separator and empty label. Rows are prepared up to one
 * screen height beyond the visible part.
 */
import type {ListRenderItem} from '@shopify/flash-list';
import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {EmptyList, ListEnd} from '@/components/elements';
import {PagedList} from '@/components/lists/PagedList';
import type {PagedListState} from '@/components/lists/pagedListState';
import {Colors} from '@/theme';
import {Dimens} from '@/utils/scaling';

type SuggestionListProps<Item> = {
  list: PagedListState<Item>;
  renderItem: ListRenderItem<Item>;
  /**
   * The people tab leaves this out, as its rows draw their own bottom border.
   */
  separator?: ComponentType;
  emptyLabel: string;
};

/** The look that the lists of both tabs share. */
export const SuggestionList = <Item,>({
  list,
  renderItem,
  separator,
  emptyLabel,
}: SuggestionListProps<Item>) => (
  <PagedList
    list={list}
    renderItem={renderItem}
    ItemSeparatorComponent={separator}
    ListHeaderComponent={Strip}
    empty={<EmptyList type="user" label={emptyLabel} />}
    end={<ListEnd />}
    drawDistance={Dimens.height}
  />
);

const Strip = () => <View style={styles.strip} />;

const styles = StyleSheet.create({strip: {height: 6, backgroundColor: Colors.ink50}});
