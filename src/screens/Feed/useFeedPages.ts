// Loads a feed from its top and, as the user scrolls, page by page.
import {startTransition, useCallback, useEffect, useRef, useState} from 'react';
import type {FeedRow} from '@/api/feed/records';
import {PUBSUB_TOPIC, subscribe, unsubscribe} from '@/session/bus';

export const FEED_PATH = 'v1/feed/discoveryV2';
const PAGE_SIZE = 20;

export type Start = 'loading' | 'refreshing';
export type Activity = Start | 'loadingMore' | undefined;

type FeedSource = {
  /**
   * Reads all that the tab shows at its top, and the first page at last. When a newer start has made
   * it pointless, `isLatest` says no, and nothing that comes in may be shown.
   */
  readTop: (start: Start, isLatest: () => boolean) => Promise<FeedRow[]>;
  readPage: (offset: number) => Promise<FeedRow[]>;
  /** A feed that began with an empty page is asked for the next one all the same. */
  goesOnWhenEmpty?: boolean;
};

/** `rows` is undefined until something has come, and null when a later start failed. */
export function useFeedPages({readTop, readPage, goesOnWhenEmpty = false}: FeedSource) {
  const [rows, setRows] = useState<FeedRow[] | null>();
  const [activity, setActivity] = useState<Activity>('loading');
  const paging = useRef({offset: 0, endLoadMore: false, isBusy: true, starts: 0});

  const start = useCallback(
    async (kind: Start) => {
      const record = paging.current;
      const own = ++record.starts;
      const isLatest = () => own === record.starts;
      Object.assign(record, {offset: 0, endLoadMore: false, isBusy: true});
      setActivity(kind);
      const page = await readTop(kind, isLatest).catch(() => null);
      if (!isLatest()) return;
      Object.assign(record, {endLoadMore: !page, isBusy: false});
      setRows(shown => page ?? (kind === 'loading' ? shown && null : null));
      setActivity(undefined);
    },
    [readTop],
  );

  const canGoOn = goesOnWhenEmpty || Boolean(rows?.length);
  const loadMore = useCallback(async () => {
    const record = paging.current;
    if (record.endLoadMore || record.isBusy || !canGoOn) return;
    const {starts} = record;
    record.isBusy = true;
    record.offset += PAGE_SIZE;
    setActivity('loadingMore');
    const page = await readPage(record.offset).catch(() => null);
    // A page that was asked for before the feed started anew belongs nowhere.
    if (starts !== record.starts) return;
    record.isBusy = false;
    // An empty page doesn't end the feed: the one after it may hold posts again.
    record.endLoadMore = !page || (page.length > 0 && page.length < PAGE_SIZE);
    startTransition(() => {
      if (page?.length) setRows(shown => [...(shown ?? []), ...page]);
      setActivity(undefined);
    });
  }, [readPage, canGoOn]);

  useEffect(() => {
    const record = paging.current;
    start('loading');
    const familyChanges = subscribe(PUBSUB_TOPIC.PREGNANT_UPDATED, () => start('loading'));
    return () => {
      record.starts += 1;
      unsubscribe(familyChanges);
    };
  }, [start]);

  const refresh = useCallback(() => start('refreshing'), [start]);
  return {rows, activity, refresh, loadMore};
}
