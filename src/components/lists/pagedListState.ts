/** What a screen knows of a paged list, whether `usePagedList` or `usePagedQuery` loads it. */
export type PagedListState<Item> = {
  items: Item[];
  /** The first page is under way, and nothing has come before it. */
  isLoading: boolean;
  isRefreshing: boolean;
  isLoadingMore: boolean;
  /** The latest load failed. The items are those from before it. */
  hasFailed: boolean;
  hasEnded: boolean;
  /** Reads the first page anew, with the indicator of a pull. It never rejects. */
  refresh: () => Promise<void>;
  /** Does nothing while another load runs, or after the last page. */
  loadMore: () => void;
  /** Repeats the load that failed. */
  retry: () => void;
};
