import {type InfiniteData, type QueryKey, useQueryClient} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import {firstPageOf} from '@/session/queryCache';

/**
 * Keeps only the first page of a query when its screen closes, under every key that it has had.
 * The next opening would otherwise read all pages again, one after the other. A list that another
 * screen still shows stays whole, so call this after the hook that reads it: that lets go first.
 */
export function useFirstPageOnly(queryKey: QueryKey) {
  const client = useQueryClient();
  const [keys] = useState(() => new Map<string, QueryKey>());
  useEffect(() => {
    keys.set(JSON.stringify(queryKey), queryKey);
  }, [keys, queryKey]);
  useEffect(
    () => () => {
      for (const key of keys.values()) {
        client.setQueriesData<InfiniteData<unknown>>(
          {queryKey: key, exact: true, type: 'inactive'},
          data => (data && data.pages.length > 1 ? firstPageOf(data) : undefined),
          {updatedAt: client.getQueryState(key)?.dataUpdatedAt},
        );
      }
    },
    [client, keys],
  );
}
