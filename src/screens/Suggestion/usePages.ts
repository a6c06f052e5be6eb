import {useLayoutEffect, useRef, useState} from 'react';

export type PageRequest = {
  offset: number;
  isLoadMore: boolean;
  isRefresh: boolean;
  onSuccess: (page: readonly unknown[]) => void;
  onError: () => void;
};

type PagesOptions = {
  limit: number;
  /** What the slice says is under way. */
  isRefresh: boolean;
  isLoadMore: boolean;
  request: (page: PageRequest) => void;
};

/** Asks for the first page when the list is created, and for others as the user scrolls or pulls. */
export function usePages({limit, isRefresh, isLoadMore, request}: PagesOptions) {
  const paging = useRef({offset: 0, requests: 0});
  const [noMoreData, setNoMoreData] = useState(false);

  const loadData = (kind?: 'more' | 'refresh') => {
    const record = paging.current;
    const own = ++record.requests;
    const isLatest = () => own === record.requests;
    request({
      offset: record.offset,
      isLoadMore: kind === 'more',
      isRefresh: kind === 'refresh',
      onSuccess(page) {
        record.offset += limit;
        setNoMoreData(page.length < limit);
      },
      onError() {
        if (isLatest()) setNoMoreData(true);
      },
    });
  };

  // Before the first picture, which would say that there is nothing.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each list
  useLayoutEffect(() => loadData(), []);

  return {
    noMoreData,
    onEndReached() {
      if (!isLoadMore && !isRefresh && !noMoreData) loadData('more');
    },
    refreshList() {
      if (isRefresh) return;
      paging.current.offset = 0;
      setNoMoreData(false);
      loadData('refresh');
    },
  };
}
