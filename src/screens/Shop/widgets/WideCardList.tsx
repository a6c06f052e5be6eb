/*
 * Wraps the shared product list so that each product becomes one wide card on a grey ground. The
 * caller's props pass through to the list, while the name and traits are also read here for the
 * cards.
 */
import type {ListRenderItem} from '@shopify/flash-list';
import {type ReactNode, useCallback} from 'react';
import {StyleSheet, View} from 'react-native';
import type {ProductRecord} from '@/api/shop/records';
import {HorizontalCourseItem} from '@/components/products/listItems/HorizontalCourseItem';
import {ProductList, type ProductListProps} from '@/components/products/ProductList';
import {NO_TRAITS} from '@/components/products/selection';
import {theme} from '@/theme';

/**
 * `renderItem` is left out because this component supplies it.
 */
type WideCardListProps = Omit<ProductListProps, 'renderItem'> & {
  /** Draws a badge over a card, in place of that of its discount. */
  renderBadge?: (index: number) => ReactNode;
};

/** A list of products with one wide card in a row. */
export function WideCardList({renderBadge, ...props}: WideCardListProps) {
  const {listName, traits = NO_TRAITS} = props;
  // The callback is renewed when one of its three inputs changes, so a caller should pass a stable
  // `renderBadge`. Passing one hides the discount badge on every card, even where it draws nothing
  // for that index.
  const renderItem: ListRenderItem<ProductRecord> = useCallback(
    ({item, index}) => (
      <HorizontalCourseItem
        data={item}
        index={index}
        listName={listName}
        analyticsTraits={traits}
        hideDiscountBadge={Boolean(renderBadge)}
        style={styles.card}
      >
        {renderBadge?.(index)}
      </HorizontalCourseItem>
    ),
    [listName, traits, renderBadge],
  );
  // The props are spread first, so the content style and `renderItem` set here win.
  return (
    <View style={styles.ground}>
      <ProductList {...props} contentContainerStyle={styles.content} renderItem={renderItem} />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {flex: 1, backgroundColor: theme.BORDER_COLOR},
  content: {flexGrow: 1, paddingTop: 8, backgroundColor: theme.BORDER_COLOR},
  card: {marginBottom: 8},
});
