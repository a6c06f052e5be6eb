// A paged list of products that reports which of them the user has seen.
import type {FlashListProps, FlashListRef} from '@shopify/flash-list';
import type {ReactElement, Ref} from 'react';
import type {ProductRecord} from '@/api/shop/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {ListEnd} from '@/components/elements/ListEnd';
import {PagedList} from '@/components/lists/PagedList';
import type {PagedListState} from '@/components/lists/pagedListState';
import {useProductImpressions} from '@/components/lists/tracked/withProductImpression';
import {UnhurriedScrollView} from '@/components/lists/UnhurriedScrollView';
import {type ListItemTraits, NO_TRAITS} from './selection';

export type ProductListProps = Omit<FlashListProps<ProductRecord>, 'data' | 'onRefresh'> & {
  list: PagedListState<ProductRecord>;
  /** With the traits it names the list in events, as they are when the list is created. */
  listName: string;
  traits?: ListItemTraits;
  /** Added to the reported position of every product. */
  extraPosition?: number;
  /** Shows when there are no products. */
  emptyText?: string;
  empty?: ReactElement | null;
  loading?: ReactElement | null;
  end?: ReactElement | null;
  canRefresh?: boolean;
  ref?: Ref<FlashListRef<ProductRecord>>;
};

/** Products that come in place of others are shown from where the list stands. */
const STAYS_IN_PLACE = {disabled: true};

export function ProductList({
  list,
  listName,
  traits = NO_TRAITS,
  extraPosition,
  emptyText,
  ref,
  ...props
}: ProductListProps) {
  const tracking = useProductImpressions({data: list.items, listName, traits, extraPosition, ref});
  return (
    <PagedList
      list={list}
      empty={emptyText ? <EmptyList type="product" label={emptyText} /> : null}
      end={<ListEnd />}
      canRefresh={false}
      showsVerticalScrollIndicator={false}
      renderScrollComponent={UnhurriedScrollView}
      maintainVisibleContentPosition={STAYS_IN_PLACE}
      {...props}
      {...tracking}
    />
  );
}
