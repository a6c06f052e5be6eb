/*
 * Renders one titled form field: the title, a star when the field is required, and a
 * FloatLabelTextField that receives the remaining props. Whether onClear is given decides how the
 * field presents itself. With it, the field ends in a clear button while it holds text; without
 * it, in a chevron.
 */
import type {ComponentProps} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {Button} from '@/components/elements/Button';
import {FloatLabelTextField} from '@/components/elements/FloatLabelTextField';
import {FontIcon} from '@/components/elements/FontIcon';
import {Colors, Typography, theme} from '@/theme';

type InputAddressItemProps = ComponentProps<typeof FloatLabelTextField> & {
  title: string;
  isRequired?: boolean;
  /** A field without it is chosen from a list. */
  onClear?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A field of the address form under its title. */
export function InputAddressItem({
  title,
  isRequired = true,
  onClear,
  style,
  ...field
}: InputAddressItemProps) {
  // onClear is tested before the value, so a list field keeps its chevron even when nothing is
  // chosen yet. With onClear, a value of '' gives no accessory and 'Lan' gives the clear button.
  function accessory() {
    if (!onClear)
      return (
        <FontIcon name="ic-chevron-down" size={16} color={Colors.ink400} style={styles.chevron} />
      );
    if (!field.value) return null;
    return (
      <Button
        icon="ic-close"
        iconSize={12}
        iconColor={Colors.white500}
        aria-label={`Xoá ${title}`}
        onPress={onClear}
        style={styles.clear}
      />
    );
  }
  // The field props are spread last, so a caller's own borderRadius or inputStyle would replace
  // the defaults set here.
  return (
    <View role="group" aria-label={title} style={style}>
      <Text style={styles.title}>
        {title}
        {isRequired && <Text style={styles.star}> *</Text>}
      </Text>
      <FloatLabelTextField
        aria-label={title}
        borderRadius={6}
        inputAccessory={accessory}
        wrapperStyle={styles.field}
        inputStyle={styles.input}
        {...field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {...Typography['14m'], color: Colors.ink900},
  star: {color: theme.HIGHLIGHT_TEXT_COLOR},
  field: {marginTop: 6},
  input: {marginLeft: 0},
  chevron: {marginRight: 12},
  clear: {width: 18, height: 18, marginRight: 12, borderRadius: 9, backgroundColor: Colors.ink300},
});
