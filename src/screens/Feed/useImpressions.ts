// Reports which posts of a feed have been seen.
import type {FlashListProps, ViewToken} from '@shopify/flash-list';
import {useState} from 'react';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {logEvent} from '@/platform/analytics';
import {PUBSUB_TOPIC, publish} from '@/session/bus';
import type {DisplayedRow} from './displayedRows';
import {impressionOf} from './impressionOf';

const VIEWED = {
  itemVisiblePercentThreshold: 50,
  minimumViewTime: 500,
  // Nothing counts before the first scroll.
  waitForInteraction: true,
};

type Viewed = {viewableItems: ViewToken<DisplayedRow>[]};
type Pairs = NonNullable<FlashListProps<DisplayedRow>['viewabilityConfigCallbackPairs']>;
type Feed = {
  tabName: string;
  /** How many rows stand above the posts. */
  rowsAbove: number;
};

/**
 * Of the posts that are in view together only the first is reported, and each post once, until
 * `forget` is called.
 */
export function useImpressions({tabName, rowsAbove}: Feed) {
  const [tracker] = useState(() => {
    const postImpressionLogged = new Set<number>();

    const onViewableItemsChanged = ({viewableItems}: Viewed) => {
      const inOrder = [...viewableItems].sort((one, next) => (one.index ?? 0) - (next.index ?? 0));
      if (inOrder.some(({item}) => item?.type === 'feedCourse')) {
        publish(PUBSUB_TOPIC.FEED_COURSE_IMPRESSION);
      }
      for (const {item, index} of inOrder) {
        if (item?.type !== 'normalPost') continue;
        if (!postImpressionLogged.has(item.id)) {
          postImpressionLogged.add(item.id);
          const place = {tabName, position: (index ?? 0) - rowsAbove};
          logEvent(FIREBASE_LOG_EVENT.postImpression, impressionOf(item, place));
        }
        return;
      }
    };
    const pairs: Pairs = [{viewabilityConfig: VIEWED, onViewableItemsChanged}];
    return {pairs, forget: () => postImpressionLogged.clear()};
  });
  return tracker;
}
