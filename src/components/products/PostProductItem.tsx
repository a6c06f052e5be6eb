/*
 * Draws a product as a flat card, with the picture on the left and texts, price and tags on the
 * right. `useProductItem` derives the figures from the record, and the picture and the price row
 * share them, so both show the same discount. The whole card is one link: a press passes the
 * debounce and then reaches the function from `useOpenProduct`, which knows the place the card
 * stands in.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import type {ProductRecord} from '@/api/shop/records';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';
import {SMALL_CARD} from './cardSizes';
import {DiscountBox, PromotionTag, StruckPrice} from './cardTexts';
import {numberToNotation} from './numberToNotation';
import {ProductImage} from './ProductImage';
import {priceText} from './price';
import {Stars} from './Stars';
import {type ProductPlace, useOpenProduct} from './useOpenProduct';
import {useProductItem} from './useProductItem';

type PostProductItemProps = ProductPlace & {
  /**
   * `memo` compares it by identity, so a changed product must come as a new object; one altered in
   * place would not redraw the card.
   */
  product: ProductRecord;
  /** Its place among the post's products. */
  index: number;
  style?: StyleProp<ViewStyle>;
};

/** A product linked in a post. */
export const PostProductItem = memo(function PostProductItem({
  product,
  index,
  listName,
  postId,
  analyticsTraits,
  onPressItem,
  style,
}: PostProductItemProps) {
  const figures = useProductItem(product);
  const {discountPercent} = figures;
  const open = useOpenProduct({listName, postId, analyticsTraits, onPressItem});
  // The product and its index are bound here, and `press` is called below without arguments, so
  // the touch event isn't handed on.
  const press = usePressDebounce(() => open(product, index));
  // The buy button is a plain `View` without a handler; a tap on it counts as a tap on the card.
  // Of the coupons, gifts, combos and bundles only the first name is passed on, and an empty list
  // gives undefined. A sold count of 0 or none leaves its text empty.
  return (
    <Touchable role="link" onPress={() => press()} style={[styles.card, style]}>
      <ProductImage
        size={SMALL_CARD}
        url={figures.image}
        discount={discountPercent}
        promotion={product.promotions?.infoBestPrice}
      />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {product.name}
        </Text>
        <View style={styles.row}>
          <Text style={styles.price}>{priceText(figures.priceSale)}</Text>
          <DiscountBox percent={discountPercent} />
          <PromotionTag name={figures.voucherName} isFilled />
          <PromotionTag name={figures.coupon[0]?.name} />
          <PromotionTag name={figures.gifts[0]?.name} />
          <PromotionTag name={figures.combo[0]?.name} />
          <PromotionTag name={figures.bundle[0]?.name} />
        </View>
        <StruckPrice price={figures.priceStock} />
        <View style={[styles.row, styles.foot]}>
          <View style={styles.reputation}>
            <Stars rating={product.numberStar ?? 0} size={12} />
            <Text numberOfLines={1} style={styles.sold}>
              {product.productBuy ? `(Đã bán ${numberToNotation(product.productBuy)})` : ''}
            </Text>
          </View>
          <View style={styles.button}>
            <Text style={styles.buy}>Mua ngay</Text>
          </View>
        </View>
      </View>
    </Touchable>
  );
});

/**
 * `minWidth: 0` lets the texts shrink beside the picture. The auto margin of `foot` pushes it to
 * the lower edge, so the buy buttons of cards stretched to one height line up.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    padding: 8,
    borderWidth: 1,
    borderColor: Colors.ink50,
    borderRadius: 8,
    backgroundColor: Colors.white500,
  },
  texts: {flex: 1, minWidth: 0, marginLeft: 12},
  // Cards side by side are of one height.
  name: {...Typography['14r'], minHeight: 2 * Typography['14r'].lineHeight, color: Colors.ink900},
  row: {flexDirection: 'row', alignItems: 'center', gap: 4},
  price: {...Typography['14b'], color: Colors.brandB},
  foot: {marginTop: 'auto'},
  // Where the number sold has no room, it wraps out of sight.
  reputation: {
    flex: 1,
    height: 16,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 4,
    overflow: 'hidden',
  },
  sold: {...Typography['10r'], color: Colors.ink400},
  button: {
    minWidth: 76,
    minHeight: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: Colors.brandB,
  },
  buy: {...Typography['12m'], color: Colors.white500},
});
