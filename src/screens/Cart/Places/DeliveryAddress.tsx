/*
 * Joins the address picker to the cart's store: the saved province goes in, and the chosen pair
 * goes out through setDeliveryAddress.
 */
import {useDispatch, useSelector} from 'react-redux';
import {type ScreenProps, showToast} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import type {RootState} from '@/store';
import {setDeliveryAddress} from '@/store/cart/deliveryActions';
import {perform} from '@/store/cart/operation';
import {SOMETHING_FAILED} from '../frame/messages';
import {ShipmentAddressSelection} from './ShipmentAddressSelection';

/** Records the chosen place, with the service's estimate for it, as where the user has things sent. */
export function DeliveryAddress({componentId}: ScreenProps<typeof Screens.DeliveryAddress>) {
  const dispatch = useDispatch();
  // No district is handed on, so the picker opens on its province page even when an address is
  // saved.
  const prevProvince = useSelector((state: RootState) => state.delivery.address?.province);
  return (
    <ShipmentAddressSelection
      componentId={componentId}
      prevProvince={prevProvince}
      onSelectComplete={async (province, district) => {
        // The picker closes itself without waiting for this reply, so a failure can be told after
        // the screen is gone.
        const reply = await perform(dispatch, setDeliveryAddress, {province, district});
        if (reply.type === 'failed') showToast({message: SOMETHING_FAILED});
      }}
    />
  );
}
