// All that the community's feed shows: the user's course with its days, and the posts.

import {skipToken, useQuery, useQueryClient} from '@tanstack/react-query';
import {useMemo} from 'react';
import type {FeedRow} from '@/api/feed/records';
import {fetchFeedPosts} from '@/api/feed/requests';
import {withoutRepeats} from '@/api/paging';
import type {PageRequest} from '@/components/lists/usePagedList';
import type {DisplayedRow} from './displayedRows';
import {useCourseHead} from './useCourseHead';
import {FEED_PATH, useFeedPages} from './useFeedPages';

type Opening = {rows: FeedRow[]};

/** What the feed last began with: the next start of the application shows it until it has read anew. */
const openingKey = ['feed', 'opening'] as const;

const readPage = (offset: number) => fetchFeedPosts(offset, FEED_PATH);

/** A post that was there before doesn't change its colour. */
function withColorsOf(before: FeedRow[] | undefined, rows: FeedRow[]): FeedRow[] {
  const colors = new Map(
    before?.map(({id, data}) => [id, 'colorBackground' in data && data.colorBackground]),
  );
  return rows.map(row => {
    const colorBackground = colors.get(row.id);
    if (!colorBackground || row.type === 'adBanner') return row;
    return {...row, data: {...row.data, colorBackground}};
  });
}

/** `onStart` is called whenever the feed is read from its top. */
export function useCommunity(onStart: () => void) {
  const client = useQueryClient();
  const {data: opening} = useQuery<Opening>({queryKey: openingKey, queryFn: skipToken});
  const {head, readHead} = useCourseHead();

  async function readTop({isLatest}: PageRequest) {
    onStart();
    // The card would push the posts away from under her thumb.
    await readHead();
    const page = withoutRepeats(await readPage(0));
    const rows = withColorsOf(client.getQueryData<Opening>(openingKey)?.rows, page);
    if (isLatest()) client.setQueryData<Opening>(openingKey, {rows});
    return rows;
  }
  const feed = useFeedPages({readTop, readPage});

  // Only until the feed has been read: what is known already can be looked at meanwhile.
  const isOpening = feed.items.length === 0 && !feed.hasEnded && opening !== undefined;
  const known = isOpening ? opening : undefined;
  const rows = useMemo<DisplayedRow[]>(() => {
    const posts = known?.rows ?? feed.items;
    return [{id: 999999, type: 'feedCourse', data: head}, ...posts];
  }, [known, feed.items, head]);
  return {...feed, rows, isOpening};
}
