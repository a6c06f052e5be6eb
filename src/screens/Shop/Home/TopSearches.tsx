import type {FlashListRef, ViewToken} from '@shopify/flash-list';
import {useEffect, useRef} from 'react';
import {StyleSheet} from 'react-native';
import {useAnalytics} from '@/analytics';
import type {Category} from '@/api/shop/catalogueRecords';
import {FlashList} from '@/components/lists/FlashList';
import {SearchesCategory} from '@/components/products';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Panel} from './Panel';
import {useIsSeen} from './seenSections';

const TITLE = 'Tìm kiếm hàng đầu';
const TRAITS = {item_list_name: '', ad_type: null, ad_id: null, box_name: TITLE, tab_name: null};
const SEEN = {itemVisiblePercentThreshold: 50, minimumViewTime: 3000, waitForInteraction: true};

const itemOf = ({id, name}: Category, index: number) => ({
  item_id: String(id),
  item_name: name,
  index,
});

/** The most searched categories. There are none while they load. */
export function TopSearches({categories}: {categories?: Category[]}) {
  const analytics = useAnalytics();
  const reported = useRef(new Set<number>());
  const list = useRef<FlashListRef<Category>>(null);
  const isSeen = useIsSeen('topSearches');
  useEffect(() => {
    if (isSeen && categories) list.current?.recordInteraction();
  }, [isSeen, categories]);

  function open(category?: Category, active?: number) {
    if (!categories) return;
    openTitled(Screens.SearchesCategories, TITLE, {categories, active});
    const items = category ? [itemOf(category, active ?? 0)] : [];
    analytics.product('select_category', {...TRAITS, items});
  }

  function reportSeen({changed}: {changed: ViewToken<Category>[]}) {
    const fresh = changed.filter(
      ({item, isViewable}) => isViewable && !reported.current.has(item.id),
    );
    if (fresh.length === 0) return;
    for (const {item} of fresh) reported.current.add(item.id);
    const items = fresh.map(({item, index}) => itemOf(item, index ?? 0));
    analytics.product('view_category_list', {...TRAITS, items});
  }

  return (
    <Panel label={TITLE} onPressAll={() => open()}>
      {categories && (
        <FlashList
          ref={list}
          horizontal
          showsHorizontalScrollIndicator={false}
          data={categories}
          renderItem={({item, index}) => (
            <SearchesCategory category={item} index={index} onPress={open} style={styles.tile} />
          )}
          viewabilityConfig={SEEN}
          onViewableItemsChanged={reportSeen}
          contentContainerStyle={styles.content}
        />
      )}
    </Panel>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: 6},
  tile: {marginHorizontal: 4, marginTop: 1, marginBottom: 10},
});
