// All that the experts' feed shows: the questions, and what is offered to users without a course.

import {useState} from 'react';
import {getInventoryV3} from '@/api/courses/requests';
import {fetchFeedPostsWithoutAds} from '@/api/feed/requests';
import type {PageRequest} from '@/components/lists/usePagedList';
import {requestConfigQuestionExpertBanner} from '@/config/remoteConfig';
import type {RemoteValues} from '@/session/remoteValues';
import {FEED_PATH, useFeedPages} from './useFeedPages';

type ExpertBanner = RemoteValues['configQuestionExpertBanner'];

const readPage = (offset: number) => fetchFeedPostsWithoutAds(offset, FEED_PATH);

export function useExperts() {
  const [offer, setOffer] = useState<{expertBanner?: ExpertBanner; hasCourses: boolean}>();

  // The reads run one after another with the posts last. If one rejects, the following ones aren't
  // started and the earlier offer stays.
  async function readTop({isLatest}: PageRequest) {
    const expertBanner = await requestConfigQuestionExpertBanner();
    const {courses} = (await getInventoryV3()).data.data ?? {};
    const page = await readPage(0);
    // A request that has been overtaken must not replace the offer of a newer one.
    if (isLatest()) setOffer({expertBanner, hasCourses: Boolean(courses?.length)});
    return page;
  }
  const feed = useFeedPages({readTop, readPage, goesOnWhenEmpty: true});
  // Before the first offer, spreading `undefined` adds nothing, so `hasCourses` stays true and
  // nobody is taken for a user without a course too early; `isLoaded` tells this default from a
  // real answer.
  return {...feed, hasCourses: true, ...offer, rows: feed.items, isLoaded: Boolean(offer)};
}
