// The single lines of the cart.
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {CartItem} from '@/api/cart/records';
import {Colors, Typography} from '@/theme';
import type {CartView} from '../session/cartCopy';
import {quantityOf} from '../session/cartRecord';
import type {CartSession} from '../session/cartSession';
import {CheckBoxV2} from './CheckBoxV2';
import {LineProduct} from './LineProduct';

/**
 * The bundle list takes the same props, so a change here reaches both lists.
 */
export type LineListProps = {
  view: CartView;
  session: CartSession;
  /** Takes the id of a line or of a bundle. Without it the selection can't be changed. */
  onToggleSelection?: (id: number) => void;
};

/**
 * Joins each record with its state in the view: the count and the selection are both looked up by
 * the line's id, not by productId, which several lines can share.
 */
export function CartProductList({view, session, onToggleSelection}: LineListProps) {
  // A view without a cart gives an empty list, so nothing is drawn.
  const lines = view.cart?.items ?? [];
  // Finds the first line of the same product that has a named bulk promotion. Given lines A and B
  // of product 5, both with a promotion, and C of product 6 without one, it returns A for A and
  // for B, and undefined for C. Only A equals its own result and shows the name. The search runs
  // once per line over the whole list.
  const firstInBulk = ({productId}: CartItem) =>
    lines.find(line => line.productId === productId && line.promotionBulk?.name);
  return lines.map(line => (
    <CartProductItem
      key={line.id}
      item={line}
      count={view.counts[line.id] ?? quantityOf(line)}
      showsBulk={firstInBulk(line) === line}
      selected={Boolean(view.selection.selectedProductIds?.includes(line.id))}
      session={session}
      onToggleSelection={onToggleSelection}
    />
  ));
}

type CartProductItemProps = Omit<LineListProps, 'view'> & {
  item: CartItem;
  /**
   * The view's count for this line if there is one, even 0, and otherwise the quantity in the
   * record.
   */
  count: number;
  /** A bulk promotion is named once, above the first line of its product. */
  showsBulk: boolean;
  selected: boolean;
};

/**
 * Under memo a line is drawn again only when one of its props changes identity or value. That is
 * why it gets its own count and flags and not the whole view, which would redraw every line on
 * each change.
 */
const CartProductItem = memo(function CartProductItem({
  item,
  count,
  showsBulk,
  selected,
  session,
  onToggleSelection,
}: CartProductItemProps) {
  // The variant's price and market price win over the line's own, each by itself, so one can come
  // from the variant and the other from the line. A price of 0 counts as given. The promotion only
  // colours the line here; its name depends on showsBulk.
  const {sku, promotionBulk} = item;
  return (
    <View style={[styles.line, Boolean(promotionBulk?.name) && styles.inBulk]}>
      {showsBulk && <Text style={styles.bulk}>{promotionBulk?.name}</Text>}
      <View style={styles.row}>
        {onToggleSelection ? (
          <CheckBoxV2
            label={`Chọn ${item.productName ?? ''}`}
            checked={selected}
            onPress={() => onToggleSelection(item.id)}
          />
        ) : null}
        <View style={[styles.product, !onToggleSelection && styles.indented]}>
          <LineProduct
            item={item}
            session={session}
            count={count}
            price={sku?.price ?? item.price}
            priceMarket={sku?.priceMarket ?? item.priceMarket}
            variant={
              sku?.name ? (
                <Text numberOfLines={1} style={styles.variant}>
                  {sku.name}
                </Text>
              ) : null
            }
          />
        </View>
      </View>
    </View>
  );
});

/**
 * The indent applies only when no check box is drawn, and keeps the product off the edge that the
 * box would otherwise fill.
 */
const styles = StyleSheet.create({
  line: {borderBottomWidth: 1, borderBottomColor: Colors.ink50, backgroundColor: Colors.white500},
  inBulk: {backgroundColor: '#F3FAF4'},
  bulk: {...Typography['14b'], paddingTop: 12, paddingHorizontal: 12, color: Colors.ink900},
  row: {flexDirection: 'row'},
  product: {flex: 1},
  indented: {marginLeft: 12},
  variant: {...Typography['12r'], color: Colors.ink400, pointerEvents: 'none'},
});
