/*
 * Shows the amounts of a cart's invoice: goods, shipping, one row per discount, and the total
 * under a rule. Nothing is added up here; each figure is taken from the cart as it stands. While
 * the amounts are unknown, the fixed rows stay with a placeholder and the discounts are left out.
 */
import {type StyleProp, StyleSheet, Text, type TextStyle, View} from 'react-native';
import type {CartRecord} from '@/api/cart/records';
import {priceText} from '@/components/products/price';
import {Colors, Typography} from '@/theme';
import {UNKNOWN_AMOUNT} from '../frame/BoxPayment';
import {Block} from './Block';

/** The service's bill, row by row. */
export function Bill({
  cart: {invoice, discounts},
  isUnknown,
}: {
  cart: CartRecord;
  isUnknown: boolean;
}) {
  // isUnknown wins over the value, so an invoice that is still present can't show its figures as
  // current.
  const amount = (value?: number | null) => (isUnknown ? UNKNOWN_AMOUNT : priceText(value));
  // Discount values get their minus sign here, in front of the formatted price, so the total is
  // the only place where their effect is counted.
  return (
    <Block title="Chi tiết thanh toán" icon={require('@assets/imgs/cart/bill.webp')}>
      <View style={styles.rows}>
        <RowText title="Tổng tiền hàng" value={amount(invoice?.subtotal)} />
        <RowText title="Phí vận chuyển" value={amount(invoice?.fee)} />
        {!isUnknown &&
          discounts.map(({name, value}) => (
            <RowText
              key={`${name} ${value}`}
              title={name}
              value={`-${priceText(value)}`}
              valueStyles={styles.discount}
            />
          ))}
        <View style={styles.rule} />
        <RowText
          title="Tổng tiền:"
          value={amount(invoice?.total)}
          titleStyles={Typography['16m']}
          valueStyles={styles.total}
        />
      </View>
    </Block>
  );
}

type RowTextProps = {
  title?: string | null;
  value: string;
  titleStyles?: StyleProp<TextStyle>;
  valueStyles?: StyleProp<TextStyle>;
};

/**
 * The title takes the free width and pushes the value to the right edge. The optional styles come
 * last in each array, so the total can override the common text style.
 */
const RowText = ({title, value, titleStyles, valueStyles}: RowTextProps) => (
  <View style={styles.row}>
    <Text style={[styles.text, styles.title, titleStyles]}>{title}</Text>
    <Text style={[styles.text, valueStyles]}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  rows: {gap: 8, padding: 12},
  row: {flexDirection: 'row', gap: 12},
  text: {...Typography['14r'], color: Colors.ink900},
  title: {flex: 1},
  discount: {color: Colors.red500},
  rule: {height: 1, backgroundColor: Colors.ink50},
  total: {...Typography['16b'], color: Colors.primaryA500},
});
