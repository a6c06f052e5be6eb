// A paged list whose pages live in the query cache, so that they outlive the screen.
import {
  hashKey,
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
  useInfiniteQuery,
  useQueryClient,
} from '@tanstack/react-query';
import {useEffect, useMemo, useState} from 'react';
import {type IdOf, ownId, withoutRepeats} from '@/api/paging';
import {listOf} from '@/api/records';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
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
  /** The list whose end was reached while the pages before it are read anew: the next one follows. */
  const [wish, setWish] = useState<string>();
  const key = hashKey(options.queryKey);
  const isBusy = query.isFetching || pulls > 0;
  const isWished = wish === key;
  const pages = query.data?.pages;
  // biome-ignore lint/correctness/useExhaustiveDependencies: an item's id is always read alike
  const items = useMemo(() => withoutRepeats(listOf(pages).flatMap(listOf), idOf), [pages]);

  async function refresh() {
    const queryKey: QueryKey = options.queryKey;
    setPulls(count => count + 1);
    if (query.isFetchingNextPage) setWish(key);
    await client.cancelQueries({queryKey, exact: true});
    // The query would otherwise read every page that it holds, one after the other.
    client.setQueryData<InfiniteData<Item[]>>(queryKey, data => data && firstPageOf(data));
    await client.refetchQueries({queryKey, exact: true});
    setPulls(count => count - 1);
  }
  function loadMore() {
    if (!query.hasNextPage || query.isFetchingNextPage) return;
    setWish(isBusy ? key : undefined);
    if (!isBusy) query.fetchNextPage({cancelRefetch: false});
  }
  const fulfil = useLatestCallback(loadMore);
  const isDue = isWished && !isBusy && !query.isError;
  useEffect(() => {
    if (isDue) fulfil();
  }, [isDue, fulfil]);

  return {
    items,
    isLoading: !pages && query.isFetching && pulls === 0,
    isRefreshing: pulls > 0,
    isLoadingMore: query.isFetchingNextPage || (isWished && isBusy),
    hasFailed: query.isError && !query.isFetching,
    hasEnded: Boolean(pages) && !query.hasNextPage,
    refresh,
    loadMore,
    retry: () => (query.isFetchNextPageError ? loadMore() : query.refetch()),
  };
}
