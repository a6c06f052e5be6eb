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
 * first screen of a run has to wait for the copy: later ones find its entries in memory.
 */
export function QueryCacheProvider({children}: {children: ReactNode}) {
  const [isRestoring, setIsRestoring] = useState(!isCacheRestored());
  useEffect(() => {
    restoreQueryCache().then(() => setIsRestoring(false));
    return keepQueryCacheSaved();
  }, []);
  return (
    <QueryClientProvider client={queryClient}>
      <IsRestoringProvider value={isRestoring}>{children}</IsRestoringProvider>
    </QueryClientProvider>
  );
}
