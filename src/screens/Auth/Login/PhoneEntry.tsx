/*
 * Shows the phone field, the button that continues and the line that leads over to the other ways
 * to sign in. The parent owns the number: typed text goes up through `onChangePhone`, and the
 * `phone` that comes back only decides whether the button is enabled, since the field isn't given
 * it.
 */
import {StyleSheet, Text, View} from 'react-native';
import {ActionButton, FloatLabelTextField} from '@/components/elements';
import {Colors, Typography} from '@/theme';
import {LONGEST_PHONE_TEXT} from '@/utils/validators';

/**
 * Compared with the length of `phone`: 9 characters leave the button disabled, 10 enable it.
 */
const SHORTEST_PHONE = 10;

type PhoneEntryProps = {
  phone: string;
  onChangePhone: (phone: string) => void;
  /**
   * The done key calls this too, without the length check of the button, so it must cope with a
   * short number.
   */
  onContinue: () => void;
};

export const PhoneEntry = ({phone, onChangePhone, onContinue}: PhoneEntryProps) => (
  <View style={styles.entry}>
    <FloatLabelTextField
      placeholder="Nhập số điện thoại"
      keyboardType="number-pad"
      autoComplete="tel"
      autoCapitalize="none"
      returnKeyType="done"
      maxLength={LONGEST_PHONE_TEXT}
      activeColor={Colors.primaryA500}
      inactiveColor={Colors.ink400}
      onChangeText={onChangePhone}
      onSubmitEditing={onContinue}
      wrapperStyle={styles.field}
    />
    <ActionButton
      title="TIẾP TỤC"
      disabled={phone.length < SHORTEST_PHONE}
      enabledColor={Colors.primaryA500}
      onPress={onContinue}
      style={styles.button}
      textStyle={Typography['16m']}
    />
    <View style={styles.separator}>
      <View style={styles.line} />
      <Text style={styles.or}>hoặc sử dụng</Text>
      <View style={styles.line} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  entry: {paddingHorizontal: 32},
  field: {marginTop: 0},
  button: {height: 52, borderRadius: 30, marginTop: 16},
  separator: {flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 16},
  line: {flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: Colors.ink300},
  or: {...Typography['12r'], color: Colors.ink400},
});
