/*
 * Lays out one product of the cart: picture, name, variant, prices, the end of a flash sale,
 * stepper and gifts. It holds no state of its own: taps go to the session, whose changed view has
 * to come back through the props before another number shows. Whether a count is given decides
 * between a full line and a bundle's companion.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {CartItem} from '@/api/cart/records';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Thumbnail} from '@/components/images/Thumbnail';
import {priceText} from '@/components/products/price';
import {Colors, Typography} from '@/theme';
import {pictureOf} from '../session/cartRecord';
import type {CartSession} from '../session/cartSession';
import {CartFlashsale} from './CartFlashsale';
import {ExpandableGiftBox} from './ExpandableGiftBox';
import {UpdateQuantity} from './UpdateQuantity';

type LineProductProps = {
  item: CartItem;
  session: CartSession;
  /**
   * Comes from the caller and isn't read from the item. A missing price counts as 0 when it is
   * compared with the market price.
   */
  price?: number | null;
  /**
   * Struck through beside the price, and only when it is higher: 120000 against 100000 shows,
   * 100000 against 100000 doesn't.
   */
  priceMarket?: number | null;
  /** Names the variant. */
  variant: ReactNode;
  /** A product without a count is the companion of a bundle: it has no stepper and no gifts. */
  count?: number;
};

/** A product as a single line and a bundle draw it. */
export function LineProduct({item, session, price, priceMarket, variant, count}: LineProductProps) {
  const openProduct = usePressDebounce(() => session.openProduct(item));
  // Compared with undefined and not tested for truth, so a count of 0 would still get its stepper
  // and gifts.
  const isCompanion = count === undefined;
  // Also the key of the countdown below: a new end time mounts a fresh one instead of handing the
  // new time to the old. When it ends, the session's copy of the cart is refreshed.
  const saleEnd = item.flashSale?.endtAt;

  // The order matters: the touchable that fills the row comes first, so what follows is drawn
  // above it. The variant isn't wrapped in a passive view, so it can take taps itself. The
  // stepper's taps carry only the line id and a step of 1 or -1; session.step adds that to its own
  // count and not to the one drawn here, and asks before removing when the result is 0.
  return (
    <View style={styles.product}>
      <View style={styles.row}>
        {/* Lies under the texts, which let taps through, and beside the controls. */}
        <Touchable
          aria-label={item.productName ?? 'Sản phẩm'}
          onPress={() => openProduct()}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.passive}>
          <Thumbnail uri={pictureOf(item)} size={80} />
        </View>
        <View style={styles.details}>
          <View style={[styles.line, styles.passive]}>
            {isCompanion && <Text style={styles.tag}>Deal sốc</Text>}
            <Text numberOfLines={1} style={styles.name}>
              {item.productName}
            </Text>
          </View>
          {variant}
          <View style={[styles.line, styles.passive]}>
            <Text style={[styles.price, item.flashSale && styles.salePrice]}>
              {priceText(price)}
            </Text>
            {(priceMarket ?? 0) > (price ?? 0) && (
              <Text style={styles.struck}>{priceText(priceMarket)}</Text>
            )}
          </View>
          <View style={styles.foot}>
            <View style={[styles.sale, styles.passive]}>
              {saleEnd ? (
                <CartFlashsale
                  key={saleEnd}
                  endtAt={saleEnd}
                  item={item}
                  onEnd={session.copy.refresh}
                />
              ) : null}
            </View>
            {!isCompanion && (
              <UpdateQuantity
                quantity={count}
                name={item.productName}
                onDecrease={() => session.step(item.id, -1)}
                onIncrease={() => session.step(item.id, 1)}
              />
            )}
          </View>
        </View>
      </View>
      {!isCompanion && <ExpandableGiftBox gifts={item.gifts} />}
    </View>
  );
}

/**
 * With 'none' a view and its children let touches through to the touchable beneath. With
 * 'box-none' only the view itself does, so the stepper inside the details and the foot still gets
 * its taps. Giving the foot 'none' would kill the stepper.
 */
const styles = StyleSheet.create({
  product: {paddingVertical: 12, paddingRight: 12},
  row: {flexDirection: 'row', gap: 12},
  passive: {pointerEvents: 'none'},
  details: {flex: 1, gap: 2, pointerEvents: 'box-none'},
  line: {flexDirection: 'row', alignItems: 'center', gap: 6},
  tag: {
    ...Typography['10m'],
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: Colors.red500,
    borderRadius: 3,
    color: Colors.red500,
  },
  name: {...Typography['14r'], flex: 1, color: Colors.ink900},
  price: {...Typography['14b'], color: Colors.ink900},
  salePrice: {color: '#E71F0E'},
  struck: {...Typography['12r'], textDecorationLine: 'line-through', color: Colors.ink400},
  sale: {flexGrow: 1},
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    rowGap: 4,
    pointerEvents: 'box-none',
  },
});
