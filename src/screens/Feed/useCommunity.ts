// All that the community's feed shows: the user's course with its days, and the posts.

import {skipToken, useQuery, useQueryClient} from '@tanstack/react-query';
import {useMemo, useState} from 'react';
import {getCourseV5, getPregnantAssistant} from '@/api/courses/requests';
import type {FeedRow} from '@/api/feed/records';
import {fetchFeedPosts} from '@/api/feed/requests';
import {withoutRepeats} from '@/api/paging';
import type {PageRequest} from '@/components/lists/usePagedList';
import {
  requestConfigCourseAdsBanner,
  requestConfigCourseProducts,
  requestConfigDovudeviPracticeLDP,
  requestConfigFeedCourseAbTestingNew,
  requestConfigFeedCourseButton,
  requestConfigInterviewVersion,
  requestConfigUpgradePremiumCourse,
} from '@/config/remoteConfig';
import type {CourseHead, DisplayedRow} from './displayedRows';
import {FEED_PATH, useFeedPages} from './useFeedPages';

type Opening = {head: Partial<CourseHead>; rows: FeedRow[]};

/** What the feed last began with: the next start of the application shows it until it has read anew. */
const openingKey = ['feed', 'opening'] as const;

/** The course card and the screens behind it read these from `Storage`. */
const COURSE_CONFIGS = [
  requestConfigUpgradePremiumCourse,
  requestConfigFeedCourseButton,
  requestConfigCourseAdsBanner,
  requestConfigDovudeviPracticeLDP,
  requestConfigInterviewVersion,
  requestConfigCourseProducts,
];

const readPage = (offset: number) => fetchFeedPosts(offset, FEED_PATH);

async function readDays(courseId?: number): Promise<CourseHead['assistantItems']> {
  if (!courseId) return undefined;
  const days = (await getPregnantAssistant(courseId)).data.data;
  return days?.items?.map(day => ({...day, id: `${day.queryParam?.week}${day.queryParam?.day}`}));
}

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
  const [head, setHead] = useState<Partial<CourseHead>>({});

  async function readTop({isRefresh, isLatest}: PageRequest) {
    onStart();
    const read: Partial<CourseHead> = {};
    const show = (part: Partial<CourseHead>) => {
      Object.assign(read, part);
      if (isLatest()) setHead(shown => ({...shown, ...part}));
    };
    if (!isRefresh) for (const request of COURSE_CONFIGS) await request();
    const courseData = (await getCourseV5()).data.data;
    await Promise.all([
      requestConfigFeedCourseAbTestingNew().then(configFeedCourse => show({configFeedCourse})),
      // Together: the card would ask a new course for a day of the old one.
      readDays(courseData?.course?.id).then(assistantItems => show({courseData, assistantItems})),
    ]);
    const page = withoutRepeats(await readPage(0));
    const rows = withColorsOf(client.getQueryData<Opening>(openingKey)?.rows, page);
    if (isLatest()) client.setQueryData<Opening>(openingKey, {head: read, rows});
    return rows;
  }
  const feed = useFeedPages({readTop, readPage});

  // Only until the feed has been read: what is known already can be looked at meanwhile.
  const isOpening = feed.items.length === 0 && !feed.hasEnded && opening !== undefined;
  const known = isOpening ? opening : undefined;
  const rows = useMemo<DisplayedRow[]>(() => {
    const data = {configFeedCourse: 'default', ...known?.head, ...head};
    const posts = known?.rows ?? feed.items;
    return [{id: 999999, type: 'feedCourse', data}, ...posts];
  }, [known, feed.items, head]);
  return {...feed, rows, isOpening};
}
