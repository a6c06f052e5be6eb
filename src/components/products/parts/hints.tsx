// The lines under a list item that tell of a deal or of gifts.
import {Fragment, memo, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {listOf} from '@/api/records';
import type {GiftPromotion, ProductBundle} from '@/api/shop/records';
import {borderTop, Colors, Typography, theme} from '@/theme';
import {PromotionTag} from '../cardTexts';
import {LinkedPicture} from '../LinkedPicture';
import {giftItemsOf, giftValueOf, priceText, sumOf} from '../price';

type Look = {
  /** Shows up to three pictures, and not only the first. */
  showMultiple?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};
/**
 * `items` supplies the pictures and also decides whether the hint appears at all.
 */
type HintProps = Look & {items: {image?: string | null}[]; tag: string; children: ReactNode};

function Hint({items, tag, showMultiple = true, containerStyle, children}: HintProps) {
  // Callers pass their list unchecked and rely on this to draw nothing when there is no deal or
  // gift.
  if (items.length === 0) return null;
  return (
    <View style={[styles.row, containerStyle]}>
      {items.slice(0, showMultiple ? 3 : 1).map(({image}, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a picture is its place in the row
        <Fragment key={index}>
          {index > 0 && <Text style={styles.text}>+</Text>}
          <LinkedPicture url={image} contentFit="contain" style={styles.picture} />
        </Fragment>
      ))}
      <View style={styles.texts}>
        <PromotionTag name={tag} />
        {children}
      </View>
    </View>
  );
}

/**
 * The inner text inherits the outer style and overrides only what `amount` sets.
 */
const Amount = ({label, amount}: {label: string; amount: number}) => (
  <Text style={styles.text}>
    {label} <Text style={styles.amount}>{priceText(amount)}</Text>
  </Text>
);

/**
 * Presents the first bundle only; further ones are ignored.
 */
export const BundleContent = memo(function BundleContent({
  data,
  ...look
}: Look & {data?: ProductBundle[] | null}) {
  const lines = listOf(data?.[0]?.products);
  // The sums run over every product of the bundle, though at most three are pictured. `sumOf`
  // turns texts into numbers and counts unreadable amounts as 0. Prices of 100000 and "80000"
  // against originals of 120000 and "100000" give a total of 180000 and a saving of 40000.
  const total = sumOf(lines, line => line.price);
  return (
    <Hint {...look} items={lines} tag="Mua kèm">
      <Amount label="Tổng cộng" amount={total} />
      <Amount label="Tiết kiệm" amount={sumOf(lines, line => line.originPrice) - total} />
    </Hint>
  );
});

/**
 * Pictures and value both come from the first package of the first promotion, so they always
 * describe the same gifts. The value multiplies price by quantity: two pieces at 50000 count as
 * 100000.
 */
export const GiftContent = memo(function GiftContent({
  data,
  ...look
}: Look & {data?: GiftPromotion[] | null}) {
  return (
    <Hint {...look} items={giftItemsOf(data?.[0])} tag="Quà tặng">
      <Amount label="Quà tặng trị giá" amount={giftValueOf(data?.[0])} />
    </Hint>
  );
});

const styles = StyleSheet.create({
  row: {
    ...borderTop,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginTop: 8,
    paddingTop: 8,
  },
  picture: {width: 40, height: 40, borderRadius: 4},
  texts: {flex: 1, marginLeft: 4, gap: 1},
  text: {...Typography['10r'], color: theme.SECONDARY_TEXT_COLOR},
  amount: {...Typography['10b'], color: Colors.ink900},
});
