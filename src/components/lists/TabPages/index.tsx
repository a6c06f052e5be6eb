// Pages side by side under a row of tabs, turned by a swipe or by a tap on a tab.
import {type ReactNode, useMemo, useState} from 'react';
import {type Animated, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {TabView} from 'react-native-tab-view';
import {clipped} from '@/components/elements/clipped';
import {ScrollableTabBar} from '@/components/elements/ScrollableTabBar';
import {Colors} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {PageInView} from './PageInView';
import {TabPage} from './TabPage';

export type PageTab = {key: string; title: string};

export type TabBarProps<Tab> = {
  tabs: Tab[];
  index: number;
  /** Follows the finger: 0.5 is half way from the first page to the second. */
  position: Animated.AnimatedInterpolation<number>;
  select: (index: number) => void;
};

type TabPagesProps<Tab> = {
  tabs: Tab[];
  index: number;
  onIndexChange: (index: number) => void;
  renderPage: (tab: Tab, page: {index: number; isInView: boolean}) => ReactNode;
  /** Draws a bar of the screen's own, or none, in place of the standard one. */
  renderTabBar?: (bar: TabBarProps<Tab>) => ReactNode;
  /** A page is built when it is first turned to, unless this is false. */
  lazy?: boolean;
  /** Stands in for a page that isn't built yet. */
  placeholder?: ReactNode;
  swipeEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function TabPages<Tab extends PageTab>({
  tabs,
  index,
  onIndexChange,
  renderPage,
  renderTabBar = bar => <StandardTabBar {...bar} />,
  lazy = true,
  placeholder = null,
  swipeEnabled = true,
  style,
}: TabPagesProps<Tab>) {
  const [canTurn, setCanTurn] = useState(true);
  // The same record as long as it says the same: a touch may change `canTurn`, and can't wait for much
  // to be drawn again.
  const navigationState = useMemo(() => ({index, routes: tabs}), [index, tabs]);
  if (tabs.length === 0) return null;

  return (
    <TabView
      lazy={lazy}
      style={[clipped, style]}
      swipeEnabled={swipeEnabled && canTurn}
      navigationState={navigationState}
      onIndexChange={onIndexChange}
      initialLayout={{width: Dimens.width}}
      renderTabBar={({position}) => renderTabBar({tabs, index, position, select: onIndexChange})}
      renderLazyPlaceholder={() => placeholder}
      renderScene={({route}) => {
        const own = tabs.findIndex(({key}) => key === route.key);
        return (
          <TabPage isInView={own === index} onTouch={setCanTurn}>
            <PageInView value={own === index}>
              {renderPage(route, {index: own, isInView: own === index})}
            </PageInView>
          </TabPage>
        );
      }}
    />
  );
}

const MOST_TABS_SHARING_THE_WIDTH = 3;

/** A few tabs share the width; more of them scroll. */
function StandardTabBar({tabs, index, select}: TabBarProps<PageTab>) {
  const isShared = tabs.length <= MOST_TABS_SHARING_THE_WIDTH;
  const tabStyle = [styles.tab, isShared && {width: Dimens.width / tabs.length}];
  return (
    <ScrollableTabBar
      data={tabs}
      activeTabIndex={index}
      onChangeTab={(_tab, chosen) => select(chosen)}
      tabStyle={tabStyle}
      activeTabStyle={tabStyle}
      style={styles.bar}
    />
  );
}

const styles = StyleSheet.create({
  bar: {height: 44, backgroundColor: Colors.white500},
  tab: {height: 44},
});
