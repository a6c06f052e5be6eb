import {useRef, useState} from 'react';
import {Keyboard, ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {ScreenProps} from '@/navigation';
import {popScreen} from '@/navigation/popScreen';
import type {Screens} from '@/navigation/Screens';
import {createShipmentAddress, updateShipmentAddress} from '@/store/cart/deliveryActions';
import {perform} from '@/store/cart/operation';
import {FootBar} from '../frame/FootBar';
import {MainButton} from '../frame/MainButton';
import {
  type AddressForm,
  formOf,
  getShipmentAddressForConversion,
  type Messages,
  validate,
} from './addressForm';
import {ShipmentAddressEditor} from './ShipmentAddressEditor';
import {sendOrTell} from './sendOrTell';

/** Creates an entry of the address book, or changes one. Its button stays above the keyboard. */
export function EditShipAddress({
  componentId,
  shipmentAddress,
  callbackUpdateAddress,
}: ScreenProps<typeof Screens.EditShipAddress>) {
  const dispatch = useDispatch();
  const [form, setForm] = useState(() => formOf(shipmentAddress));
  const [messages, setMessages] = useState<Messages>({});
  const isSaving = useRef(false);

  function change(values: Partial<AddressForm>, {keepsMessages} = {keepsMessages: false}) {
    setForm(before => ({...before, ...values}));
    if (keepsMessages) return;
    setMessages(shown =>
      Object.fromEntries(Object.entries(shown).filter(([field]) => !(field in values))),
    );
  }

  async function save() {
    Keyboard.dismiss();
    const faults = validate(form);
    setMessages(faults);
    if (Object.keys(faults).length > 0 || isSaving.current) return;
    isSaving.current = true;
    const fields = getShipmentAddressForConversion(form);
    const reply = await sendOrTell(() =>
      shipmentAddress
        ? perform(dispatch, updateShipmentAddress, {
            shipmentAddressId: shipmentAddress.id,
            ...fields,
          })
        : perform(dispatch, createShipmentAddress, {isSelected: 0, ...fields}),
    );
    isSaving.current = Boolean(reply);
    if (!reply) return;
    callbackUpdateAddress?.(reply.data?.id ? reply.data : undefined);
    popScreen(componentId);
  }

  return (
    <View style={styles.screen}>
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.screen}>
        <ShipmentAddressEditor form={form} messages={messages} onChange={change} />
      </ScrollView>
      <FootBar>
        <MainButton title="Lưu" onPress={save} />
      </FootBar>
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
