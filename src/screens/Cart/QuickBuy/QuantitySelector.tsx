/*
 * Shows the quantity with two throttled buttons and reports a step of -1 or 1. The number itself
 * belongs to the parent.
 */
import {StyleSheet, Text, View} from 'react-native';
import {usePressThrottle} from '@/components/hooks/usePressThrottle';
import {Colors, Typography} from '@/theme';
import {UpdateQuantity} from '../lines/UpdateQuantity';

type QuantitySelectorProps = {quantity: number; onPressProductQuantity: (step: number) => void};

export function QuantitySelector({quantity, onPressProductQuantity}: QuantitySelectorProps) {
  // At 1 canDecrease is false. The sheet sets a floor of 1 as well, so a late press can't bring
  // the quantity to 0.
  const decrease = usePressThrottle(() => onPressProductQuantity(-1));
  const increase = usePressThrottle(() => onPressProductQuantity(1));
  return (
    <View style={styles.row}>
      <Text style={styles.label}>Số lượng:</Text>
      <UpdateQuantity
        quantity={quantity}
        canDecrease={quantity > 1}
        onDecrease={decrease}
        onIncrease={increase}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  label: {...Typography['14m'], color: Colors.ink900},
});
