/*
 * Draws a product as an upright card whose width, padding and small texts follow from one nominal
 * size. `useProductItem` works out the prices, discount, gifts and flash sale once, and the parts
 * of the card only show these figures. A tap reports the selection and opens the product, with the
 * caller's callbacks running before and after. The fields of `CardPlace` aren't drawn: they are
 * collected and passed on to the event and to the opened page.
 */
import {memo, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {useAnalytics} from '@/analytics';
import type {ProductRecord} from '@/api/shop/records';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';
import {getVirtualizedProductStyle, LARGE_CARD, SMALL_CARD} from './cardSizes';
import {DiscountBox, PromotionTag, StruckPrice} from './cardTexts';
import {numberToNotation} from './numberToNotation';
import {ProductImage} from './ProductImage';
import {priceText} from './price';
import {ComboContent, GiftValueContent, ProductCounters} from './promotionLines';
import {Stars} from './Stars';
import {type CardPlace, openDetail, selectionOf} from './selection';
import {useProductItem} from './useProductItem';

/**
 * A prop added here must also be named in the component's destructuring. Otherwise it falls into
 * `...place` and travels along to `selectionOf` and `openDetail`.
 */
type VerticalProductItemProps = CardPlace & {
  product: ProductRecord;
  /** One of the sizes in `cardSizes.ts`. */
  size?: number;
  /** Whether the stock of a flash sale, gifts and combos show. */
  withPromotions?: boolean;
  /** Runs first on a tap. */
  logEngagementEvent?: () => void;
  /** Runs after the product has been opened. */
  onPress?: () => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/**
 * Shown for a product without usable votes, so its stars are never empty.
 */
const USUAL_RATING = 4.5;
/**
 * Taken off the padding below, since the border takes room inside the width too: a small card has
 * 3 of padding and 1 of border, which keeps its content 4 from the edge.
 */
const BORDER = 1;

/**
 * The mean vote, rounded to one decimal: a total of 17 from 4 votes gives 170 / 4 = 42.5, which
 * rounds to 43 and so to 4.3.
 */
function ratingOf({productVoteTotal, productVoteCount}: ProductRecord) {
  if (!productVoteTotal || !productVoteCount) return USUAL_RATING;
  // The fallback also catches a mean that rounds to 0: a total of 1 from 30 votes would otherwise
  // draw no star.
  return Math.round((productVoteTotal * 10) / productVoteCount) / 10 || USUAL_RATING;
}

/** The card of the shop's rows and grids. */
export const VerticalProductItem = memo(function VerticalProductItem({
  product,
  size = SMALL_CARD,
  withPromotions = true,
  logEngagementEvent,
  onPress,
  children,
  style,
  ...place
}: VerticalProductItemProps) {
  const analytics = useAnalytics();
  const figures = useProductItem(product);
  const {discountPercent, flashSale} = figures;
  const {width, padding, proofSize} = getVirtualizedProductStyle(size);
  // Compares the nominal size, not `width`, which is scaled for large cards and may differ from
  // 180.
  const isLarge = size === LARGE_CARD;
  // The order counts: the caller's engagement event goes first, then the selection is reported,
  // and only then does the product open. `onPress` comes last, so it can rely on `openDetail`
  // having been called.
  const press = usePressDebounce(() => {
    logEngagementEvent?.();
    analytics.product('select_item', selectionOf(product, place));
    openDetail(product, place);
    onPress?.();
  });
  // Without a flash sale this is 0 and isn't drawn. The number left below may be negative, as with
  // 5 offered and 7 bought, and `ProductCounters` is counted on to show that as 0.
  const offered = flashSale?.productTotal ?? 0;

  // Stock takes the place of gifts and combos: a flash sale shows its counters, and only without
  // one are the other two drawn. `withPromotions` governs just these blocks, so the tags for the
  // voucher and the first bundle stay when it is false.
  return (
    <Touchable
      role="link"
      onPress={() => press()}
      style={[styles.card, {width, padding: padding - BORDER}, style]}
    >
      <ProductImage
        size={size}
        url={figures.image}
        discount={discountPercent}
        promotion={product.promotions?.infoBestPrice}
        style={styles.picture}
      />
      <Text numberOfLines={2} style={styles.name}>
        {product.name}
      </Text>
      <View style={[styles.row, styles.prices]}>
        <Text style={[Typography[isLarge ? '16b' : '12b'], styles.price]}>
          {priceText(figures.priceSale)}
        </Text>
        <DiscountBox percent={discountPercent} />
      </View>
      <PromotionTag name={figures.voucherName} isFilled />
      <PromotionTag name={figures.bundle[0]?.name} />
      <StruckPrice price={figures.priceStock} />
      <View style={styles.row}>
        <Stars rating={ratingOf(product)} size={proofSize} />
        <Text numberOfLines={1} style={[styles.sold, {fontSize: proofSize}]}>
          {`(Đã bán ${numberToNotation(product.productBuy ?? 0)})`}
        </Text>
      </View>
      {withPromotions && flashSale && (
        <ProductCounters
          total={offered}
          available={offered - (flashSale.productNumberBuy ?? 0)}
          size={isLarge ? 12 : 8}
        />
      )}
      {withPromotions && !flashSale && (
        <>
          <GiftValueContent
            gifts={figures.gifts}
            labelStyle={size === SMALL_CARD && Typography['8r']}
          />
          <ComboContent data={figures.combo} />
        </>
      )}
      {children}
    </Touchable>
  );
});

/**
 * In the last row the number sold shrinks and is cut to one line, so the stars keep their full
 * width.
 */
const styles = StyleSheet.create({
  card: {
    gap: 3,
    borderWidth: BORDER,
    borderColor: Colors.ink50,
    borderRadius: 8,
    backgroundColor: Colors.white500,
  },
  picture: {alignSelf: 'center', marginBottom: 2},
  // Cards side by side line up.
  name: {...Typography['12r'], minHeight: 2 * Typography['12r'].lineHeight, color: Colors.ink900},
  row: {flexDirection: 'row', alignItems: 'center', gap: 3},
  // A price is never cut: the discount gives way.
  prices: {flexWrap: 'wrap', rowGap: 0},
  price: {color: Colors.brandA},
  sold: {...Typography['12r'], flexShrink: 1, color: Colors.ink400},
});
