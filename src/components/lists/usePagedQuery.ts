// A paged list whose pages live in the query cache, so that they outlive the screen.
import {
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
  useInfiniteQuery,
  useQueryClient,
} from '@tanstack/react-query';
import {useMemo, useState} from 'react';
import {type IdOf, ownId, withoutRepeats} from '@/api/paging';
import {listOf} from '@/api/records';
import {firstPageOf} from '@/session/queryCache';
import type {PagedListState} from './pagedListState';

/** Takes the options of an infinite query whose pages are lists, such as `pagedQuery` makes. */
export function usePagedQuery<Item, Key extends QueryKey, Param>(
  options: UseInfiniteQueryOptions<Item[], Error, InfiniteData<Item[]>, Key, Param>,
  idOf: IdOf<Item> = ownId,
): PagedListState<Item> {
  const client = useQueryClient();
  const query = useInfiniteQuery(options);
  const [pulls, setPulls] = useState(0);
  const pages = query.data?.pages;
  // biome-ignore lint/correctness/useExhaustiveDependencies: an item's id is always read alike
  const items = useMemo(() => withoutRepeats(listOf(pages).flatMap(listOf), idOf), [pages]);

  async function refresh() {
    const queryKey: QueryKey = options.queryKey;
    setPulls(count => count + 1);
    await client.cancelQueries({queryKey, exact: true});
    // The query would otherwise read every page that it holds, one after the other.
    client.setQueryData<InfiniteData<Item[]>>(queryKey, data => data && firstPageOf(data));
    await client.refetchQueries({queryKey, exact: true});
    setPulls(count => count - 1);
  }
  function loadMore() {
    if (query.hasNextPage && pulls === 0) query.fetchNextPage({cancelRefetch: false});
  }

  return {
    items,
    isLoading: !pages && query.isFetching && pulls === 0,
    isRefreshing: pulls > 0,
    isLoadingMore: query.isFetchingNextPage,
    hasFailed: query.isError && !query.isFetching,
    hasEnded: Boolean(pages) && !query.hasNextPage,
    refresh,
    loadMore,
    retry: () => (query.isFetchNextPageError ? loadMore() : query.refetch()),
  };
}
