// The two rows of tabs that choose a category or a ranking.
import {StyleSheet, Text} from 'react-native';
import type {CategoryTab} from '@/api/shop/queries';
import {ScrollableTabBar} from '@/components/elements/ScrollableTabBar';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {borderBottom, Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';

/**
 * `index` is the place of the active tab within `tabs` and belongs to the parent. The bars keep no
 * choice of their own: a press hands over the tab and its place, and the parent answers with a new
 * `index`.
 */
type BarProps<Tab> = {tabs: Tab[]; index: number; onPress: (tab: Tab, index: number) => void};

/**
 * With the underline off, the active tab is told by the colour of its border and name. Both states
 * have a border of the same width, so choosing a tab does not shift its neighbours.
 */
export const PictureTabBar = ({tabs, index, onPress}: BarProps<CategoryTab>) => (
  <ScrollableTabBar
    data={tabs}
    activeTabIndex={index}
    onChangeTab={onPress}
    showActiveUnderline={false}
    tabStyle={styles.square}
    activeTabStyle={[styles.square, styles.activeSquare]}
    tabsContainerStyle={styles.squares}
    renderTab={({image, title}, _index, isActive) => (
      <>
        <LinkedPicture url={image} style={styles.picture} />
        <Text numberOfLines={2} style={[styles.name, isActive && styles.activeName]}>
          {title}
        </Text>
      </>
    )}
  />
);

/**
 * With no tabs this gives `false`, which React draws as nothing, so no empty white bar appears. A
 * tab needs only a title here, and `onPress` gets it back in the caller's own type.
 */
export const TitleTabBar = <Tab extends {title: string}>({tabs, index, onPress}: BarProps<Tab>) =>
  tabs.length > 0 && (
    <ScrollableTabBar
      data={tabs}
      activeTabIndex={index}
      onChangeTab={onPress}
      style={styles.bar}
      tabsContainerStyle={styles.spread}
      tabStyle={styles.tab}
      activeTabStyle={styles.tab}
      textStyle={Typography['14r']}
      activeTextStyle={Typography['14b']}
      underlineStyle={styles.underline}
    />
  );

/**
 * The name's minimum height of 24 is two lines of 12, so a title of one line takes the same room
 * as one of two.
 */
const styles = StyleSheet.create({
  squares: {gap: 6, paddingHorizontal: 10, paddingVertical: 6},
  square: {
    width: scale(65),
    minHeight: scale(65),
    gap: 2,
    padding: 2,
    borderWidth: 1,
    borderColor: Colors.ink50,
    borderRadius: 8,
    backgroundColor: Colors.white500,
  },
  activeSquare: {borderColor: Colors.primaryA500},
  picture: {width: scale(28), height: scale(28), borderRadius: 6},
  name: {
    ...Typography['10m'],
    lineHeight: 12,
    minHeight: 24,
    textAlign: 'center',
    color: Colors.ink900,
  },
  activeName: {color: Colors.primaryA500},
  bar: {...borderBottom, backgroundColor: Colors.white500},
  spread: {flexGrow: 1, justifyContent: 'space-evenly'},
  tab: {height: 47},
  underline: {bottom: 0, width: '80%', height: 2},
});
