import type {FlashListRef} from '@shopify/flash-list';
import {type RefObject, useEffect} from 'react';

/**
 * A list remembers the places that it has reported: after a refresh a new item in an old place would
 * go unseen. With this it looks again whenever it gets other data.
 */
export function useRecheck<Item>(list: RefObject<FlashListRef<Item> | null>, data: unknown) {
  useEffect(() => {
    if (!data) return;
    try {
      list.current?.recomputeViewableItems();
    } catch {
      // It throws when a place that was in view is gone. It has forgotten its reports by then, and
      // looks again by itself once the new data is drawn.
    }
  }, [list, data]);
}
