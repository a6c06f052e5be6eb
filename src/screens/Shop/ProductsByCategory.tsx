// The best sellers of one top category, under tabs of them all.
import type {FlashListRef} from '@shopify/flash-list';
import {useMemo, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {categoryTabProducts, useCategoryTabs} from '@/api/shop/queries';
import type {ProductRecord} from '@/api/shop/records';
import {ListEnd} from '@/components/elements/ListEnd';
import {usePagedQuery} from '@/components/lists/usePagedQuery';
import {VerticalProductItem} from '@/components/products/listItems/VerticalProductItem';
import {ProductList} from '@/components/products/ProductList';
import {NO_TRAITS} from '@/components/products/selection';
import {HOME_EC_BOX_NAME} from '@/config/constants/analytics';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {theme} from '@/theme';
import {TabsPending} from './widgets/TabsPending';
import {TitleTabBar} from './widgets/tabBars';

const LIST_NAME = HOME_EC_BOX_NAME.productByCategoryBox;

export function ProductsByCategory({cate}: ScreenProps<typeof Screens.ProductsByCategory>) {
  const tabsQuery = useCategoryTabs();
  const tabs = tabsQuery.data;
  const grid = useRef<FlashListRef<ProductRecord>>(null);
  const [chosen, setChosen] = useState(cate);
  const active = chosen ?? tabs?.[0];
  const list = usePagedQuery(categoryTabProducts(active?.id));
  const title = active?.title || null;
  const cardTraits = useMemo(() => ({...NO_TRAITS, tab_name: title}), [title]);
  if (!tabs) return <TabsPending query={tabsQuery} />;

  return (
    <View style={styles.screen}>
      <TitleTabBar
        tabs={tabs}
        index={Number(active?.key)}
        onPress={tab => {
          if (tab.key === active?.key) grid.current?.scrollToOffset({offset: 0, animated: true});
          else setChosen(tab);
        }}
      />
      <ProductList
        key={active?.key}
        ref={grid}
        list={list}
        listName={LIST_NAME}
        traits={{...cardTraits, product_cate_id: (cate ?? tabs[0])?.id}}
        extraPosition={1}
        numColumns={2}
        empty={<ListEnd />}
        contentContainerStyle={styles.content}
        renderItem={({item, index}) => (
          <VerticalProductItem
            data={item}
            index={index}
            listName={LIST_NAME}
            analyticsTraits={cardTraits}
            containerStyle={styles.card}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: theme.BORDER_COLOR},
  content: {paddingTop: 8, paddingLeft: 8},
  card: {marginBottom: 10, boxShadow: '0 1px 2px rgba(0, 0, 0, 0.08)'},
});
