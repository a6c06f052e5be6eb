/*
 * Wraps a list so that products coming into view are reported through the client of the
 * surrounding provider. The sightings hook gets the data, the ref and the visibility settings, and
 * calls back with the products seen, which become the items of one event.
 */
import type {FlashList} from '@shopify/flash-list';
import {useContext, useState} from 'react';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {Context} from '../AnalyticsProvider';
import {getBestPrice, getItemListName, type ListTraits, type PricedProduct} from '../records';
import {type TrackedListProps, useSightings} from './useSightings';

type ListedProduct = PricedProduct & {category?: {id?: number | string} | null};

type ProductListProps<Product> = TrackedListProps<Product> & {
  traits?: ListTraits | null;
  /** Added to the position of every product. */
  extraPosition?: number;
};

/** Adds "view_item_list" events: one for all products that come into view together. */
export const withProductImpression = (List: typeof FlashList) =>
  function ProductImpressionList<Product extends ListedProduct>({
    listName,
    traits,
    extraPosition = 0,
    viewAbilityConfig,
    ref,
    ...props
  }: ProductListProps<Product>) {
    const client = useContext(Context);
    // Worked out once when the list mounts; later changes of name or traits don't alter it.
    const [itemListName] = useState(() => getItemListName(listName, traits));
    const tracking = useSightings<Product>({
      data: props.data,
      ref,
      viewAbilityConfig,
      idOf: product => product.id,
      isOn: true,
      // Outside a provider there is no client, and nothing is recorded. Positions count from 1:
      // index 0 with an extraPosition of 10 is sent as 11.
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
    // The hook's props come last, so they win over the caller's.
    return <List {...props} {...tracking} />;
  };
