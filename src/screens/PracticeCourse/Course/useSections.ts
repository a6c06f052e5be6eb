// Ties the navigator of the owners' page to its scrolling.
import type {FlashListRef} from '@shopify/flash-list';
import {useRef, useState} from 'react';
import type {LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent} from 'react-native';
import {Easing, useSharedValue, withTiming} from 'react-native-reanimated';
import type {PostRecord} from '@/api/posts/records';
import {useLastCall} from '@/components/hooks/useLastCall';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';

/** The blocks above the community. A browser reports their sizes, but not when they move. */
type Block = 'info' | 'practices' | 'experts';

/** A browser doesn't tell when a scroll ends; it has when nothing has moved for this long. */
const AT_REST_AFTER = 120;
/** Scrolling stops at whole pixels, and a section may begin between two. */
const SLACK = 2;

export function useSections() {
  const list = useRef<FlashListRef<PostRecord>>(null);
  const heights = useRef({info: Number.POSITIVE_INFINITY, practices: 0, experts: 0}).current;
  const scrollValue = useSharedValue(0);
  const tabStateValue = useSharedValue(0);
  const [isPinned, setIsPinned] = useState(false);

  /** At each of them a section begins right under the navigator. */
  const offsets = () => {
    const {info, practices, experts} = heights;
    return [info, info + practices, info + practices + experts];
  };

  function moveNavigator(section: number) {
    tabStateValue.value = withTiming(section, {duration: 150, easing: Easing.linear});
  }

  const onRest = useLastCall((y: number) => {
    const section = offsets().findLastIndex(offset => y + SLACK >= offset);
    moveNavigator(Math.max(section, 0));
  }, AT_REST_AFTER);

  const onScroll = useLatestCallback(({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {y} = nativeEvent.contentOffset;
    scrollValue.value = y;
    setIsPinned(y > heights.info);
    onRest(y);
  });

  function scrollTo(offset: number, section: number) {
    moveNavigator(section);
    list.current?.scrollToOffset({offset, animated: true});
  }

  const onChangeTab = useLatestCallback((section: number) =>
    scrollTo(offsets()[section] ?? 0, section),
  );

  return {
    list,
    onScroll,
    isPinned,
    navigator: {scrollValue, tabStateValue, onChangeTab},
    scrollToTop: () => scrollTo(0, 0),
    measure:
      (block: Block) =>
      ({nativeEvent}: LayoutChangeEvent) => {
        // A page that another screen covers has no height in a browser.
        if (nativeEvent.layout.width > 0) heights[block] = nativeEvent.layout.height;
      },
  };
}
