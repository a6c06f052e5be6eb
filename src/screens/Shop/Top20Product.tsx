// The twenty best sellers of the shop, and of each of its departments.
import type {FlashListRef} from '@shopify/flash-list';
import {type Ref, useMemo, useRef, useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {top20Products, useTop20Tabs} from '@/api/shop/queries';
import type {ProductRecord} from '@/api/shop/records';
import {ALL_TOP_PRODUCTS} from '@/api/shop/requests';
import {usePagedQuery} from '@/components/lists/usePagedQuery';
import {Ribbon} from '@/components/products/Ribbon';
import {NO_TRAITS} from '@/components/products/selection';
import {HOME_EC_BOX_NAME} from '@/config/constants/analytics';
import {TYPE_IC_SALE} from '@/config/constants/images';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {TabsPending} from './widgets/TabsPending';
import {TitleTabBar} from './widgets/tabBars';
import {WideCardList} from './widgets/WideCardList';

type List = FlashListRef<ProductRecord>;

const BADGES = 8;
const GOLDEN_BADGES = 3;

export function Top20Product({
  tabSlug,
  activeTabIndex = 0,
}: ScreenProps<typeof Screens.TopTwentyProduct>) {
  const tabsQuery = useTop20Tabs();
  const tabs = tabsQuery.data;
  const list = useRef<List>(null);
  const [chosen, setChosen] = useState(tabSlug);
  if (!tabs) return <TabsPending query={tabsQuery} />;

  const slug = chosen ?? tabs[activeTabIndex]?.slug ?? ALL_TOP_PRODUCTS;
  const index = tabs.findIndex(tab => tab.slug === slug);
  return (
    <>
      <TitleTabBar
        tabs={tabs}
        index={index}
        onPress={tab => {
          if (tab.slug === slug) list.current?.scrollToOffset({offset: 0, animated: true});
          else setChosen(tab.slug);
        }}
      />
      <Ranking key={slug} ref={list} slug={slug} title={tabs[index]?.title || null} />
    </>
  );
}

function Ranking({slug, title, ref}: {slug: string; title: string | null; ref: Ref<List>}) {
  const list = usePagedQuery(top20Products(slug));
  const traits = useMemo(() => ({...NO_TRAITS, tab_name: title}), [title]);
  return (
    <WideCardList
      ref={ref}
      list={list}
      listName={HOME_EC_BOX_NAME.top20Box}
      traits={traits}
      emptyText="Không có sản phẩm nào!"
      renderBadge={renderRank}
      canRefresh
    />
  );
}

const getIconSale = (index: number) =>
  index < GOLDEN_BADGES ? TYPE_IC_SALE.ic_yellow : TYPE_IC_SALE.ic_blue;

const renderRank = (index: number) =>
  index < BADGES && (
    <Ribbon source={getIconSale(index)} style={styles.badge}>
      <Text allowFontScaling={false} style={styles.text}>
        TOP
      </Text>
      <Text allowFontScaling={false} style={[styles.text, styles.rank]}>
        {index + 1}
      </Text>
    </Ribbon>
  );

const styles = StyleSheet.create({
  badge: {left: 12, width: 36.5, height: 50, paddingBottom: 8},
  text: {...Typography['10b'], textAlign: 'center', color: Colors.white500},
  rank: {...Typography['16b'], lineHeight: 18},
});
