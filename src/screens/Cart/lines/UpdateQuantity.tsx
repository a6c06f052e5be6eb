/*
 * Draws a minus button, a number and a plus button. It keeps no count: a tap only calls back, and
 * the number changes when the parent passes a new quantity. Limits and removal are therefore up to
 * the parent.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {twoDigits} from '@/utils/timing';

type UpdateQuantityProps = {
  quantity: number;
  /** What is counted, for screen readers. */
  name?: string | null;
  /**
   * Turns the minus off and pales its icon. LineProduct leaves it out, so the minus still works at
   * 1, where session.step asks about removal.
   */
  canDecrease?: boolean;
  onDecrease: () => void;
  onIncrease: () => void;
};

/** The stepper. Every tap counts, however quickly it follows the last. */
export function UpdateQuantity({
  quantity,
  name,
  canDecrease = true,
  onDecrease,
  onIncrease,
}: UpdateQuantityProps) {
  // Without a name the label would end in a space, hence the trim. The polite live region has
  // screen readers announce the new number after a tap.
  return (
    <View role="group" aria-label={`Số lượng ${name ?? ''}`.trim()} style={styles.stepper}>
      <Touchable
        aria-label="Giảm số lượng"
        disabled={!canDecrease}
        hitSlop={6}
        onPress={onDecrease}
        style={styles.button}
      >
        <Icon
          source={IconAssets.minus}
          width={15}
          height={15}
          fill={canDecrease ? Colors.ink900 : Colors.ink100}
        />
      </Touchable>
      <Text aria-live="polite" style={styles.count}>
        {twoDigits(quantity)}
      </Text>
      <Touchable aria-label="Tăng số lượng" hitSlop={6} onPress={onIncrease} style={styles.button}>
        <Icon source={IconAssets.plus} width={15} height={15} fill={Colors.ink900} />
      </Touchable>
    </View>
  );
}

/**
 * The least width of the number keeps the buttons from shifting between narrow and wide digits.
 */
const styles = StyleSheet.create({
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 6,
  },
  button: {width: 32, height: 30, alignItems: 'center', justifyContent: 'center'},
  count: {...Typography['14m'], minWidth: 28, textAlign: 'center', color: Colors.ink900},
});
