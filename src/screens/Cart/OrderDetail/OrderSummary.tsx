import dayjs from 'dayjs';
import {StyleSheet, Text, View} from 'react-native';
import type {OrderRecord} from '@/api/cart/records';
import {priceText} from '@/components/products/price';
import {ORDER_STATUS} from '@/config/constants/shop';
import {Colors, Typography} from '@/theme';
import {checkOrderStatus} from '@/utils/helpers/display';
import {TransferCard} from '../frame/TransferCard';
import {transferFor} from '../frame/transfers';

/** Everything about an order that stands above its products. */
export function OrderSummary({order}: {order: Partial<OrderRecord>}) {
  const isPaymentDue = order.status === ORDER_STATUS.STATUS_ORDER_NEW;
  const transfer = order.id && isPaymentDue ? transferFor(order.id) : undefined;
  const status = checkOrderStatus(order.status ?? Number.NaN);
  const time = order.createdAt ? dayjs.unix(order.createdAt).format('HH:mm [ngày] DD/MM/YYYY') : '';
  return (
    <>
      {transfer && (
        <>
          <Section title="Thông tin chuyển khoản" />
          <TransferCard {...transfer} amount={order.totalPrice} />
        </>
      )}
      <Section title="Thông tin đơn hàng" />
      <View style={styles.rows}>
        <Row title="Mã đơn hàng" value={order.vemaloId} />
        <Row title="Thời gian đặt hàng" value={time} />
        <Row title="Trạng thái đơn hàng" value={status.desc} color={status.color} />
        <Row title="Hình thức thanh toán" value={order.payment} />
        <Row title="Địa chỉ giao hàng" value={order.address} />
        <Row title="Giá sản phẩm" value={priceText(order.productPrice)} />
        <Row title="Phí vận chuyển" value={priceText(order.fee)} />
        <View style={styles.rule} />
        <Row title="Tổng số tiền" value={priceText(order.totalPrice)} color={Colors.primaryA500} />
      </View>
      <Section title="Thông tin người mua" />
      <View style={styles.rows}>
        <Row title="Họ và tên" value={order.user?.name} />
        <Row title="Số điện thoại" value={order.user?.phone} />
      </View>
      <Section title="Sản phẩm" />
    </>
  );
}

const Section = ({title}: {title: string}) => (
  <Text role="heading" style={styles.section}>
    {title}
  </Text>
);

type RowProps = {title: string; value?: string | number | null; color?: string};

const Row = ({title, value, color}: RowProps) => (
  <View style={styles.row}>
    <Text style={styles.title}>{`${title}:`}</Text>
    <Text selectable style={[styles.value, Boolean(color) && {color}]}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  section: {...Typography['14m'], padding: 12, paddingBottom: 8, color: Colors.ink400},
  rows: {gap: 10, padding: 12, backgroundColor: Colors.white500},
  row: {flexDirection: 'row'},
  rule: {height: 1, backgroundColor: Colors.ink50},
  title: {...Typography['14r'], flex: 1, color: Colors.ink900},
  value: {...Typography['14b'], flex: 1, textAlign: 'right', color: Colors.ink900},
});
