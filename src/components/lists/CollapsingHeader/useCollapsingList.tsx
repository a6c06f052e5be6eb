// Ties the list of a tab to the collapsing header above it.
import {
  createContext,
  type Ref,
  use,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
} from 'react';
import type {ScrollView, ScrollViewProps} from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedRef,
  useScrollOffset,
} from 'react-native-reanimated';
import {useTimer} from '@/components/hooks/useTimer';
import {UnhurriedScrollView} from '../UnhurriedScrollView';
import type {HeaderDrag} from './headerDrag';
import type {TabLists} from './tabLists';

type Refresh = () => Promise<unknown>;

export type Frame = {
  lists: TabLists;
  drag: HeaderDrag;
  refreshes: Map<string, Refresh>;
  /** The offset of the active list, which the header follows on the interface's own thread. */
  y: SharedValue<number>;
  activeKey: SharedValue<string>;
};

/** `top` is the room that the header and the tab bar take at rest. */
export type Page = {key: string; frame: Frame; top: number; minHeight: number};

export const PageContext = createContext<Page | undefined>(undefined);

/** A browser's list doesn't say when it has come to rest. */
const RESTING_TIME = 100;

function usePage(): Page {
  const page = use(PageContext);
  if (!page) throw new Error('The list stands under no collapsing header');
  return page;
}

function CollapsingScrollView({ref, ...props}: ScrollViewProps & {ref?: Ref<ScrollView>}) {
  const {key, frame} = usePage();
  const {lists, drag, y, activeKey} = frame;
  const view = useAnimatedRef<Animated.ScrollView>();
  useImperativeHandle(ref, () => view.current as ScrollView, [view]);

  const offset = useScrollOffset(view);
  useAnimatedReaction(
    () => offset.value,
    (now, before) => {
      if (before !== null && now !== before && activeKey.value === key) y.value = now;
    },
  );

  const unregister = useRef<() => void>(undefined);
  const resting = useTimer();
  useEffect(() => () => unregister.current?.(), []);

  return (
    <UnhurriedScrollView
      {...props}
      ref={view as Ref<ScrollView>}
      scrollEventThrottle={16}
      scrollToOverflowEnabled
      onContentSizeChange={(width, height) => {
        props.onContentSizeChange?.(width, height);
        // A list can't be scrolled before it has its content.
        if (unregister.current || height === 0) return;
        unregister.current = lists.register(key, {
          scrollTo: (target, animated) => view.current?.scrollTo({y: target, animated}),
        });
        y.value = lists.offset();
      }}
      onScroll={event => {
        props.onScroll?.(event);
        lists.remember(key, event.nativeEvent.contentOffset.y);
        resting.start(lists.align, RESTING_TIME);
      }}
      onScrollEndDrag={event => {
        props.onScrollEndDrag?.(event);
        drag.releaseList();
      }}
    />
  );
}

/** The properties for the FlashList of a tab. A pull calls `refresh`, and waits until it settles. */
export function useCollapsingList(refresh: Refresh) {
  const {key, frame, top, minHeight} = usePage();
  useLayoutEffect(() => {
    frame.refreshes.set(key, refresh);
  });
  return useMemo(
    () => ({
      renderScrollComponent: CollapsingScrollView,
      contentContainerStyle: {paddingTop: top, minHeight},
    }),
    [top, minHeight],
  );
}
