import {StyleSheet, type TextStyle, useWindowDimensions} from 'react-native';
import {ScrollableTabBar} from '@/components/elements/ScrollableTabBar';
import {Colors, Typography} from '@/theme';

type EvenTabBarProps = {
  tabs: readonly {title: string}[];
  index: number;
  /** Also hears a tap on the selected tab. */
  select: (index: number) => void;
  /** The colour of the tabs that aren't selected. */
  color?: string;
  /** Half a tab unless given. */
  underlineWidth?: number;
  textStyle?: TextStyle;
};

/** Under this width a title of two words would break into two lines. */
const NARROW_TAB = 88;

/** Tabs that share the window's width; the selected one has the primary colour. */
export function EvenTabBar({
  tabs,
  index,
  select,
  color = Colors.ink400,
  underlineWidth,
  textStyle,
}: EvenTabBarProps) {
  const width = useWindowDimensions().width / tabs.length;
  const size = width < NARROW_TAB && styles.small;
  const tabStyle = [styles.tab, {width}];
  return (
    <ScrollableTabBar
      data={tabs}
      activeTabIndex={index}
      onChangeTab={(_tab, pressed) => select(pressed)}
      tabStyle={tabStyle}
      activeTabStyle={tabStyle}
      textStyle={[styles.title, {color}, size, textStyle]}
      activeTextStyle={[styles.title, styles.selected, size, textStyle]}
      underlineStyle={[styles.underline, {width: underlineWidth ?? width / 2}]}
      style={styles.bar}
    />
  );
}

const styles = StyleSheet.create({
  bar: {borderBottomWidth: 1, borderBottomColor: Colors.ink50, backgroundColor: Colors.white500},
  tab: {minHeight: 42},
  title: {paddingHorizontal: 0},
  selected: {...Typography['16m'], color: Colors.primaryA700},
  small: {fontSize: 14},
  underline: {bottom: 0, height: 2, backgroundColor: Colors.primaryA700},
});
