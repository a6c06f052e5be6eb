/*
 * Edits the form of one shipping address and saves it, then gives the saved entry to the caller
 * and closes. Changes flow from the editor into `form`, and `save` checks them before anything is
 * sent. A passed `shipmentAddress` decides between updating and creating.
 */
import {useState} from 'react';
import {Keyboard, ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {useIsOpen} from '@/components/hooks/useIsOpen';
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
  // Filled from the entry once, on the first render; a later change of the prop does not overwrite
  // what was typed.
  const [form, setForm] = useState(() => formOf(shipmentAddress));
  const [messages, setMessages] = useState<Messages>({});
  const [isSaving, setIsSaving] = useState(false);
  const isOpen = useIsOpen();

  // Takes only the changed fields. Their messages go and those of other fields stay: with faults
  // shown at two fields, editing one leaves the other's. `keepsMessages` leaves them all.
  function change(values: Partial<AddressForm>, {keepsMessages} = {keepsMessages: false}) {
    // Builds on the latest form, so two changes in one event both last.
    setForm(before => ({...before, ...values}));
    if (keepsMessages) return;
    setMessages(shown =>
      Object.fromEntries(Object.entries(shown).filter(([field]) => !(field in values))),
    );
  }

  async function save() {
    Keyboard.dismiss();
    const faults = validate(form);
    // Replaces all messages, so an empty result also clears the old ones.
    setMessages(faults);
    if (Object.keys(faults).length > 0) return;
    setIsSaving(true);
    const fields = getShipmentAddressForConversion(form);
    const reply = await sendOrTell(() =>
      shipmentAddress
        ? perform(dispatch, updateShipmentAddress, {
            shipmentAddressId: shipmentAddress.id,
            ...fields,
          })
        : perform(dispatch, createShipmentAddress, {isSelected: 0, ...fields}),
    );
    // Stays busy after a reply, because the screen is about to close and a second press must not
    // save again. Without a reply the form is unlocked for another try.
    setIsSaving(Boolean(reply));
    if (!reply) return;
    // Who has left meanwhile may have chosen another address.
    callbackUpdateAddress?.(isOpen() && reply.data?.id ? reply.data : undefined);
    popScreen(componentId);
  }

  return (
    <View style={styles.screen}>
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.screen}>
        <View style={isSaving && styles.locked}>
          <ShipmentAddressEditor form={form} messages={messages} onChange={change} />
        </View>
      </ScrollView>
      <FootBar>
        <MainButton title="Lưu" loading={isSaving} onPress={save} />
      </FootBar>
    </View>
  );
}

/**
 * `locked` keeps touches off the editor while saving, so the form still matches what was sent.
 */
const styles = StyleSheet.create({screen: {flex: 1}, locked: {pointerEvents: 'none'}});
