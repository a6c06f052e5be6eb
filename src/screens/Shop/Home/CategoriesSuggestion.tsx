// The end of the home: tabs of categories, over the best sellers of the chosen one.
import {useCallback, useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useHomeEcCategoriesSuggestion} from '@/api/shop/homeQueries';
import {type CategoryTab, categoryBestSellers} from '@/api/shop/queries';
import type {ProductRecord} from '@/api/shop/records';
import {usePagedQuery} from '@/components/lists/usePagedQuery';
import {BoxHeader, VerticalProductItem} from '@/components/products';
import {getVirtualizedProductStyle, LARGE_CARD} from '@/components/products/cardSizes';
import {GRID_GAP} from '@/components/products/ProductGrid';
import {type ListItemTraits, NO_TRAITS} from '@/components/products/selection';
import {PictureTabBar} from '../widgets/tabBars';

/** One row of the grid. `start` is the place of its first product. */
export type Pair = {key: string; start: number; products: ProductRecord[]; traits: ListItemTraits};

const TITLE = 'Hôm nay có gì';
const NO_TABS: CategoryTab[] = [];

export function useCategoriesSuggestion() {
  const {data: tabs = NO_TABS, isError, isFetching} = useHomeEcCategoriesSuggestion();
  // A choice holds only among the tabs that it was made from.
  const [choice, setChoice] = useState<{among: CategoryTab[]; tab: CategoryTab}>();
  const selected = choice?.among === tabs ? choice.tab : tabs[0];
  const select = useCallback((tab: CategoryTab) => setChoice({among: tabs, tab}), [tabs]);

  const products = usePagedQuery(categoryBestSellers(selected?.id));
  const {items} = products;
  const title = selected?.title || null;
  const traits = useMemo(() => ({...NO_TRAITS, box_name: TITLE, tab_name: title}), [title]);
  const pairs = useMemo(
    () =>
      items.flatMap(({id}, start): Pair[] =>
        start % 2
          ? []
          : [{key: `${id}-${start}`, start, products: items.slice(start, start + 2), traits}],
      ),
    [items, traits],
  );
  const lacksTabs = !selected && isError && !isFetching;
  return {tabs, selected, select, products, pairs, lacksTabs};
}

type CategoriesSuggestionProps = {
  tabs: CategoryTab[];
  selected: CategoryTab;
  onSelect: (tab: CategoryTab) => void;
};

export const CategoriesSuggestion = ({tabs, selected, onSelect}: CategoriesSuggestionProps) => (
  <View>
    <BoxHeader label={TITLE} style={styles.header} />
    <PictureTabBar tabs={tabs} index={Number(selected.key)} onPress={onSelect} />
  </View>
);

export const ProductPair = ({pair: {start, products, traits}}: {pair: Pair}) => (
  <View style={styles.pair}>
    {products.map((product, column) => (
      <VerticalProductItem
        // biome-ignore lint/suspicious/noArrayIndexKey: the list draws other products into these cards
        key={column}
        product={product}
        index={start + column}
        listName=""
        analyticsTraits={traits}
        size={LARGE_CARD}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  header: {paddingBottom: 4},
  pair: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: 2 * getVirtualizedProductStyle(LARGE_CARD).width + GRID_GAP,
    gap: GRID_GAP,
    paddingVertical: GRID_GAP / 2,
  },
});
