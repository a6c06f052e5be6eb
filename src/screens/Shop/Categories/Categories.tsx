// All categories: the top ones on the left, and the two levels below the chosen one on the right.
import {useEffect, useEffectEvent, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import {listOf} from '@/api/records';
import {BottomInset} from '@/components/elements/BottomInset';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {ScreenProps} from '@/navigation';
import {useComponentDidAppear} from '@/navigation/hooks';
import type {Screens} from '@/navigation/Screens';
import type {AppDispatch, RootState} from '@/store';
import {loadShopMenuData} from '@/store/shop/actions';
import {loadShopCategoryData} from '@/store/shop/reads';
import {Colors, theme} from '@/theme';
import {TabItemCateOne, TabItemCateTwo} from './tabItems';

/**
 * Both panes draw from the one list in the store. The chosen tab is kept here, and the
 * placeholders show only while that list is empty.
 */
export function Categories({
  componentId,
  selectedTab = 0,
}: ScreenProps<typeof Screens.ShopCategory>) {
  const dispatch = useDispatch<AppDispatch>();
  const {data, isLoading, hasFailed} = useSelector((state: RootState) => state.shopCategories);
  // An index into data, not an id. The prop gives only the starting value: a later change of
  // selectedTab doesn't move the choice.
  const [selected, setSelected] = useState(selectedTab);
  // On the first render the list can be empty before any load has begun. This flag keeps the
  // progress bar up then, where the empty list would otherwise show for a moment.
  const [hasAsked, setHasAsked] = useState(false);

  // Also the retry of the failed placeholder, so both requests go out again together.
  function load() {
    dispatch(loadShopMenuData());
    dispatch(loadShopCategoryData());
    setHasAsked(true);
  }
  // An effect event sees the data of the latest render, so the effect can run once, on mounting,
  // with no dependencies. Categories already in the store are shown without another load.
  const loadIfEmpty = useEffectEvent(() => {
    if (data.length === 0) load();
  });
  useEffect(() => loadIfEmpty(), []);
  useComponentDidAppear(() => logUserInfo(FIREBASE_LOG_EVENT.ecMenuCategoryView), componentId);

  // Data comes before the flags: a list that is there stays on screen while a reload runs or after
  // it fails.
  if (data.length === 0) {
    if (isLoading || !hasAsked) return <ProgressBar />;
    return hasFailed ? <LoadFailed onRetry={load} /> : <EmptyList type="product" />;
  }
  // The key on the right pane mounts it anew for each tab, so it starts at the top instead of
  // keeping the previous tab's scroll position.
  return (
    <View style={styles.panes}>
      <ScrollView role="tablist" showsVerticalScrollIndicator={false} style={styles.left}>
        {data.map((category, index) => (
          <TabItemCateOne
            key={category.id}
            data={category}
            isSelected={index === selected}
            onPress={() => setSelected(index)}
          />
        ))}
        <BottomInset />
      </ScrollView>
      <ScrollView
        key={selected}
        bounces={false}
        style={styles.right}
        contentContainerStyle={styles.groups}
      >
        {listOf(data[selected]?.children).map(category => (
          <TabItemCateTwo key={category.id} data={category} />
        ))}
        <BottomInset />
      </ScrollView>
    </View>
  );
}

/**
 * A ScrollView grows and shrinks by default. The left pane turns both off to stay 100 wide, and
 * the right one takes the rest.
 */
const styles = StyleSheet.create({
  panes: {flex: 1, flexDirection: 'row', backgroundColor: theme.BACKGROUND_COLOR_CLEAR},
  left: {
    flexGrow: 0,
    flexShrink: 0,
    width: 100,
    borderTopRightRadius: 8,
    backgroundColor: Colors.white500,
  },
  right: {flex: 1},
  groups: {gap: 16, paddingHorizontal: 8, paddingVertical: 16},
});
