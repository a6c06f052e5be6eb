/*
 * Lays out a product's name above its price, with a percent badge and the struck-through market
 * price when there is a discount. It calculates nothing: the caller passes finished numbers, as
 * `saleOf` does for the list cards, and `priceText` formats them. Most of the looks can be
 * adjusted through style props laid over the defaults.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {Colors, Typography, theme} from '@/theme';
import {priceText} from '../price';

type SaleContentProps = {
  /**
   * Null or empty leaves the line out. The check is a ternary, because `&&` would put an empty
   * string straight into a `View`, where React Native allows no text.
   */
  productName?: string | null;
  productPrice: number;
  /**
   * Shown only together with a discount.
   */
  productMarketPrice: number;
  /** A whole percent. Without a discount the price stands alone. */
  pricePercentDiscount: number;
  labelNumberOfLines?: number;
  /** The room under a price that stands alone. */
  noDiscountMargin?: number;
  /**
   * Replaces the default growing style, while the other style props are added to theirs.
   */
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  priceRowStyle?: StyleProp<ViewStyle>;
  discountRowStyle?: StyleProp<ViewStyle>;
  priceStyle?: StyleProp<TextStyle>;
  marketPriceStyle?: StyleProp<TextStyle>;
  badgeStyle?: StyleProp<TextStyle>;
};

/** The name and the prices of a product. */
export const SaleContent = memo(function SaleContent({
  productName,
  productPrice,
  productMarketPrice,
  pricePercentDiscount,
  labelNumberOfLines = 2,
  noDiscountMargin = 2,
  containerStyle = styles.fill,
  ...given
}: SaleContentProps) {
  // Decides on badge, market price and bottom margin together. With 80000, 100000 and 20 the row
  // reads "80.000đ", "-20%" and a struck "100.000đ"; with 0 only the price is left.
  const hasDiscount = pricePercentDiscount > 0;
  return (
    <View style={containerStyle}>
      {productName ? (
        <Text numberOfLines={labelNumberOfLines} style={[styles.name, given.labelStyle]}>
          {productName}
        </Text>
      ) : null}
      <View
        style={[
          styles.prices,
          !hasDiscount && {marginBottom: noDiscountMargin},
          given.priceRowStyle,
        ]}
      >
        <View style={[styles.row, given.discountRowStyle]}>
          <Text style={[styles.price, given.priceStyle]}>{priceText(productPrice)}</Text>
          {hasDiscount && (
            <Text style={[styles.badge, given.badgeStyle]}>-{pricePercentDiscount}%</Text>
          )}
        </View>
        {hasDiscount && (
          <Text style={[styles.market, given.marketPriceStyle]}>
            {priceText(productMarketPrice)}
          </Text>
        )}
      </View>
    </View>
  );
});

/**
 * `prices` may wrap but `row` does not, so on a narrow card the market price drops to the next
 * line while price and badge stay together.
 */
const styles = StyleSheet.create({
  fill: {flexGrow: 1},
  name: {...Typography['14r'], marginBottom: 2, color: theme.PRIMARY_TEXT_COLOR},
  prices: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8},
  row: {flexDirection: 'row', alignItems: 'center', gap: 4},
  price: {...Typography['16m'], color: Colors.brandA},
  badge: {
    ...Typography['10b'],
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.white500,
    backgroundColor: Colors.brandA,
  },
  market: {...Typography['12r'], color: Colors.ink400, textDecorationLine: 'line-through'},
});
