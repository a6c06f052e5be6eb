// The short texts that stand around a price on the cards.
import {memo} from 'react';
import {StyleSheet, Text} from 'react-native';
import {Colors, Typography, theme} from '@/theme';
import {priceText} from './price';

export const DiscountBox = ({percent}: {percent: number}) => (
  <Text style={[styles.tag, styles.discount]}>{`-${percent}%`}</Text>
);

export const StruckPrice = ({price}: {price: number}) => (
  <Text style={styles.struck}>{priceText(price)}</Text>
);

/** Names a promotion, or draws nothing when there is no name. A voucher's tag is filled. */
export const PromotionTag = memo(function PromotionTag({
  name,
  isFilled,
}: {
  name?: string | null;
  isFilled?: boolean;
}) {
  return name ? (
    <Text numberOfLines={1} style={[styles.tag, styles.outlined, isFilled && styles.filled]}>
      {name}
    </Text>
  ) : null;
});

const styles = StyleSheet.create({
  tag: {...Typography['10m'], paddingHorizontal: 3, borderRadius: 3},
  discount: {flexShrink: 0, color: Colors.primaryB500, backgroundColor: Colors.primaryB50},
  outlined: {
    alignSelf: 'flex-start',
    flexShrink: 1,
    maxWidth: '100%',
    borderWidth: 1,
    borderColor: theme.HIGHLIGHT_TEXT_COLOR,
    color: theme.HIGHLIGHT_TEXT_COLOR,
  },
  filled: {color: Colors.white500, backgroundColor: theme.HIGHLIGHT_TEXT_COLOR},
  struck: {...Typography['12r'], color: Colors.ink400, textDecorationLine: 'line-through'},
});
