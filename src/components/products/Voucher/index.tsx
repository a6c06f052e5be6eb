/*
 * Draws a coupon as a card with its picture, stock badge, name, benefit and time left, and
 * optionally as a checkbox. The wording comes from `couponTexts`, and this component decides which
 * parts appear. The card keeps no selection: a tap hands the id, code and kind to the parent,
 * which answers with a new `isSelected`. A coupon that can't be used gets its reason in a row
 * below the card.
 */
import {ImageBackground} from 'expo-image';
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import type {CouponRecord} from '@/api/cart/records';
import {TickMark} from '@/components/elements/TickMark';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Image} from '@/components/images/Image';
import {useToday} from '@/session/today';
import {Colors, Typography} from '@/theme';
import {
  type CouponKind,
  couponKind,
  discountSentence,
  expiryLine,
  stockLabel,
  whyUnusable,
} from './couponTexts';

type VoucherProps = {
  voucher: CouponRecord;
  /**
   * The kind comes along so that the parent can replace a chosen coupon of the same kind without
   * reading the record again.
   */
  onPress?: (id: number, code: string, kind: CouponKind) => void;
  /**
   * Has an effect only together with `enableCheckBox`, which brings both the tick and the checked
   * state for screen readers.
   */
  isSelected?: boolean;
  enableCheckBox?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The card of a coupon. One that can't be used is grey, takes no tap, and says why. */
export const Voucher = memo(function Voucher({
  voucher,
  onPress,
  isSelected = false,
  enableCheckBox = false,
  style,
}: VoucherProps) {
  // The returned value isn't used. `expiryLine` reads the clock while drawing and `memo` skips
  // renders with equal props, so the time left is only as fresh as the last render.
  useToday();
  // Without `onPress` a tap does nothing. A coupon without a code passes an empty string, so the
  // parent gets a string in either case.
  const press = usePressDebounce(() =>
    onPress?.(voucher.id, voucher.code ?? '', couponKind(voucher)),
  );
  // Only an exact 0 makes the coupon unusable: a record that lacks `available` can still be
  // tapped.
  const isUnusable = voucher.available === 0;
  // An empty text means that the count is unknown, and the badge is then left out altogether.
  const stock = stockLabel(voucher);

  // The reason stands outside the `Touchable`, so it belongs neither to the disabled control nor
  // to the grey box. The checkbox role is spread in only when needed, since a plain card has no
  // checked state to announce.
  return (
    <View style={[styles.whole, style]}>
      <Touchable
        {...(enableCheckBox && {role: 'checkbox', 'aria-checked': isSelected})}
        disabled={isUnusable}
        onPress={() => press()}
        style={[styles.card, isUnusable && styles.unusable]}
      >
        <View style={styles.picture}>
          {voucher.image ? <Image source={voucher.image} style={styles.picture} /> : null}
          {stock ? (
            <ImageBackground
              source={require('@assets/imgs/cart/stock_badge.webp')}
              contentFit="fill"
              style={styles.badge}
            >
              <Text style={styles.stock}>{stock}</Text>
            </ImageBackground>
          ) : null}
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {voucher.name}
          </Text>
          <Text numberOfLines={2} style={styles.sentence}>
            {discountSentence(voucher)}
          </Text>
          <Text numberOfLines={1} style={styles.expiry}>
            {expiryLine(voucher.endTime)}
          </Text>
        </View>
        {enableCheckBox && <TickMark size={24} checked={isSelected} />}
      </Touchable>
      {isUnusable && (
        <View style={styles.reason}>
          <Image source={require('@assets/imgs/cart/unusable.webp')} style={styles.reasonMark} />
          <Text style={styles.reasonText}>{whyUnusable(voucher)}</Text>
        </View>
      )}
    </View>
  );
});

/**
 * `picture` styles both the frame and the image in it. The frame's fixed size and tint hold the
 * place when a coupon has no image, and its badge is placed against the frame's corner. `unusable`
 * has to follow `card` in the style array for its grey to win.
 */
const styles = StyleSheet.create({
  whole: {marginHorizontal: 12, marginVertical: 6},
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 8,
    paddingRight: 12,
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 10,
    backgroundColor: Colors.white500,
  },
  unusable: {backgroundColor: Colors.ink100},
  picture: {width: 84, height: 84, borderRadius: 8, backgroundColor: Colors.primaryB50},
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 24,
    paddingHorizontal: 6,
    paddingVertical: 2,
  },
  stock: {...Typography['10m'], textAlign: 'center', color: Colors.white500},
  texts: {flex: 1, gap: 2},
  name: {...Typography['14m'], color: Colors.ink900},
  sentence: {...Typography['12r'], color: Colors.ink900},
  expiry: {...Typography['12r'], color: Colors.red500},
  reason: {flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 6, marginLeft: 4},
  reasonMark: {width: 16, height: 16},
  reasonText: {...Typography['12r'], flex: 1, color: Colors.ink400},
});
