import {Keyboard, StyleSheet, View} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {Button} from '@/components/elements/Button';
import {FloatLabelTextField} from '@/components/elements/FloatLabelTextField';
import {FontIcon} from '@/components/elements/FontIcon';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {isNarrow} from '@/utils/scaling';
import {useLeadForm} from './useLeadForm';
import {WaveFoot} from './WaveFoot';

const PHONE_LENGTH = 10;

const dropdown = () => (
  <FontIcon name="ic-dropdown" size={14} color={Colors.ink400} style={styles.dropdown} />
);

/** A learner who hasn't bought a course leaves her number and address, to be called back. */
export function ModalSubmitLead(props: ScreenProps<typeof Screens.ModalSubmitLead>) {
  const {fields, errors, isLoading, change, pickProvince, pickDistrict, confirm} =
    useLeadForm(props);

  const typed = (name: 'phone' | 'address') => ({
    showFloatLabel: true,
    borderRadius: 8,
    value: fields[name],
    hasError: errors[name],
    readOnly: isLoading,
    wrapperStyle: styles.field,
    onChangeText: (text: string) => change(name, text),
    inputAccessory: () =>
      fields[name] ? (
        <Button
          icon="ic-close"
          iconSize={14}
          iconColor={Colors.ink400}
          aria-label="Xoá"
          disabled={isLoading}
          onPress={() => change(name, '')}
          style={styles.clear}
        />
      ) : null,
  });
  const picked = (name: 'province' | 'district') => ({
    showFloatLabel: true,
    borderRadius: 8,
    editable: false,
    value: fields[name]?.name ?? '',
    hasError: errors[name],
    wrapperStyle: [styles.field, styles.half],
    inputStyle: styles.place,
    inputAccessory: dropdown,
  });

  return (
    <Dialog
      title="Nhập thông tin mua hàng"
      onPressBackdrop={() =>
        Keyboard.isVisible() ? Keyboard.dismiss() : closeModal(props.componentId)
      }
      cardStyle={styles.card}
    >
      <FloatLabelTextField
        {...typed('phone')}
        placeholder="Nhập số điện thoại"
        keyboardType="numeric"
        maxLength={PHONE_LENGTH}
      />
      <View style={styles.places}>
        <FloatLabelTextField
          {...picked('province')}
          placeholder="Tỉnh / Thành"
          onPress={pickProvince}
        />
        <FloatLabelTextField
          {...picked('district')}
          placeholder="Quận / Huyện"
          onPress={pickDistrict}
        />
      </View>
      <FloatLabelTextField {...typed('address')} placeholder="Địa chỉ chi tiết" />
      <WaveFoot>
        <ActionButton
          title="XÁC NHẬN"
          loading={isLoading}
          onPress={confirm}
          style={styles.button}
          textStyle={Typography['14b']}
        />
      </WaveFoot>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: {marginHorizontal: -4, borderRadius: 20},
  field: {marginTop: 6},
  places: {flexDirection: 'row', gap: 8},
  half: {flex: 1},
  // On a narrow phone the names of the two places need the room of their padding.
  place: {...Typography['14r'], paddingRight: 0, ...(isNarrow && {marginLeft: 0, paddingLeft: 8})},
  dropdown: {marginRight: isNarrow ? 4 : 8},
  clear: {width: 40, height: 44},
  button: {marginTop: 0},
});
