/*
 * Offers the payment methods as a group of radio rows. The choice lives in the parent:
 * methodPayment comes in, a tap reports a code through onSelect, and the mark moves when the new
 * value comes back.
 */
import {Image} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import {TickMark} from '@/components/elements/TickMark';
import {Touchable} from '@/components/elements/Touchable';
import {METHOD_PAYMENT} from '@/config/constants/shop';
import {Colors, Typography} from '@/theme';
import {Block} from './Block';

/**
 * The rows appear in this order. Each code is both the value compared with methodPayment and the
 * one reported on a tap, so the codes must differ from each other.
 */
const METHODS = [
  {
    code: METHOD_PAYMENT.cod,
    text: 'Thanh toán tiền mặt khi nhận hàng',
    icon: require('@assets/imgs/cart/cash.webp'),
  },
  {
    code: METHOD_PAYMENT.credit,
    text: 'Thanh toán chuyển khoản',
    icon: require('@assets/imgs/cart/transfer.webp'),
  },
];

type PaymentMethodBoxProps = {methodPayment: number; onSelect: (method: number) => void};

export const PaymentMethodBox = ({methodPayment, onSelect}: PaymentMethodBoxProps) => (
  <Block title="Phương thức thanh toán">
    <View role="radiogroup" aria-label="Phương thức thanh toán">
      {METHODS.map(({code, text, icon}) => {
        // If methodPayment matches neither code, no row is marked.
        const isSelected = code === methodPayment;
        // Selection shows in the background, the text weight and the tick, and aria-checked tells
        // it to a screen reader. A tap on the selected row reports its code again.
        return (
          <Touchable
            key={code}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(code)}
            style={[styles.row, isSelected && styles.selected]}
          >
            <Image source={icon} style={styles.icon} />
            <Text style={[styles.text, isSelected && Typography['14m']]}>{text}</Text>
            {isSelected && <TickMark checked />}
          </Touchable>
        );
      })}
    </View>
  </Block>
);

const styles = StyleSheet.create({
  row: {minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12},
  selected: {backgroundColor: Colors.primaryA50},
  icon: {width: 28, height: 28},
  text: {...Typography['14r'], flex: 1, color: Colors.ink900},
});
