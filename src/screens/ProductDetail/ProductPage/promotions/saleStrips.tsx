// The two strips under a product's pictures that show a timed price. Each serves one promotion type.
import {LinearGradient} from 'expo-linear-gradient';
import {memo} from 'react';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useRenewProduct} from '@/api/shop/productQueries';
import type {ProductRecord} from '@/api/shop/records';
import {CountDown} from '@/components/elements/CountDown';
import {priceText} from '@/components/products/price';
import {useProductItem} from '@/components/products/useProductItem';
import {NAMED_PROMOTION_TYPE, PROMOTION_TYPE} from '@/config/constants/shop';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {section} from '../section';
import {CountDown2} from './CountDown2';

type StripProps = {product: ProductRecord};

const YELLOW = '#FFE600';
/** In a narrower window the label stands over its countdown, to leave room for the prices. */
const NARROW = 360;

/**
 * Gives undefined as soon as one link of the chain is missing; both strips then draw nothing.
 */
const promotionOf = ({promotions}: ProductRecord) => promotions?.infoBestPrice?.promotionElement;

/**
 * Draws the orange strip with the prices, the pieces left and the countdown. It compares the
 * promotion's type with its own, as FlashSale2 does, so a page can render both side by side and
 * let the product decide.
 */
export const FlashSaleBar = memo(function FlashSaleBar({product}: StripProps) {
  // The hooks stand before the type check because React needs them to run in the same order on
  // every render, even when the strip stays hidden.
  const {priceSale, priceStock, flashSale} = useProductItem(product);
  const renew = useRenewProduct(product.id);
  const promotion = promotionOf(product);
  if (promotion?.type !== PROMOTION_TYPE.flashSale) return null;
  const endTime = promotion.endtAt ?? 0;
  // A total of 0 or none at all hides the line with the pieces left, since there is nothing to
  // count from.
  const offered = flashSale?.productTotal ?? 0;
  // Clamped at zero: 5 offered and 7 bought gives 0 and not -2.
  const left = Math.max(offered - (flashSale?.productNumberBuy ?? 0), 0);
  // The end time is the countdown's key, so a new end time mounts a fresh countdown instead of
  // leaving the old one running. When it reaches the end, renew is called for this product.
  return (
    <View style={[styles.strip, styles.flashSale]}>
      <View style={section.fill}>
        <View style={styles.emblem}>
          <Icon source={IconAssets.flash} width={16} height={16} fill={YELLOW} />
          <Text style={[styles.name, Typography['14b']]}>FLASH SALE</Text>
        </View>
        <Text style={styles.line}>
          <Text style={styles.struck}>{priceText(priceStock)}</Text>{' '}
          <Text style={styles.price}>{priceText(priceSale)}</Text>
        </Text>
      </View>
      <View style={styles.end}>
        {offered > 0 && <Text style={styles.capitals}>{`Còn ${left} sản phẩm`}</Text>}
        <View style={section.row}>
          <Text style={styles.capitals}>Kết thúc sau</Text>
          <CountDown key={endTime} endTime={endTime} onEndReached={renew} theme={Colors.ink900} />
        </View>
      </View>
    </View>
  );
});

/**
 * Works like FlashSaleBar for the other promotion type, but shows the promotion's own name and no
 * stock. The sale price comes first here and the struck one after it.
 */
export const FlashSale2 = memo(function FlashSale2({product}: StripProps) {
  const {width} = useWindowDimensions();
  const {priceSale, priceStock} = useProductItem(product);
  const renew = useRenewProduct(product.id);
  const promotion = promotionOf(product);
  if (promotion?.type !== NAMED_PROMOTION_TYPE) return null;
  // Counted in seconds since 1970, as the tests build it, not in the milliseconds of Date.now().
  const endTime = promotion.endtAt ?? 0;
  // A 320 wide window stacks the label over the countdown, aligned to the right; a 390 wide one
  // puts them in a row. The window's width comes from a hook, so a rotation or resize chooses
  // again.
  return (
    <LinearGradient
      colors={['#FE4351', '#643ECF']}
      start={{x: 0, y: 0}}
      end={{x: 1, y: 0}}
      style={styles.strip}
    >
      <View style={section.fill}>
        <Text numberOfLines={2} style={styles.name}>{`${promotion.name ?? ''} `}</Text>
        <Text style={styles.line}>
          <Text style={[styles.price, Typography['16b']]}>{priceText(priceSale)}</Text>{' '}
          <Text style={styles.struck}>{priceText(priceStock)}</Text>
        </Text>
      </View>
      <View style={width < NARROW ? styles.end : section.row}>
        <Text style={styles.label}>Kết thúc sau</Text>
        <CountDown2 key={endTime} endTime={endTime} onEndReached={renew} />
      </View>
    </LinearGradient>
  );
});

/**
 * Some texts add a second typography after these styles. The later entry of a style array wins, so
 * it overrides the font set here and keeps the colour.
 */
const styles = StyleSheet.create({
  strip: {
    minHeight: 62,
    paddingVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
  },
  flashSale: {backgroundColor: Colors.orange500},
  emblem: {flexDirection: 'row', alignItems: 'center', gap: 2},
  name: {...Typography['20b'], fontStyle: 'italic', color: YELLOW},
  line: {...Typography['12r'], lineHeight: 26},
  price: {...Typography['20b'], color: Colors.white500},
  struck: {...Typography['12r'], color: '#FFFFFFCC', textDecorationLine: 'line-through'},
  end: {alignItems: 'flex-end', gap: 6},
  label: {...Typography['12r'], color: Colors.white500},
  capitals: {...Typography['10m'], color: Colors.white500, textTransform: 'uppercase'},
});
