// Announces the gifts that come with a product, and previews three of them.
import {Fragment, memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {listOf} from '@/api/records';
import type {GiftItem, GiftPromotion} from '@/api/shop/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {giftItemsOf, giftValueOf, priceText, sumOf} from '@/components/products/price';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {section} from '../section';

/**
 * A fourth item is not drawn as a tile; three dots then follow the third one.
 */
const PREVIEWED = 3;
/**
 * Spread into both the plus signs and the dots. The dots pass their own height after the spread,
 * and that order matters: put before it, their 3 would be overwritten by 12.
 */
const SIGN = {width: 12, height: 12, fill: Colors.ink400};

export const ProductDetailGifts = memo(function ProductDetailGifts({
  data,
}: {
  data?: GiftPromotion[] | null;
}) {
  // Take two promotions with 2 and 3 items: the tiles and the count show 2, one for each
  // promotion, while the value still adds up all five items. A single promotion with 5 items shows
  // (5), three tiles and the dots. A promotion without items adds no tile.
  const gifts = listOf(data);
  // Of several promotions, the first item of each stands for it.
  const items =
    gifts.length > 1 ? gifts.flatMap(gift => giftItemsOf(gift).slice(0, 1)) : giftItemsOf(gifts[0]);
  // Leaves out the whole box, with its top margin, so no empty band stays on the page.
  if (items.length === 0) return null;

  // The modal receives the full promotions, not the shortened items, so it can list what the
  // preview drops. The empty catch keeps a rejected navigation from becoming an unhandled
  // rejection.
  return (
    <TapArea
      onPress={() => pushModal(Screens.ProductGifts, {gifts}).catch(() => {})}
      style={[section.box, styles.box]}
    >
      <View style={section.row}>
        <View style={styles.tag}>
          <Icon source={IconAssets.gif} width={12} height={12} fill={Colors.white500} />
          <Text style={styles.tagText}>Quà tặng</Text>
        </View>
        <Text style={styles.worth}>
          {`(${items.length}) Trị giá `}
          <Text style={Typography['12b']}>{priceText(sumOf(gifts, giftValueOf))}</Text>
        </Text>
        <View style={styles.link}>
          <Text style={styles.linkText}>Xem tất cả</Text>
          <FontIcon name="ic-chevron-right" size={18} color={Colors.brandB} />
        </View>
      </View>
      <View style={styles.items}>
        {items.slice(0, PREVIEWED).map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two promotions may give the same thing
          <Fragment key={index}>
            {index > 0 && <Icon source={IconAssets.plus} {...SIGN} style={styles.sign} />}
            <Gift item={item} />
          </Fragment>
        ))}
        {items.length > PREVIEWED && (
          <Icon source={IconAssets.three_dots} {...SIGN} height={3} style={styles.dots} />
        )}
      </View>
    </TapArea>
  );
});

/**
 * A missing number counts as one piece, but a 0 is shown as 0, because ?? replaces only null and
 * undefined.
 */
const Gift = ({item}: {item: GiftItem}) => (
  <View style={styles.gift}>
    <LinkedPicture url={item.image} style={styles.picture} />
    <Text
      numberOfLines={2}
      style={styles.name}
    >{`${item.numberItem ?? 1} x ${item.name ?? ''}`}</Text>
    <Text style={styles.price}>
      {priceText(item.importPrice)}{' '}
      <Text style={[section.struck, Typography['10r']]}>{priceText(item.originPrice)}</Text>
    </Text>
  </View>
);

/**
 * The top margins centre the signs on the 60 high pictures: 24 plus half of 12 gives 30, and 29
 * plus half of 3 gives 30.5. Change them together with the picture size. The maximum width keeps a
 * lone gift from stretching across the row.
 */
const styles = StyleSheet.create({
  box: {gap: 10, padding: 12},
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: Colors.brandB,
  },
  tagText: {...Typography['12m'], color: Colors.white500},
  worth: {...Typography['12r'], flex: 1, color: Colors.ink900},
  link: {flexDirection: 'row', alignItems: 'center'},
  linkText: {...Typography['14r'], color: Colors.brandB},
  items: {flexDirection: 'row', gap: 2},
  sign: {marginTop: 24},
  dots: {marginTop: 29},
  gift: {flex: 1, maxWidth: '32%', alignItems: 'center', gap: 2},
  picture: {width: 60, height: 60, borderRadius: 6},
  name: {...Typography['12r'], textAlign: 'center', color: Colors.ink900},
  price: {...Typography['12m'], textAlign: 'center', color: Colors.brandB},
});
