// The address book. A tap makes an entry the cart's address.
import {useCallback, useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';
import type {ShipmentAddress} from '@/api/cart/records';
import {listOf} from '@/api/records';
import {Button} from '@/components/elements/Button';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {pushSingleScreen, type ScreenProps} from '@/navigation';
import {popScreen} from '@/navigation/popScreen';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {
  deleteShipmentAddress,
  getShipmentAddresses,
  selectShipmentAddress,
} from '@/store/cart/deliveryActions';
import {perform} from '@/store/cart/operation';
import {Colors, Typography} from '@/theme';
import {useOnClosed} from '../frame/useOnClosed';
import {ShipmentAddressItem} from './ShipmentAddressItem';
import {sendOrTell} from './sendOrTell';

/**
 * The add button is shown for up to 9 entries and disappears at 10.
 */
const MOST_ENTRIES = 10;

export function ShipmentAddresses({
  componentId,
  cartId,
  addressCurrentId,
  reLoadOrderData,
}: ScreenProps<typeof Screens.ShipmentAddresses>) {
  const dispatch = useDispatch();
  // Undefined until a list has been loaded. An empty list is a loaded one and shows the page with
  // just the add button.
  const [entries, setEntries] = useState<ShipmentAddress[]>();
  const [hasFailed, setHasFailed] = useState(false);
  /** The cart's address may have changed. */
  const hasChanged = useRef(false);

  // Also serves as the retry and as the refresh after an edit. A failed refresh leaves the known
  // entries on screen, because hasFailed is read only while there are none.
  const load = useCallback(async () => {
    setHasFailed(false);
    const reply = await perform(dispatch, getShipmentAddresses, {});
    if (reply.type === 'accepted') setEntries(listOf(reply.data));
    else setHasFailed(true);
  }, [dispatch]);
  useEffect(() => void load(), [load]);
  // Has the checkout read its order again after this screen closes, but only if hasChanged is set
  // by then. Calling answered covers a reply that comes after the closing.
  const answered = useOnClosed(() => hasChanged.current && reLoadOrderData?.());

  // answered runs for a refused choice too, since the screen may have closed while the request was
  // under way. The result is undefined when the choice wasn't accepted.
  async function choose(shipmentAddressId: ShipmentAddress['id']) {
    const choice = {cartId, shipmentAddressId};
    const reply = await sendOrTell(() => perform(dispatch, selectShipmentAddress, choice));
    answered();
    return reply;
  }

  async function select({id, selected}: ShipmentAddress) {
    // Marked before the request is sent, so leaving while it is pending still has the checkout
    // read again.
    if (id !== addressCurrentId) hasChanged.current = true;
    // The entry already in use closes the book without a request, unless something has changed.
    // With addressCurrentId 5, a tap on entry 5 with selected 1 just pops the screen, while a tap
    // on entry 8 sets hasChanged and sends the choice. A refused choice keeps the book open.
    const isChosen = (selected === 1 && !hasChanged.current) || (await choose(id));
    if (isChosen) popScreen(componentId);
  }

  /** What she has written on the way to an order is meant for it. */
  function add(saved: ShipmentAddress) {
    setEntries((known = []) => [...known, saved]);
    select(saved);
  }

  // The entry leaves the list only after the deletion is accepted.
  async function remove({id}: ShipmentAddress) {
    if (
      !(await sendOrTell(() => perform(dispatch, deleteShipmentAddress, {shipmentAddressId: id})))
    )
      return;
    // The cart is affected when its own address goes, and also when the last entry goes. entries
    // is still the list from before the removal, so a length of 1 means the book is now empty.
    if (id === addressCurrentId || entries?.length === 1) hasChanged.current = true;
    setEntries(known => known?.filter(entry => entry.id !== id));
  }

  // Called without an address, this opens the editor for a new one. The same argument later tells
  // the callback whether to add the result or replace an entry.
  const edit = (shipmentAddress?: ShipmentAddress) =>
    pushSingleScreen(Storage.currentScreenStackId, Screens.EditShipAddress, 'Thông tin giao nhận', {
      shipmentAddress,
      // Without a saved entry there is nothing to put in the list, so it is loaded again. An
      // edited entry replaces the one with the same id and keeps its position. An edit of the
      // cart's own address counts as a change in either case.
      callbackUpdateAddress(saved) {
        if (shipmentAddress && shipmentAddress.id === addressCurrentId) hasChanged.current = true;
        if (!saved) load();
        else if (!shipmentAddress) add(saved);
        else setEntries(known => known?.map(entry => (entry.id === saved.id ? saved : entry)));
      },
    });

  if (!entries) return hasFailed ? <LoadFailed onRetry={load} /> : <ProgressBar />;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.list}>
      {entries.map(entry => (
        <ShipmentAddressItem
          key={entry.id}
          data={entry}
          onPressSelect={() => select(entry)}
          onPressEdit={() => edit(entry)}
          onPressDelete={() => remove(entry)}
        />
      ))}
      {entries.length < MOST_ENTRIES && (
        <Button
          icon="ic-bunus"
          iconSize={18}
          iconColor={Colors.primaryA500}
          label="Thêm địa chỉ mới"
          labelStyle={styles.addLabel}
          onPress={() => edit()}
          style={styles.add}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.backgroundDark},
  list: {gap: 12, paddingVertical: 12},
  add: {height: 52, gap: 4, backgroundColor: Colors.white500},
  addLabel: {...Typography['14m'], color: Colors.primaryA500},
});
