// The lines at the foot of a vertical card: the stock of a flash sale, gifts, and a combo.
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import type {GiftPromotion} from '@/api/shop/records';
import {Picture} from '@/components/images/Picture';
import {borderTop, Colors, Typography, theme} from '@/theme';
import {LinkedPicture} from './LinkedPicture';
import {giftItemsOf, giftValueOf, priceText, sumOf} from './price';

const SALES_ICON = require('@assets/imgs/ecommerce/ic_sales.webp');
/**
 * Also fixes where the "+n" tile goes: on top of the last thumbnail shown.
 */
const MOST_THUMBNAILS = 3;

type Styled = {style?: StyleProp<ViewStyle>};
/**
 * `size` is the height of the bar; icon and row are twice that. A size of 12 takes the larger text
 * style, any other the small one.
 */
type CountersProps = Styled & {total: number; available: number; size: number};

export function ProductCounters({total, available, size, style}: CountersProps) {
  // An oversold product reads as 0 left, not as a negative number.
  const left = Math.max(available, 0);
  // The left margin equals half the icon's width, so the bar starts under the middle of the icon,
  // which is drawn later and covers that end.
  const bar = {height: size, borderRadius: size / 2, marginLeft: size};
  // The fill shows what is sold: 10 left of 40 gives 100 - 25 = 75%. A total of 0 counts as sold
  // out and fills the bar, which also avoids dividing by zero.
  return (
    <View style={[styles.row, {minHeight: 2 * size}, style]}>
      <View style={[styles.bar, bar]}>
        <View style={[styles.sold, {width: `${total > 0 ? 100 - (left * 100) / total : 100}%`}]} />
      </View>
      <Picture source={SALES_ICON} style={[styles.icon, {width: 2 * size, height: 2 * size}]} />
      <Text style={[Typography[size === 12 ? '12b' : '8m'], styles.left]}>Còn {left}</Text>
    </View>
  );
}

type GiftValueProps = Styled & {gifts: GiftPromotion[]; labelStyle?: StyleProp<TextStyle>};

/** Several promotions show their first gift each; a single one shows all of its gifts. */
export function GiftValueContent({gifts, labelStyle, style}: GiftValueProps) {
  // Promotions without gifts add no picture. This choice affects the pictures alone: the value
  // shown below still sums all the gifts in the first package of every promotion.
  const items =
    gifts.length > 1 ? gifts.flatMap(gift => giftItemsOf(gift).slice(0, 1)) : giftItemsOf(gifts[0]);
  if (items.length === 0) return null;
  // The pile has to fit the 32 by 32 box. A single picture fills it; in a pile of three the last
  // sits at offset 8 with side 24, which ends exactly at 32. Another thumbnail limit, step or side
  // needs new numbers here and in `thumbnails`.
  const side = items.length === 1 ? 32 : 24;
  // Each picture lies 4 further down and right than the one before. With five gifts, three are
  // drawn and the third is covered by "+2".
  const placeOf = (index: number) => ({top: 4 * index, left: 4 * index, width: side, height: side});
  return (
    <View style={[styles.row, styles.line, style]}>
      <View style={styles.thumbnails}>
        {items.slice(0, MOST_THUMBNAILS).map(({image}, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a thumbnail is its place in the pile
          <LinkedPicture key={index} url={image} style={[styles.thumbnail, placeOf(index)]} />
        ))}
        {items.length > MOST_THUMBNAILS && (
          <Text style={[styles.more, placeOf(MOST_THUMBNAILS - 1)]}>
            {` +${items.length - MOST_THUMBNAILS}`}
          </Text>
        )}
      </View>
      <View style={styles.giftTexts}>
        <Text numberOfLines={1} style={[styles.giftLabel, labelStyle]}>
          {'Quà tặng trị giá '}
        </Text>
        <Text style={styles.giftValue}>{priceText(sumOf(gifts, giftValueOf))}</Text>
      </View>
    </View>
  );
}

type ComboProps = {data: {name?: string | null}[]; containerStyle?: StyleProp<ViewStyle>};

/**
 * Names the first combo only, and draws nothing, not even the border, when the list is empty or
 * that name is missing.
 */
export function ComboContent({data, containerStyle}: ComboProps) {
  const name = data[0]?.name;
  if (!name) return null;
  return (
    <View style={[styles.line, containerStyle]}>
      <Text numberOfLines={1} style={styles.combo}>
        <Text style={styles.green}>{'*Khuyến mại '}</Text>
        {name}
      </Text>
    </View>
  );
}

/**
 * The line height of `more` matches the 24 side of its tile, which centres the count vertically.
 * The tile appears only with more than three gifts, so the side is never 32 there.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  line: {...borderTop, paddingTop: 4},
  bar: {flex: 1, overflow: 'hidden', backgroundColor: Colors.orange50},
  sold: {height: '100%', backgroundColor: Colors.orange400},
  icon: {position: 'absolute', top: 0, left: 0},
  left: {marginLeft: 4, color: Colors.orange500},
  thumbnails: {width: 32, height: 32},
  thumbnail: {
    position: 'absolute',
    borderRadius: 4,
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: Colors.ink50,
  },
  more: {
    ...Typography['10b'],
    position: 'absolute',
    lineHeight: 24,
    textAlign: 'center',
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.white500,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  giftTexts: {flex: 1, marginLeft: 4},
  giftLabel: {...Typography['10r'], color: theme.SECONDARY_TEXT_COLOR},
  giftValue: {...Typography['10b'], color: Colors.ink900},
  combo: {...Typography['10r'], color: theme.SECONDARY_TEXT_COLOR},
  green: {color: theme.BACKGROUND_COLOR_GREEN},
});
