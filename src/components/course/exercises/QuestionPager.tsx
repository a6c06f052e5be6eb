/*
 * Shows numbered tabs with an action button above a set of pages. The owner holds the page in
 * view: a tapped tab and a turned page both call changeTab, and activeTab then moves the tabs and
 * the pages together. Buttons inside the pages press through one guard given by context, while the
 * tabs, the action and the children lie outside it.
 */
import {type ReactNode, useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Button} from '@/components/elements/Button';
import {ScrollableTabBar} from '@/components/elements/ScrollableTabBar';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {TabPages} from '@/components/lists/TabPages';
import {borderBottom, Colors, Typography, theme} from '@/theme';
import {PressGuard} from './OrangeButton';

type QuestionPagerProps = {
  count: number;
  activeTab: number;
  /** It is told of the page in view too. */
  changeTab: (index: number) => void;
  /** A page is built when it is first turned to, and then stays. */
  renderPage: (index: number, isActive: boolean) => ReactNode;
  /** The button at the end of the tabs. */
  action: {label: string; onPress: () => void};
  /** Lies over the pages. */
  children?: ReactNode;
};

/** Fills a screen with pages side by side, under their numbers. */
export function QuestionPager({
  count,
  activeTab,
  changeTab,
  renderPage,
  action,
  children,
}: QuestionPagerProps) {
  const {top, bottom} = useSafeAreaInsets();
  // Has to live here and not in a button: each page brings a button of its own, and a guard made
  // there would know nothing of the tap that turned the page.
  const guard = usePressDebounce((press?: () => void) => press?.());
  // Keys count from 0 and titles from 1, so a count of 3 gives titles 1, 2, 3. The list keeps its
  // identity until count changes.
  const routes = useMemo(
    () => Array.from({length: count}, (_, index) => ({key: `${index}`, title: `${index + 1}`})),
    [count],
  );
  // The insets are padding inside the screen, so its white also fills the strips behind the system
  // bars. TabPages draws no bar because the header has one.
  return (
    <View style={[styles.screen, {paddingTop: top, paddingBottom: bottom}]}>
      <View style={styles.header}>
        <ScrollableTabBar
          data={routes}
          activeTabIndex={activeTab}
          onChangeTab={(_route, index) => changeTab(index)}
          showActiveUnderline={false}
          style={styles.fill}
          tabsContainerStyle={styles.tabs}
          tabStyle={styles.tab}
          activeTabStyle={activeTabStyle}
          textStyle={styles.number}
          activeTextStyle={styles.activeNumber}
        />
        <Button {...action} style={styles.action} labelStyle={styles.actionLabel} />
      </View>
      <View style={styles.fill}>
        <PressGuard value={guard}>
          <TabPages
            tabs={routes}
            index={activeTab}
            onIndexChange={changeTab}
            renderTabBar={() => null}
            renderPage={(_route, {index, isInView}) => renderPage(index, isInView)}
          />
        </PressGuard>
        {children}
      </View>
    </View>
  );
}

/**
 * A tab is 40 high with a radius of 20 and at least 40 wide, so a short number sits in a circle.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  fill: {flex: 1},
  header: {...borderBottom, height: 56, flexDirection: 'row', alignItems: 'center'},
  tabs: {gap: 4, paddingHorizontal: 12},
  tab: {minWidth: 40, height: 40, borderRadius: 20},
  active: {backgroundColor: theme.PRIMARY_COLOR},
  number: {...Typography['14m'], color: theme.PRIMARY_TEXT_COLOR},
  activeNumber: {...Typography['14b'], color: Colors.white500},
  action: {height: 48, paddingHorizontal: 16},
  actionLabel: {...Typography['14b'], color: theme.ORANGE_TEXT_COLOR},
});

/**
 * Made once, so each render passes the same array. It reads styles while the module loads and must
 * stay below it.
 */
const activeTabStyle = [styles.tab, styles.active];
