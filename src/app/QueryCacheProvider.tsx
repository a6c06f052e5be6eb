import {IsRestoringProvider, QueryClientProvider} from '@tanstack/react-query';
import {type ReactNode, useEffect, useState} from 'react';
import {
  isCacheRestored,
  keepQueryCacheSaved,
  queryClient,
  restoreQueryCache,
} from '@/session/queryCache';

/**
 * Offers the server-data cache to a screen, restores its saved copy and keeps it saved. Only the
 * first screen of a run reads the copy: later ones find its entries in memory.
 */
export function QueryCacheProvider({children}: {children: ReactNode}) {
  const [isRestoring, setIsRestoring] = useState(!isCacheRestored());
  useEffect(() => {
    if (isRestoring) restoreQueryCache().then(() => setIsRestoring(false));
  }, [isRestoring]);
  useEffect(keepQueryCacheSaved, []);
  return (
    <QueryClientProvider client={queryClient}>
      <IsRestoringProvider value={isRestoring}>{children}</IsRestoringProvider>
    </QueryClientProvider>
  );
}
