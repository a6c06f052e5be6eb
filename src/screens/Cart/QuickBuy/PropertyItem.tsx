/*
 * Renders a variant group as a labelled, scrollable set of pills. The parent holds the choice and
 * the stock rule; this code asks isOutOfStock about the values and reports taps through
 * onSelected. A value's look thus follows from props, with no choice kept here.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {listOf} from '@/api/records';
import type {VariantGroup} from '@/api/shop/records';
import {Touchable} from '@/components/elements/Touchable';
import {usePressThrottle} from '@/components/hooks/usePressThrottle';
import {Colors, Typography} from '@/theme';

/**
 * The type of one entry of a group, taken from the record because items itself may be missing.
 */
type Value = NonNullable<VariantGroup['items']>[number];

type PropertyItemProps = {
  item: VariantGroup;
  /**
   * The sheet passes 0 while nothing is chosen in this group.
   */
  chosenId: number;
  maxHeight?: number;
  isOutOfStock: (valueId: number) => boolean;
  onSelected: (value: Value) => void;
};

/** One group of variants, such as the colours. */
export const PropertyItem = ({
  item,
  chosenId,
  maxHeight,
  isOutOfStock,
  onSelected,
}: PropertyItemProps) => (
  <View role="group" aria-label={item.name ?? undefined} style={styles.group}>
    <Text style={styles.name}>{`${item.name ?? ''}:`}</Text>
    <ScrollView style={{maxHeight}} contentContainerStyle={styles.values}>
      {listOf(item.items).map(value => (
        <VariantItem
          key={value.id}
          item={value}
          isSelected={value.id === chosenId}
          isDisabled={value.id !== chosenId && isOutOfStock(value.id)}
          onSelectedItem={() => onSelected(value)}
        />
      ))}
    </ScrollView>
  </View>
);

type VariantItemProps = {
  item: Value;
  isSelected: boolean;
  /**
   * Not set on the chosen value even when it is out of stock, since a second tap is how the buyer
   * lets go of it.
   */
  isDisabled: boolean;
  onSelectedItem: () => void;
};

function VariantItem({item, isSelected, isDisabled, onSelectedItem}: VariantItemProps) {
  // A hook per value, which is why the pill is a component and not inline in the map.
  const press = usePressThrottle(onSelectedItem);
  return (
    <Touchable
      aria-pressed={isSelected}
      disabled={isDisabled}
      onPress={() => press()}
      style={[styles.value, isSelected && styles.selected, isDisabled && styles.soldOut]}
    >
      <Text style={[styles.label, isSelected && styles.selectedLabel]}>{item.name}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  group: {flexShrink: 1, gap: 8},
  name: {...Typography['14m'], color: Colors.ink900},
  values: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  value: {
    minWidth: 56,
    maxWidth: '100%',
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: Colors.black200,
  },
  selected: {backgroundColor: Colors.brandB},
  soldOut: {opacity: 0.35},
  label: {...Typography['14r'], color: Colors.black},
  selectedLabel: {color: Colors.white500},
});
