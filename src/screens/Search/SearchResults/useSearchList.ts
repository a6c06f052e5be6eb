/*
 * Puts a check and a report between a tab's own loader and usePagedList. A page that fails to load
 * or to pass the check becomes undefined and is logged with 0 results, and a reply that is no
 * longer the latest is dropped without a log.
 */
import {useRef} from 'react';
import {logUserInfo} from '@/analytics/events';
import {checkedPage} from '@/api/paging';
import type {PagedListState} from '@/components/lists/pagedListState';
import {type PageRequest, usePagedList} from '@/components/lists/usePagedList';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';

type SearchListOptions<Item> = Parameters<typeof usePagedList<Item>>[0] & {
  searchText: string;
  searchType: 'post' | 'topic' | 'user';
};

/** The pages of one tab. Every reply is reported. */
export function useSearchList<Item>({
  searchText,
  searchType,
  load,
  ...options
}: SearchListOptions<Item>): PagedListState<Item> {
  const held = useRef(0);

  async function loadAndReport(request: PageRequest) {
    const page = await load(request)
      .then(checkedPage)
      .catch(() => undefined);
    if (!request.isLatest()) return undefined;
    // A first page of 20 sets the count to 20, and a further one of 15 makes it 35. A load that
    // isn't a further page starts from 0, while a failed one leaves the count alone.
    if (page) held.current = (request.isLoadMore ? held.current : 0) + page.length;
    const pages = page ? request.page + 1 : request.page;
    logUserInfo(FIREBASE_LOG_EVENT.search, {
      search_term: searchText,
      results_count: page ? held.current : 0,
      search_count: searchType === 'user' ? String(pages) : pages,
      search_type: searchType,
    }).catch(() => {});
    return page;
  }

  return usePagedList({...options, load: loadAndReport});
}
