// The rules of a list that the service sends page by page: where the next page lies, when the list
// has ended, and how its pages are joined.
import {infiniteQueryOptions, type QueryKey} from '@tanstack/react-query';
import type {Id} from './records';

/** Where a page lies. Both count from 0; a request takes the one that its endpoint wants. */
export type Place = {offset: number; page: number};

export const FIRST_PLACE: Place = {offset: 0, page: 0};
export const PAGE_SIZE = 20;

export type PagingRules<Item> = {
  /** 20 unless given. */
  pageSize?: number;
  /** Which page is the last one; a short one unless given. */
  endsOn?: 'shortPage' | 'emptyPage' | ((page: Item[], place: Place) => boolean);
  /** The offset moves by the page size, or by the number of items that came. */
  offsetBy?: 'pageSize' | 'received';
};

/** The place after a page, and nothing after the last one. */
export function placeAfter<Item>(
  page: Item[],
  place: Place,
  {pageSize = PAGE_SIZE, endsOn = 'shortPage', offsetBy = 'pageSize'}: PagingRules<Item>,
): Place | undefined {
  const fewest = endsOn === 'emptyPage' ? 1 : pageSize;
  if (typeof endsOn === 'function' ? endsOn(page, place) : page.length < fewest) return undefined;
  const step = offsetBy === 'received' ? page.length : pageSize;
  return {offset: place.offset + step, page: place.page + 1};
}

export type IdOf<Item> = (item: Item) => Id | null | undefined;

export const ownId = (item: unknown) => (item as {id?: Id | null} | null)?.id;

/** Keeps the first of the items that share an id, and all that have none. */
export function withoutRepeats<Item>(items: readonly Item[], idOf: IdOf<Item> = ownId): Item[] {
  const seen = new Set<Id>();
  return items.filter(item => {
    if (item == null) return false;
    const id = idOf(item);
    return id == null || (!seen.has(id) && seen.add(id));
  });
}

/** A page that is no list has failed. */
export function checkedPage<Item>(page: Item[] | null | undefined): Item[] {
  if (!Array.isArray(page)) throw new Error('The page is no list');
  return page;
}

type PagedQuery<Item> = PagingRules<Item> & {
  queryKey: QueryKey;
  load: (place: Place & {limit: number}) => Promise<Item[] | null | undefined>;
};

/** The options of a paged list that lives in the query cache, for `usePagedQuery`. */
export const pagedQuery = <Item>({queryKey, load, ...rules}: PagedQuery<Item>) =>
  infiniteQueryOptions({
    queryKey,
    queryFn: async ({pageParam}) =>
      checkedPage(await load({...pageParam, limit: rules.pageSize ?? PAGE_SIZE})),
    meta: {savesFirstPageOnly: true},
    initialPageParam: FIRST_PLACE,
    getNextPageParam: (page, _pages, place) => placeAfter(page, place, rules),
  });
