// A voucher for the products that wait in the cart, and the time that is left for it.
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {ReminderBand} from '@/components/feed/ReminderBand';
import type {AppDispatch} from '@/store';
import {type CartVoucher, hideFeedReminders} from '@/store/feed/reminder';
import {Colors} from '@/theme';
import {CartVoucherCountdown} from './CartVoucherCountdown';
import {CartVoucherFooter} from './CartVoucherFooter';
import {CartVoucherProducts} from './CartVoucherProducts';

/**
 * The plain comparison of `memo` looks at the reference of `data`. That is enough, as the selector
 * in `FeedReminder` keeps its old result while the content is equal.
 */
export const CartVoucherReminder = memo(function CartVoucherReminder({data}: {data: CartVoucher}) {
  // Any field may be missing, and each child gets a default. A voucher with just a
  // `reminderCartId` and a `totalPrice` of 1234567 still shows the price, with a clock at zero and
  // no product rows.
  const {reminder, reminderCartId, endTime, products, couponCode, cartId} = data;
  return (
    <View style={styles.block}>
      <CartVoucherHeader
        image={reminder?.image ?? undefined}
        description={reminder?.description ?? undefined}
        reminderCartId={reminderCartId ?? 0}
      />
      <CartVoucherCountdown endTime={endTime ?? 0} />
      <CartVoucherProducts products={products?.items} />
      <CartVoucherFooter
        cartId={cartId ?? 0}
        couponCode={couponCode ?? ''}
        totalPrice={products?.totalPrice ?? 0}
      />
    </View>
  );
});

type CartVoucherHeaderProps = {image?: string; description?: string; reminderCartId: number};

function CartVoucherHeader({image, description, reminderCartId}: CartVoucherHeaderProps) {
  const dispatch = useDispatch<AppDispatch>();
  // Hides the reminder by `reminderCartId`; the `cartId` in the footer is for opening the cart.
  const close = () => {
    // 0 stands for a missing id, so closing does nothing then. `Number.isFinite` also turns down
    // NaN and a number written as text.
    if (!Number.isFinite(reminderCartId) || reminderCartId <= 0) return;
    dispatch(hideFeedReminders.request({type: 'cart', id: reminderCartId}));
  };
  return <ReminderBand image={image} text={description} onPressClose={close} />;
}

const styles = StyleSheet.create({
  block: {width: '100%', marginBottom: 10, backgroundColor: Colors.white500},
});
