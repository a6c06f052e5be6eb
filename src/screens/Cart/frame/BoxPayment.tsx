/*
 * Draws the bottom bar with a total, an optional saving and one button. The amounts are passed in
 * and only formatted here, and one flag hides them both when they can't be relied on. A press goes
 * through requireLogin before it reaches the caller's handler.
 */
import {StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {priceText} from '@/components/products/price';
import {requireLogin} from '@/navigation';
import {Colors, Typography} from '@/theme';
import {MainButton} from './MainButton';

/** Stands for an amount that could not be read. */
export const UNKNOWN_AMOUNT = '—';

type BoxPaymentProps = {
  total?: number | null;
  /**
   * The saving shows only above 0. Null becomes 0 and undefined becomes NaN in Number(), and
   * neither passes that test.
   */
  discount?: number | null;
  /**
   * Outranks both amounts: the total turns into the dash and the saving is left out, whatever
   * numbers came along.
   */
  isUnknown: boolean;
  textBtnBuy: string;
  onPressBuy: () => void;
};

/** The bar with the total and the button that leads on. */
export function BoxPayment({total, discount, isUnknown, textBtnBuy, onPressBuy}: BoxPaymentProps) {
  // Pads the bar by the lower inset, so the sums and the button stay above the system's bar while
  // the background runs on beneath it.
  const {bottom} = useSafeAreaInsets();
  return (
    <View style={[styles.bar, {paddingBottom: bottom}]}>
      <View role="status" aria-label="Tổng tiền" style={styles.sums}>
        <Text numberOfLines={1} style={styles.label}>
          <Text>Tổng tiền:</Text>{' '}
          <Text style={styles.total}>{isUnknown ? UNKNOWN_AMOUNT : priceText(total)}</Text>
        </Text>
        {!isUnknown && Number(discount) > 0 && (
          <Text style={styles.saving}>{`Tiết kiệm: ${priceText(discount)}`}</Text>
        )}
      </View>
      <View style={styles.half}>
        <MainButton
          title={textBtnBuy}
          onPress={() => requireLogin(onPressBuy)}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * The sums take at least half of the width and the button gets what is left, so a long total
 * narrows the button.
 */
const styles = StyleSheet.create({
  bar: {flexDirection: 'row', backgroundColor: Colors.white500, boxShadow: '0 -1px 6px #00000022'},
  sums: {minWidth: '50%', alignItems: 'flex-end', justifyContent: 'center', paddingHorizontal: 12},
  label: {...Typography['14r'], color: Colors.ink900},
  total: {...Typography['16b'], color: Colors.primaryA500},
  saving: {...Typography['12r'], color: Colors.ink400},
  half: {flex: 1},
  button: {borderRadius: 0},
});
