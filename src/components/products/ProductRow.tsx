/*
 * Shows products as cards in a tracked horizontal list. `WAITS` makes the list hold back until an
 * interaction, and the effect on `isSeen` records one through the ref. The list and its cards get
 * the same name and traits, so they work with the same place.
 */
import type {FlashListRef, ListRenderItem} from '@shopify/flash-list';
import {memo, useCallback, useEffect, useRef} from 'react';
import {StyleSheet} from 'react-native';
import type {ProductRecord} from '@/api/shop/records';
import {TrackProductList} from '@/components/lists/tracked';
import type {ListItemTraits} from './selection';
import {VerticalProductItem} from './VerticalProductItem';

type ProductRowProps = {
  products: ProductRecord[];
  listName: string;
  traits: ListItemTraits;
  /** One of the sizes in `cardSizes.ts`. */
  size: number;
  withPromotions?: boolean;
  /** Products are reported only once it has been true, or the row was scrolled. */
  isSeen: boolean;
  logEngagementEvent?: () => void;
};

/**
 * Stands outside the component so that the list gets the same object in every render.
 */
const WAITS = {waitForInteraction: true};

/** Vertical cards in a row that scrolls sideways. */
export const ProductRow = memo(function ProductRow({
  products,
  listName,
  traits,
  size,
  withPromotions,
  isSeen,
  logEngagementEvent,
}: ProductRowProps) {
  const list = useRef<FlashListRef<ProductRecord>>(null);
  // The ref is set before effects run, so a row that mounts with `isSeen` already true is covered
  // too. A later false undoes nothing.
  useEffect(() => {
    if (isSeen) list.current?.recordInteraction();
  }, [isSeen]);
  // `traits` should keep its identity, or each render makes a new function and the cards are drawn
  // again.
  const renderItem: ListRenderItem<ProductRecord> = useCallback(
    ({item, index}) => (
      <VerticalProductItem
        product={item}
        index={index}
        listName={listName}
        analyticsTraits={traits}
        size={size}
        withPromotions={withPromotions}
        logEngagementEvent={logEngagementEvent}
        style={styles.card}
      />
    ),
    [listName, traits, size, withPromotions, logEngagementEvent],
  );
  return (
    <TrackProductList
      ref={list}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      drawDistance={size}
      data={products}
      listName={listName}
      traits={traits}
      viewAbilityConfig={WAITS}
      renderItem={renderItem}
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({
  content: {paddingHorizontal: 6},
  card: {marginHorizontal: 4, marginTop: 1, marginBottom: 10},
});
