import {useContext, useState} from 'react';
import {Context} from '@/analytics/AnalyticsProvider';
import {
  getBestPrice,
  getItemListName,
  type ListTraits,
  type PricedProduct,
} from '@/analytics/records';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {FlashList} from '../FlashList';
import {type TrackedListProps, useSightings} from './useSightings';

type ListedProduct = PricedProduct & {category?: {id?: number | string | null} | null};

type Impressions<Product> = Pick<
  TrackedListProps<Product>,
  'data' | 'listName' | 'viewAbilityConfig' | 'ref'
> & {
  traits?: ListTraits | null;
  /** Added to the position of every product. */
  extraPosition?: number;
};

/**
 * The properties that make a list send "view_item_list" events: one for all products that come into
 * view together.
 */
export function useProductImpressions<Product extends ListedProduct>({
  listName,
  traits,
  extraPosition = 0,
  ...list
}: Impressions<Product>) {
  const client = useContext(Context);
  const [itemListName] = useState(() => getItemListName(listName, traits));
  return useSightings<Product>({
    ...list,
    idOf: product => product.id,
    isOn: true,
    onSeen: (_threshold, sightings) =>
      client?.product(FIREBASE_LOG_EVENT.viewItemList, {
        ...traits,
        item_list_name: itemListName,
        items: sightings.map(({item: product, index}) => ({
          item_id: String(product.id),
          item_name: product.name,
          item_category: String(product.category?.id),
          price: getBestPrice(product),
          index: index + 1 + extraPosition,
        })),
      }),
  });
}

export const withProductImpression = (List: typeof FlashList) =>
  function ProductImpressionList<Product extends ListedProduct>(
    all: TrackedListProps<Product> & Impressions<Product>,
  ) {
    const {listName, traits, extraPosition, viewAbilityConfig, ref, ...props} = all;
    const tracking = useProductImpressions(all);
    return <List {...props} {...tracking} />;
  };
