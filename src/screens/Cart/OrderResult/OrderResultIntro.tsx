// What the result screen says about an order that was placed, and about one that failed.
import {Image} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import {METHOD_PAYMENT} from '@/config/constants/shop';
import type {OrderResultProps} from '@/navigation/params/cart';
import {Colors, Typography} from '@/theme';
import {MainButton} from '../frame/MainButton';
import {OrderSupportBox} from '../frame/OrderSupportBox';
import {TransferCard} from '../frame/TransferCard';

const THANKS: Record<number, string> = {
  [METHOD_PAYMENT.cod]:
    'Cảm ơn mẹ đã đặt hàng! Vemalo sẽ gửi tin nhắn xác nhận đơn hàng qua SMS hoặc Zalo, mẹ hãy chú ý điện thoại nha!',
  [METHOD_PAYMENT.credit]:
    'Cảm ơn mẹ đã đặt hàng! Vui lòng thực hiện chuyển khoản đến tài khoản khoản bên dưới để hoàn tất thanh toán!',
};

type OrderResultIntroProps = OrderResultProps & {onPressBack: () => void; onPressOrder: () => void};

export function OrderResultIntro({
  methodPayment,
  transferInfo,
  address,
  amount,
  onPressBack,
  onPressOrder,
}: OrderResultIntroProps) {
  const isTransfer = methodPayment === METHOD_PAYMENT.credit;
  // The account comes with the answer to the order, which may have been lost.
  const hasAccount = Boolean(transferInfo?.recipient?.accountNumber);
  const thanks = THANKS[isTransfer && !hasAccount ? METHOD_PAYMENT.cod : (methodPayment ?? 0)];
  return (
    <View style={styles.intro}>
      <Image source={require('@assets/imgs/cart/order_success.webp')} style={styles.picture} />
      <Text role="heading" style={styles.title}>
        Đặt hàng thành công
      </Text>
      {thanks ? <Text style={styles.text}>{thanks}</Text> : null}
      {isTransfer && hasAccount && (
        <TransferCard transferInfo={transferInfo} phone={address?.phone} amount={amount} />
      )}
      {isTransfer && <OrderSupportBox />}
      {thanks ? (
        <View style={styles.buttons}>
          <MainButton isOutlined title="Về trang chủ" onPress={onPressBack} style={styles.half} />
          <MainButton title="Xem đơn hàng" onPress={onPressOrder} style={styles.half} />
        </View>
      ) : null}
    </View>
  );
}

type OrderFailureProps = {
  reason: string;
  onRetry: () => void;
  /** Given when the order may exist all the same. Then she is not told to pay again. */
  onPressOrder?: () => void;
};

export const OrderFailure = ({reason, onRetry, onPressOrder}: OrderFailureProps) => (
  <View style={styles.intro}>
    <Image source={require('@assets/imgs/cart/order_failure.webp')} style={styles.picture} />
    <Text role="heading" style={[styles.title, styles.failed]}>
      {onPressOrder ? reason : 'Đặt hàng không thành công'}
    </Text>
    {onPressOrder ? (
      <View style={styles.buttons}>
        <MainButton isOutlined title="Đặt hàng lại" onPress={onRetry} style={styles.half} />
        <MainButton title="Xem đơn hàng" onPress={onPressOrder} style={styles.half} />
      </View>
    ) : (
      <>
        <Text style={styles.text}>
          Lý do: <Text style={Typography['14m']}>{reason}</Text>
          {'\nĐã có lỗi xảy ra khi hoàn tất đơn hàng. Vui lòng thực hiện thanh toán lại đơn hàng.'}
        </Text>
        <Text style={styles.hint}>
          • Chọn <Text style={Typography['14m']}>Đặt hàng lại </Text>
          để quay về trang giỏ hàng và tiến hành thực hiện các bước thanh toán lại
        </Text>
        <MainButton title="Đặt hàng lại" onPress={onRetry} />
      </>
    )}
    <OrderSupportBox />
  </View>
);

const styles = StyleSheet.create({
  intro: {gap: 16, padding: 16, backgroundColor: Colors.white500},
  picture: {alignSelf: 'center', width: 150, height: 120},
  title: {...Typography['20b'], textAlign: 'center', color: Colors.ink900},
  failed: {color: Colors.red500},
  text: {...Typography['14r'], textAlign: 'center', color: Colors.ink900},
  hint: {
    ...Typography['14r'],
    paddingTop: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.ink50,
    color: Colors.ink400,
  },
  buttons: {flexDirection: 'row', gap: 12},
  half: {flex: 1},
});
