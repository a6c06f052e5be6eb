/*
 * Shows the voucher row, a strip of cards for the applied coupons, and the note field. It keeps
 * neither the coupons nor the note: both come in as props, and each tap or keystroke goes back
 * through a callback. A removed coupon therefore stays visible until the parent passes a list
 * without it.
 */
import {ScrollView, StyleSheet, Text, TextInput, useWindowDimensions, View} from 'react-native';
import type {CartCoupon} from '@/api/cart/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography, theme} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';

type CouponBoxProps = {
  coupons: CartCoupon[];
  note: string;
  onPressAddCoupon: () => void;
  /**
   * Receives the id of the coupon whose card was tapped.
   */
  onPressDeleteCoupon: (id: number) => void;
  onChangeNote: (note: string) => void;
};

/** The way to the vouchers, those that are applied, and the note for the seller. */
export function CouponBox({
  coupons,
  note,
  onPressAddCoupon,
  onPressDeleteCoupon,
  onChangeNote,
}: CouponBoxProps) {
  // The debounce keeps a quick second tap from calling onPressAddCoupon twice.
  const addCoupon = usePressDebounce(onPressAddCoupon);
  // A card takes two thirds of the window width less 48, so the next card shows at the edge. A
  // window 390 wide gives (390 - 48) * 2 / 3 = 228. The hook makes the cards follow a rotation or
  // resize.
  const cardWidth = ((useWindowDimensions().width - 48) * 2) / 3;

  // Each coupon appears twice: as a small chip in the voucher row and as a card with its remove
  // button. With no coupons the strip is left out altogether, and a coupon without a description
  // just loses that line. Because of keyboardShouldPersistTaps="handled", a tap on a remove button
  // works while the note's keyboard is up, where it would otherwise only close the keyboard.
  return (
    <View style={styles.box}>
      <Touchable aria-label="Chọn voucher" onPress={() => addCoupon()} style={styles.row}>
        <Icon source={IconAssets.vc} width={20} height={20} fill={Colors.primaryA500} />
        <Text style={styles.choose}>Chọn voucher</Text>
        <View style={styles.chips}>
          {coupons.map(({id, name}) => (
            <Text key={id} numberOfLines={1} style={styles.chip}>
              {name}
            </Text>
          ))}
        </View>
        <FontIcon name="ic-chevron-right" size={18} color={Colors.ink400} />
      </Touchable>
      {coupons.length > 0 && (
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.cards}
        >
          {coupons.map(({id, name, description}) => (
            <View key={id} style={[styles.card, {width: cardWidth}]}>
              <View style={styles.cardHead}>
                <Text numberOfLines={1} style={styles.name}>
                  {name}
                </Text>
                <Touchable
                  aria-label={`Bỏ voucher ${name ?? ''}`}
                  hitSlop={12}
                  onPress={() => onPressDeleteCoupon(id)}
                  style={styles.remove}
                >
                  <FontIcon name="ic-close" size={12} color={Colors.white500} />
                </Touchable>
              </View>
              {description ? (
                <Text numberOfLines={1} style={styles.description}>
                  {description}
                </Text>
              ) : null}
              <Text style={styles.applied}>Đã áp dụng</Text>
            </View>
          ))}
        </ScrollView>
      )}
      <View style={[styles.row, styles.noteRow]}>
        <Text style={styles.label}>Ghi chú</Text>
        <TextInput
          multiline
          // An iPhone follows the last line only in a field that can't scroll by itself.
          scrollEnabled={false}
          aria-label="Ghi chú"
          value={note}
          onChangeText={onChangeNote}
          placeholder="Lưu ý cho người bán..."
          placeholderTextColor={Colors.ink400}
          spellCheck={false}
          autoCorrect={false}
          style={styles.note}
        />
      </View>
    </View>
  );
}

/**
 * The remove button is drawn 18 by 18, and its hitSlop of 12 on each side makes the touch area 42
 * by 42. Chips may shrink, so several long names share the row and are cut off instead of pushing
 * the chevron out. The name in a card takes the free width, which keeps the remove button at the
 * right edge. The note has no outline or padding of its own and grows from a minimum height of 42.
 */
const styles = StyleSheet.create({
  box: {backgroundColor: Colors.white500},
  row: {minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12},
  choose: {...Typography['14m'], color: Colors.primaryA500},
  chips: {flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 4},
  chip: {
    ...Typography['10m'],
    flexShrink: 1,
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: Colors.red500,
    borderRadius: 3,
    color: Colors.red500,
  },
  cards: {gap: 8, paddingHorizontal: 12, paddingBottom: 12},
  card: {
    gap: 2,
    padding: 10,
    borderWidth: 1,
    borderColor: Colors.red100,
    borderRadius: 8,
    backgroundColor: Colors.red50,
  },
  cardHead: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {...Typography['14m'], flex: 1, color: Colors.red700},
  remove: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: Colors.red500,
  },
  description: {...Typography['12r'], color: Colors.ink900},
  applied: {...Typography['12m'], color: theme.BACKGROUND_COLOR_GREEN},
  noteRow: {
    alignItems: 'flex-start',
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: Colors.ink50,
  },
  label: {...Typography['14r'], color: Colors.ink900},
  note: {
    ...Typography['14r'],
    flex: 1,
    minHeight: 42,
    padding: 0,
    textAlign: 'right',
    textAlignVertical: 'top',
    color: Colors.ink900,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
