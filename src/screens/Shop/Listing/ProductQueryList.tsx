import {memo, useMemo} from 'react';
import type {Listing, ProductFilterRecord} from '@/api/shop/catalogueRecords';
import {listingProducts} from '@/api/shop/queries';
import {useCollapsingList} from '@/components/lists/CollapsingHeader';
import {usePagedQuery} from '@/components/lists/usePagedQuery';
import {ProductGrid} from '@/components/products/ProductGrid';
import {NO_TRAITS} from '@/components/products/selection';
import {useFirstPageOnly} from '../useFirstPageOnly';
import {orderOf, type PriceDirection} from './sortTabs';

type ProductQueryListProps = {
  listing: Listing;
  listId: number;
  listName: string;
  tabIndex: number;
  direction: PriceDirection;
  filters: ProductFilterRecord;
};

/** The grid of one order. */
export const ProductQueryList = memo(function ProductQueryList({
  listing,
  listId,
  listName,
  tabIndex,
  direction,
  filters,
}: ProductQueryListProps) {
  const {tabName, ...order} = orderOf(tabIndex, direction);
  const query = listingProducts(listing, order, filters);
  const list = usePagedQuery(query);
  useFirstPageOnly(query.queryKey);
  const collapsing = useCollapsingList(list.refresh);
  const traits = useMemo(
    () => ({...NO_TRAITS, tab_name: tabName, product_cate_id: listId}),
    [tabName, listId],
  );
  return (
    <ProductGrid
      // Other products are another list, which starts at its top and reports under its own name.
      key={JSON.stringify(query.queryKey)}
      {...collapsing}
      list={list}
      listName={listName}
      traits={traits}
      emptyText="Không có sản phẩm nào trong danh mục này!"
    />
  );
});
