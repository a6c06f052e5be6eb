// What a category's page and a landing page have in common: a header that slides away, over one grid
// for each order, all narrowed by the same filter.
import {type ReactNode, useRef, useState} from 'react';
import type {Listing, ProductFilterRecord} from '@/api/shop/catalogueRecords';
import {CollapsingHeader, type CollapsingHeaderHandle} from '@/components/lists/CollapsingHeader';
import {openFilters} from '../Filters/openFilters';
import {CategoryTaBbar} from './CategoryTaBbar';
import {ProductQueryList} from './ProductQueryList';
import {CHEAPEST_FIRST, PRICE_TAB, reversed, SORT_TABS} from './sortTabs';

type SortedProductsProps = {
  listing: Listing;
  /** The id and the name by which events know the page. */
  listId: number;
  listName: string;
  header: ReactNode;
  placeholder?: ReactNode;
  pullThreshold: number;
  overscrollLimit: number;
};

export function SortedProducts({listing, listId, listName, ...frameProps}: SortedProductsProps) {
  const frame = useRef<CollapsingHeaderHandle>(null);
  const [index, setIndex] = useState(0);
  const [direction, setDirection] = useState(CHEAPEST_FIRST);
  const [filters, setFilters] = useState<ProductFilterRecord>({});

  function onTabPress(pressed: number) {
    if (pressed !== index) setIndex(pressed);
    else if (pressed === PRICE_TAB) setDirection(reversed);
    else frame.current?.scrollToTop();
  }

  return (
    <CollapsingHeader
      {...frameProps}
      ref={frame}
      tabs={SORT_TABS}
      index={index}
      onIndexChange={setIndex}
      tabBar={
        <CategoryTaBbar
          tabIndex={index}
          sortPrice={direction}
          selectedFilters={filters}
          onChangeTab={onTabPress}
          onPressFilters={() => openFilters(listing, filters, setFilters)}
        />
      }
      renderPage={(_tab, page) => (
        <ProductQueryList
          listing={listing}
          listId={listId}
          listName={listName}
          tabIndex={page.index}
          direction={page.index === PRICE_TAB ? direction : CHEAPEST_FIRST}
          filters={filters}
        />
      )}
    />
  );
}
