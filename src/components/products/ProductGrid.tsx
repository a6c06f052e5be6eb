import type {ListRenderItem} from '@shopify/flash-list';
import {useCallback} from 'react';
import {StyleSheet} from 'react-native';
import type {ProductRecord} from '@/api/shop/records';
import {LARGE_CARD} from './cardSizes';
import {ProductList, type ProductListProps} from './ProductList';
import {NO_TRAITS} from './selection';
import {VerticalProductItem} from './VerticalProductItem';

type ProductGridProps = Omit<ProductListProps, 'renderItem'> & {
  /** The name that the cards report, where it isn't the list's. */
  cardListName?: string;
  withPromotions?: boolean;
  /** Runs after a product has been opened. Like `traits`, it should keep its identity. */
  onPressProduct?: () => void;
};

export const GRID_GAP = 5;

/** A paged list of vertical cards, two side by side. */
export function ProductGrid({
  withPromotions,
  onPressProduct,
  cardListName,
  ...props
}: ProductGridProps) {
  const {traits = NO_TRAITS} = props;
  const listName = cardListName ?? props.listName;
  const renderItem: ListRenderItem<ProductRecord> = useCallback(
    ({item, index}) => (
      <VerticalProductItem
        product={item}
        index={index}
        listName={listName}
        analyticsTraits={traits}
        size={LARGE_CARD}
        withPromotions={withPromotions}
        onPress={onPressProduct}
        style={index % 2 ? styles.right : styles.left}
      />
    ),
    [listName, traits, withPromotions, onPressProduct],
  );
  return <ProductList numColumns={2} renderItem={renderItem} {...props} />;
}

const styles = StyleSheet.create({
  left: {flexGrow: 1, margin: GRID_GAP / 2, alignSelf: 'flex-end'},
  right: {flexGrow: 1, margin: GRID_GAP / 2, alignSelf: 'flex-start'},
});
