/*
 * Shows the total of the cart above a button that opens the cart with the voucher's code. It logs
 * one impression when it mounts and a click at each press, both under the same item name, so that
 * the two can be set against each other.
 */
import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {Colors, Typography} from '@/theme';
import {formatNumber} from '@/utils/numbers';

type CartVoucherFooterProps = {cartId: number; couponCode: string; totalPrice: number};

const report = (event: string) => logEvent(event, {item_name: 'feed_cart_reminder'});

/** What the cart comes to, and the way there. */
export function CartVoucherFooter({cartId, couponCode, totalPrice}: CartVoucherFooterProps) {
  // The empty list ties this to the mount: a new price or code in a footer that stays logs no
  // second impression.
  useEffect(() => {
    report(FIREBASE_LOG_EVENT.itemImpression);
  }, []);
  // The click is logged before the cart opens. The code travels with the id of the cart, so the
  // next screen gets both at once.
  const order = () => {
    report(FIREBASE_LOG_EVENT.itemClick);
    openBare(Screens.Cart, {enableCountNumberProductInCart: true, couponCode, cartId}, 'Giỏ hàng');
  };
  return (
    <View style={styles.footer}>
      <View style={styles.total}>
        <Text style={styles.label}>Thành tiền</Text>
        <Text style={styles.price}>{`${formatNumber(totalPrice)}đ`}</Text>
      </View>
      <ActionButton title="Đặt hàng ngay" onPress={order} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {padding: 12},
  total: {flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between'},
  label: {...Typography['14r'], color: Colors.ink900},
  price: {...Typography['16b'], color: Colors.primaryB500},
  button: {marginTop: 12},
});
