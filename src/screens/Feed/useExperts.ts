// All that the experts' feed shows: the questions, and what is offered to users without a course.
import {useCallback, useMemo, useState} from 'react';
import {getInventoryV3} from '@/api/courses/requests';
import {fetchFeedPostsWithoutAds} from '@/api/feed/requests';
import {requestConfigQuestionExpertBanner} from '@/config/remoteConfig';
import type {RemoteValues} from '@/session/remoteValues';
import {withoutRepeats} from './displayedRows';
import {FEED_PATH, type Start, useFeedPages} from './useFeedPages';

export type ExpertBanner = RemoteValues['configQuestionExpertBanner'];

const readPage = (offset: number) => fetchFeedPostsWithoutAds(offset, FEED_PATH);

export function useExperts() {
  const [offer, setOffer] = useState<{expertBanner?: ExpertBanner; hasCourses: boolean}>({
    hasCourses: true,
  });

  const readTop = useCallback(async (_start: Start, isLatest: () => boolean) => {
    const expertBanner = await requestConfigQuestionExpertBanner();
    const {courses} = (await getInventoryV3()).data.data ?? {};
    const page = await readPage(0);
    if (isLatest()) setOffer({expertBanner, hasCourses: Boolean(courses?.length)});
    return page;
  }, []);
  const {rows: read, ...feed} = useFeedPages({readTop, readPage, goesOnWhenEmpty: true});

  const rows = useMemo(() => withoutRepeats(read ?? []), [read]);
  return {...feed, ...offer, rows, isLoaded: Boolean(read)};
}
