import type {ListRenderItem} from '@shopify/flash-list';
import {memo, useCallback, useEffect, useState} from 'react';
import {BannerCard} from '@/components/feed/BannerCard';
import {CreateButton} from '@/components/feed/CreateButton';
import {FeedCourseV3} from '@/components/feed/FeedCourseCard';
import {FloatingAds} from '@/components/feed/FloatingAds';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {LOCATION_BUBBLE} from '@/config/constants/ads';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {CONTENT_TYPES} from '@/config/constants/content';
import {requestConfigCreatePostUIAbTesting} from '@/config/remoteConfig';
import {logEvent} from '@/platform/analytics';
import {useSignIns} from '@/session/endedSignIn';
import {CreateNewPostV2} from './CreateNewPostV2';
import type {CourseHead, DisplayedRow} from './displayedRows';
import {FeedList} from './FeedList';
import {FeedPost} from './FeedPost';
import {impressionOf} from './impressionOf';
import {openEditor} from './openEditor';
import {COMMUNITY, useTabIndex} from './tabIndex';
import {useCommunity} from './useCommunity';
import {useImpressions} from './useImpressions';

const FEED = {tabName: 'Cộng đồng', rowsAbove: 1};

function usePrompt() {
  const [prompt, setPrompt] = useState<string>();
  useEffect(() => {
    requestConfigCreatePostUIAbTesting().then(
      config => setPrompt(config?.createPostText),
      () => {},
    );
  }, []);
  return prompt;
}

function CourseCard({assistantItems, courseData, configFeedCourse}: CourseHead) {
  return (
    <FeedCourseV3
      data={assistantItems}
      courseData={courseData}
      configFeedCourse={configFeedCourse}
      hideLecture={false}
      hideGif={useTabIndex() !== COMMUNITY}
    />
  );
}

/** The community's posts, under the card of the user's course. */
export const FeedDiscovery = memo(function FeedDiscovery({componentId}: {componentId: string}) {
  const {pairs, forget} = useImpressions(FEED);
  const feed = useCommunity(forget);
  const prompt = usePrompt();
  const create = usePressDebounce(() => openEditor(CONTENT_TYPES.article));

  // A card draws its post once: those of the last opening have to give way to what is new of them.
  const age = feed.isOpening ? 'known' : 'new';
  const renderItem = useCallback<ListRenderItem<DisplayedRow>>(
    ({item, index}) => {
      if (item.type === 'feedCourse') return <CourseCard {...item.data} />;
      if (item.type === 'adBanner') {
        return <BannerCard banners={item.data.banners} position={item.data.id} />;
      }
      const place = {tabName: FEED.tabName, position: index - FEED.rowsAbove};
      const report = () => logEvent(FIREBASE_LOG_EVENT.postComment, impressionOf(item, place));
      return <FeedPost key={age} row={item} index={index} onSendComment={report} />;
    },
    [age],
  );

  return (
    <>
      <FeedList
        componentId={componentId}
        tab={COMMUNITY}
        feed={feed}
        viewabilityPairs={pairs}
        renderItem={renderItem}
        header={<CreateNewPostV2 data={prompt} onPressCreate={create} />}
      />
      <FloatingAds key={useSignIns()} position="ecommerce" location={LOCATION_BUBBLE.feed} />
      <CreateButton onPress={create} />
    </>
  );
});
