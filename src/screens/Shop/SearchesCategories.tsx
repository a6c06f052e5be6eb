// The most searched categories as tabs, over the best sellers of the chosen one.
import {useMemo, useState} from 'react';
import {categoryBestSellers, categoryTabsOf} from '@/api/shop/queries';
import {usePagedQuery} from '@/components/lists/usePagedQuery';
import {ProductGrid} from '@/components/products/ProductGrid';
import {NO_TRAITS} from '@/components/products/selection';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {PictureTabBar} from './widgets/tabBars';

export function SearchesCategories({
  categories,
  active = 0,
}: ScreenProps<typeof Screens.SearchesCategories>) {
  const tabs = useMemo(() => categoryTabsOf(categories), [categories]);
  const [index, setIndex] = useState(tabs[active] ? active : 0);
  const tab = tabs[index];
  const list = usePagedQuery(categoryBestSellers(tab?.id));
  const traits = useMemo(
    () => ({...NO_TRAITS, product_cate_id: tab?.id, tab_name: tab?.title || null}),
    [tab],
  );
  if (!tab) return null;
  return (
    <>
      <PictureTabBar tabs={tabs} index={index} onPress={(_tab, pressed) => setIndex(pressed)} />
      <ProductGrid
        key={tab.key}
        list={list}
        listName="Tìm kiếm hàng đầu"
        cardListName=""
        traits={traits}
        end={null}
      />
    </>
  );
}
