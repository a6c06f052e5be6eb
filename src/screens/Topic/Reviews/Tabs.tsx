// The categories of the review board: in the list, and pinned once that row has scrolled away.
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {scheduleOnRN} from 'react-native-worklets';
import type {ReviewCategoryRecord} from '@/api/reviews/board';
import {ScrollableTabBar} from '@/components/elements/ScrollableTabBar';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {Colors, Typography} from '@/theme';
import {STICKY_HEIGHT, stickyLook} from './stickyLook';

/**
 * Both rows take these props and keep no choice of their own: the parent owns it.
 */
type TabsProps = {
  categories: ReviewCategoryRecord[];
  /** -1 while none is chosen. */
  activeIndex: number;
  onChoose: (category: ReviewCategoryRecord) => void;
};

/**
 * Each tab carries its whole category, so a tap hands back the record and no index has to be
 * looked up. A category without a name still gets a tab, with an empty title.
 */
const Bar = ({categories, activeIndex, onChoose}: TabsProps) => (
  <ScrollableTabBar
    data={categories.map(category => ({title: category.name ?? '', category}))}
    activeTabIndex={activeIndex}
    onChangeTab={({category}) => onChoose(category)}
    showActiveUnderline={false}
    tabsContainerStyle={styles.bar}
    tabStyle={styles.tab}
    activeTabStyle={[styles.tab, styles.activeTab]}
    textStyle={Typography['14r']}
    activeTextStyle={Typography['14m']}
  />
);

export const Tabs = (props: TabsProps) => (
  <View>
    <Text style={styles.title}>Danh mục review</Text>
    <Bar {...props} />
    <ItemSeparator />
  </View>
);

/**
 * The copy of the row that lies over the list. It is always mounted, and the scroll offset alone
 * moves it and fades it in.
 */
export function StickyTabs({scrolled, ...props}: TabsProps & {scrolled: SharedValue<number>}) {
  const {top} = useSafeAreaInsets();
  // This runs on the UI thread, so the row follows the finger without a React render.
  const look = useAnimatedStyle(() => {
    const {translateY, opacity} = stickyLook(scrolled.value, top);
    return {opacity, transform: [{translateY}]};
  });
  // A row that can't be seen takes no taps, and is not read out.
  const [isShown, setIsShown] = useState(false);
  // React has to know only whether the row shows at all. With an inset of 20, opacity leaves 0
  // just after an offset of 396, so scrolling from 390 to 406 turns this from false to true once.
  useAnimatedReaction(
    () => stickyLook(scrolled.value, top).opacity > 0,
    (now, before) => {
      // State can be set only on the React Native thread, hence the scheduling. Without the
      // comparison each scroll event would send a call across.
      if (now !== before) scheduleOnRN(setIsShown, now);
    },
  );
  return (
    <Animated.View aria-hidden={!isShown} style={[styles.sticky, !isShown && styles.away, look]}>
      <Bar {...props} />
    </Animated.View>
  );
}

/**
 * The bar takes its height from STICKY_HEIGHT, which stickyLook also uses to push the hidden row
 * out of view. The two must stay equal, or a strip of the row could remain in sight.
 */
const styles = StyleSheet.create({
  title: {...Typography['16b'], color: Colors.ink900, paddingHorizontal: 16, paddingTop: 16},
  bar: {height: STICKY_HEIGHT, alignItems: 'center', gap: 8, paddingHorizontal: 16},
  tab: {height: 38, borderWidth: 1, borderColor: Colors.ink100, borderRadius: 19},
  activeTab: {borderColor: Colors.ink900},
  sticky: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: Colors.white500,
    ...Colors.shadow_3,
  },
  away: {pointerEvents: 'none'},
});
