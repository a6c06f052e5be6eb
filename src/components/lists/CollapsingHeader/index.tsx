// A header and a tab bar that float over the lists of several tabs. The header slides away as the
// active list scrolls, and the tab bar then stays at the top; neither draws a list again for it.
// The list of each tab takes the properties of `useCollapsingList`.
import {
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {clipped} from '@/components/elements/clipped';
import {DragArea} from '@/components/elements/DragArea';
import {Dimens} from '@/utils/scaling';
import {type PageTab, TabPages} from '../TabPages';
import {createHeaderDrag} from './headerDrag';
import {RefreshIndicator} from './RefreshIndicator';
import {createTabLists} from './tabLists';
import {type Frame, type Page, PageContext} from './useCollapsingList';

export {useCollapsingList} from './useCollapsingList';

export type CollapsingHeaderHandle = {
  /** Brings the active list, and so the header, back to the top. */
  scrollToTop: () => void;
};

type CollapsingHeaderProps<Tab> = {
  /** It is measured, and may change its height. */
  header?: ReactNode;
  tabBar?: ReactNode;
  tabs: Tab[];
  index?: number;
  onIndexChange?: (index: number) => void;
  renderPage: (tab: Tab, page: {index: number; isInView: boolean}) => ReactNode;
  /** A page is built when it is first turned to, unless this is false. */
  lazy?: boolean;
  /** Stands in for a page that isn't built yet. */
  placeholder?: ReactNode;
  /** How far the content must be pulled for a refresh. It is read once. */
  pullThreshold?: number;
  /** How far a tab bar without a header follows a list that is pulled down. */
  overscrollLimit?: number;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CollapsingHeaderHandle>;
};

const GAP = 8;
const PULL_TIME = {duration: 300};

export function CollapsingHeader<Tab extends PageTab>({
  header,
  tabBar,
  tabs,
  index = 0,
  onIndexChange = () => {},
  renderPage,
  lazy,
  placeholder,
  pullThreshold = 150,
  overscrollLimit = 300,
  style,
  ref,
}: CollapsingHeaderProps<Tab>) {
  const key = tabs[index]?.key ?? '';
  const {frame, pull, isRefreshing} = useFrame(key, pullThreshold);
  const {lists, drag, y} = frame;
  useImperativeHandle(ref, () => ({scrollToTop: () => lists.scrollActive(0, true)}), [lists]);

  const [measuredHeader, onHeaderLayout] = useHeight();
  const [measuredBar, onBarLayout] = useHeight();
  const headerHeight = header ? measuredHeader : 0;
  const barHeight = tabBar ? measuredBar : 0;
  const isMeasured = (!header || headerHeight > 0) && (!tabBar || barHeight > 0);
  useLayoutEffect(() => lists.setHeaderHeight(headerHeight), [lists, headerHeight]);

  const floating = useAnimatedStyle(() => {
    const place = -Math.min(y.value, headerHeight);
    return {transform: [{translateY: headerHeight > 0 ? place : Math.min(place, overscrollLimit)}]};
  }, [headerHeight, overscrollLimit]);

  function settle() {
    drag.stopFling();
    lists.align();
  }
  // Every list can be scrolled far enough to hide the header.
  const room = {top: headerHeight + barHeight + GAP, minHeight: Dimens.height + headerHeight + GAP};

  return (
    <View onTouchStart={settle} style={[styles.fill, clipped, style]}>
      <Animated.View style={[styles.floating, floating]}>
        {header ? (
          <DragArea
            {...drag.panHandlers}
            onLayout={onHeaderLayout}
            onTurnWheel={distance => lists.scrollActive(Math.max(lists.offset() + distance, 0))}
          >
            {header}
          </DragArea>
        ) : null}
        {tabBar ? <View onLayout={onBarLayout}>{tabBar}</View> : null}
      </Animated.View>
      <TabPages
        tabs={tabs}
        index={index}
        onIndexChange={onIndexChange}
        lazy={lazy}
        placeholder={placeholder}
        swipeEnabled={tabs.length > 1}
        renderTabBar={() => null}
        renderPage={(tab, page) => (
          <PageProvider tabKey={tab.key} frame={frame} {...room}>
            {renderPage(tab, page)}
          </PageProvider>
        )}
        style={!isMeasured && styles.unseen}
      />
      <RefreshIndicator y={y} pull={pull} isRefreshing={isRefreshing} />
    </View>
  );
}

function useFrame(key: string, threshold: number) {
  const y = useSharedValue(0);
  const pull = useSharedValue(0);
  const activeKey = useSharedValue(key);
  const shownKey = useRef(key);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const [frame] = useState((): Frame => {
    const lists = createTabLists(key);
    const refreshes: Frame['refreshes'] = new Map();
    const drag = createHeaderDrag({
      lists,
      threshold,
      setPull: (value, animated) => pull.set(animated ? withTiming(value, PULL_TIME) : value),
      async refresh() {
        setIsRefreshing(true);
        try {
          await refreshes.get(shownKey.current)?.();
        } finally {
          setIsRefreshing(false);
        }
      },
    });
    return {lists, drag, refreshes, y, activeKey};
  });

  useLayoutEffect(() => {
    shownKey.current = key;
    frame.lists.activate(key);
    activeKey.set(key);
    y.set(frame.lists.offset());
  }, [frame, key, activeKey, y]);
  useEffect(() => frame.drag.stopFling, [frame]);

  return {frame, pull, isRefreshing};
}

function useHeight() {
  const [height, setHeight] = useState(0);
  // A screen that another one covers may be measured as empty.
  const onLayout = ({nativeEvent: {layout}}: LayoutChangeEvent) =>
    setHeight(before => layout.height || before);
  return [height, onLayout] as const;
}

type PageProviderProps = Omit<Page, 'key'> & {tabKey: string; children: ReactNode};

function PageProvider({tabKey: key, frame, top, minHeight, children}: PageProviderProps) {
  const page = useMemo(() => ({key, frame, top, minHeight}), [key, frame, top, minHeight]);
  return <PageContext value={page}>{children}</PageContext>;
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  floating: {position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0},
  unseen: {opacity: 0},
});
