// The three orders in which a category or a landing page lists its products.
import type {ListingOrder} from '@/api/shop/queries';

export type PriceDirection = 'product_price|asc' | 'product_price|desc';

export const CHEAPEST_FIRST: PriceDirection = 'product_price|asc';

export const SORT_TABS = [
  {key: '0', title: 'Bán chạy'},
  {key: '1', title: 'Mới nhất'},
  {key: '2', title: 'Giá'},
];
export const PRICE_TAB = 2;

export const reversed = (direction: PriceDirection): PriceDirection =>
  direction === CHEAPEST_FIRST ? 'product_price|desc' : CHEAPEST_FIRST;

/** `tabName` names the order in events. */
export function orderOf(
  index: number,
  direction: PriceDirection,
): ListingOrder & {tabName: string} {
  const tabName = SORT_TABS[index]?.title ?? '';
  if (index === 0) return {tabName, sortType: 'best-seller', querySort: {position: 'desc'}};
  if (index === 1) return {tabName, sortType: 'newest', querySort: {created_at: 'desc'}};
  return {
    tabName: direction.replace('product_price', tabName),
    sortType: direction,
    querySort: {product_price: direction === CHEAPEST_FIRST ? 'asc' : 'desc'},
  };
}
