// How the two feeds are paged: each start reads all that its tab shows at the top.
import {useEffect, useState} from 'react';
import type {FeedRow} from '@/api/feed/records';
import {PAGE_SIZE} from '@/api/paging';
import {type PageRequest, usePagedList} from '@/components/lists/usePagedList';
import {PUBSUB_TOPIC, subscribe, unsubscribe} from '@/session/bus';

export const FEED_PATH = 'v1/feed/discoveryV2';

type FeedSource = {
  /** Reads the top of the tab, and the first page at last. */
  readTop: (request: PageRequest) => Promise<FeedRow[]>;
  readPage: (offset: number) => Promise<FeedRow[]>;
  /** A feed that began with an empty page is asked for the next one all the same. */
  goesOnWhenEmpty?: boolean;
};

export function useFeedPages({readTop, readPage, goesOnWhenEmpty = false}: FeedSource) {
  const list = usePagedList<FeedRow>({
    load: request => (request.isLoadMore ? readPage(request.offset) : readTop(request)),
    // A later page that is empty doesn't end the feed: the one after it may hold posts again.
    endsOn: ({length}, {page}) =>
      page === 0 ? length === 0 && !goesOnWhenEmpty : length > 0 && length < PAGE_SIZE,
  });

  const {reload} = list;
  const [reloads, setReloads] = useState(0);
  useEffect(() => {
    const familyChanges = subscribe(PUBSUB_TOPIC.PREGNANT_UPDATED, async () => {
      setReloads(count => count + 1);
      await reload();
      setReloads(count => count - 1);
    });
    return () => void unsubscribe(familyChanges);
  }, [reload]);

  return {...list, isLoading: list.isLoading || reloads > 0};
}
