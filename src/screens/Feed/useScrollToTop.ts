/*
 * Scrolls a list to its top when the home tab is pressed. The press can arrive through the
 * navigation's hook or as a message on the bus, and both end in the same callback. It asks for the
 * shared tab index at that moment, so a feed that isn't in view stays where it is.
 */
import type {FlashListRef} from '@shopify/flash-list';
import {type RefObject, useCallback, useEffect} from 'react';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import {useNavigationBottomTabPressed} from '@/navigation/hooks';
import {PUBSUB_TOPIC, subscribe, unsubscribe} from '@/session/bus';
import {getTabIndex} from './tabIndex';

type Place = {componentId: string; tab: number};

/** Pressing the home tab again leads the feed in view back to its top. */
export function useScrollToTop<Row>(
  list: RefObject<FlashListRef<Row> | null>,
  {componentId, tab}: Place,
) {
  const scrollToTop = useCallback(() => {
    if (getTabIndex() === tab) list.current?.scrollToOffset({offset: 0, animated: true});
  }, [list, tab]);

  useNavigationBottomTabPressed(scrollToTop, {componentId, tabIndex: APP_BOTTOM_TAB_INDEX.feed});
  useEffect(() => {
    // A message without an item, or for another tab, is ignored.
    const presses = subscribe(PUBSUB_TOPIC.PRESS_BOTTOM_TAB, (_topic, item?: {index: number}) => {
      if (item?.index === APP_BOTTOM_TAB_INDEX.feed) scrollToTop();
    });
    return () => unsubscribe(presses);
  }, [scrollToTop]);
}
