/*
 * Lays out the address form as four text fields and two list fields, and holds none of the values
 * itself. Each edit leaves through onChange as a partial form, and the new text comes back in
 * through the form prop. Two local helpers, text and place, build the props that connect a field
 * to its value, its message and its way of changing.
 */
import {useRef} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import type {FloatLabelTextFieldHandle} from '@/components/elements/FloatLabelTextField';
import {pushSingleScreen} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import type {AddressForm, Messages, TextField} from './addressForm';
import {InputAddressItem} from './InputAddressItem';

type ShipmentAddressEditorProps = {
  form: AddressForm;
  messages: Messages;
  /** The messages of the changed fields go, unless they are kept. */
  onChange: (change: Partial<AddressForm>, options?: {keepsMessages: boolean}) => void;
};

/** The fields of an address. */
export function ShipmentAddressEditor({form, messages, onChange}: ShipmentAddressEditorProps) {
  // Holds the mounted inputs by field name, so that submitting one field can focus another without
  // a render.
  const inputs = useRef<Partial<Record<TextField, FloatLabelTextFieldHandle | null>>>({});

  // The next field decides the keyboard's behaviour. text('name', 'phone') shows a "next" key,
  // keeps the keyboard up on submit and focuses the phone; text('note') has no next, so it shows
  // "done" and blurs.
  const text = (field: TextField, next?: TextField) => ({
    ref(input: FloatLabelTextFieldHandle | null) {
      inputs.current[field] = input;
    },
    value: form[field],
    hasError: messages[field],
    returnKeyType: next ? ('next' as const) : ('done' as const),
    blurOnSubmit: !next,
    onChangeText: (value: string) => onChange({[field]: value}),
    // Clearing keeps the messages, whereas typing lets the message of the changed field go.
    onClear: () => onChange({[field]: ''}, {keepsMessages: true}),
    onSubmitEditing: () => next && inputs.current[next]?.focus(),
  });

  const place = (field: 'province' | 'district') => ({
    placeholder: 'Chọn',
    value: form[field]?.name ?? '',
    hasError: messages[field],
    style: styles.half,
    // The keyboard may still be up from a text field, so it is dismissed before the selection
    // screen is pushed. Opened from the province field, the selection gets no previous district.
    onPress() {
      Keyboard.dismiss();
      pushSingleScreen(
        Storage.currentScreenStackId,
        Screens.ShipmentAddressSelection,
        'Địa chỉ giao hàng',
        {
          prevProvince: form.province,
          prevDistrict: field === 'district' ? form.district : undefined,
          // Both values go in one change, whichever of the two fields opened the list, so a new
          // province arrives together with its district.
          onSelectComplete: (province, district) => onChange({province, district}),
        },
      );
    },
  });

  return (
    <View style={styles.form}>
      <InputAddressItem
        title="Tên người nhận"
        placeholder="Nhập tên của bạn"
        {...text('name', 'phone')}
      />
      <InputAddressItem
        title="Số điện thoại"
        placeholder="Số điện thoại"
        keyboardType="phone-pad"
        {...text('phone', 'address')}
      />
      <View style={styles.row}>
        <InputAddressItem title="Tỉnh/thành phố" {...place('province')} />
        <InputAddressItem title="Quận/huyện" {...place('district')} />
      </View>
      <InputAddressItem
        title="Địa chỉ chi tiết"
        placeholder="Nhập địa chỉ chi tiết"
        {...text('address', 'note')}
      />
      <InputAddressItem
        title="Ghi chú:"
        placeholder="Nhập ghi chú"
        isRequired={false}
        {...text('note')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: {gap: 16, padding: 12},
  row: {flexDirection: 'row', gap: 12},
  half: {flex: 1},
});
