// Reports which items of a list a user has really seen, each item once per threshold for the life of
// the list.
import type {FlashListProps, FlashListRef, ViewToken} from '@shopify/flash-list';
import {type Ref, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react';
import type {ViewabilityConfig} from 'react-native';
import {useRecheck} from './useRecheck';

const THRESHOLDS = {
  impression: {itemVisiblePercentThreshold: 30, minimumViewTime: 1000, waitForInteraction: false},
  instantView: {itemVisiblePercentThreshold: 50, minimumViewTime: 3000, waitForInteraction: false},
};

export type Threshold = keyof typeof THRESHOLDS;
type Sighting<Item> = {item: Item; index: number};

type Tracking<Item> = {
  ref?: Ref<FlashListRef<Item>>;
  /** Replaces settings of both thresholds; read when the list is created. */
  viewAbilityConfig?: ViewabilityConfig;
};

export type TrackedListProps<Item> = Omit<
  FlashListProps<Item>,
  | 'viewabilityConfigCallbackPairs'
  | 'viewabilityConfig'
  | 'onViewableItemsChanged'
  | 'scrollEnabled'
> &
  Tracking<Item> & {listName: string};

type Options<Item> = Tracking<Item> & {
  data: FlashListProps<Item>['data'];
  idOf: (item: Item) => unknown;
  /** While false, nothing is reported or remembered. */
  isOn: boolean;
  onSeen: (threshold: Threshold, sightings: Sighting<Item>[]) => void;
};

/** Returns the properties that make a list report to `onSeen`. */
export function useSightings<Item>(options: Options<Item>) {
  const {data, ref, viewAbilityConfig} = options;
  const list = useRef<FlashListRef<Item>>(null);
  const latest = useRef(options);
  useLayoutEffect(() => {
    latest.current = options;
  });
  useImperativeHandle(ref, () => list.current as FlashListRef<Item>, []);

  const [viewabilityConfigCallbackPairs] = useState(() =>
    (Object.keys(THRESHOLDS) as Threshold[]).map(threshold => {
      const seen = new Set<unknown>();
      return {
        viewabilityConfig: {...THRESHOLDS[threshold], ...viewAbilityConfig},
        onViewableItemsChanged: ({changed}: {changed: ViewToken<Item>[]}) => {
          const {idOf, isOn, onSeen} = latest.current;
          if (!isOn) return;
          const sightings: Sighting<Item>[] = [];
          for (const {item, index, isViewable} of changed) {
            if (!isViewable || seen.has(idOf(item))) continue;
            seen.add(idOf(item));
            sightings.push({item, index: index ?? 0});
          }
          if (sightings.length > 0) onSeen(threshold, sightings);
        },
      };
    }),
  );

  useRecheck(list, data);

  return {ref: list, viewabilityConfigCallbackPairs};
}
