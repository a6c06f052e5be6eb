// Loads the provinces and districts, and carries the address book's operations to the service.
import {chooseAddressOnce} from '@/api/cart/once';
import * as service from '@/api/cart/requests';
import type {Workers} from '../workers';
import * as actions from './deliveryActions';
import {operation} from './operation';

/**
 * Hands the service's message to `callbackError` on a refusal; without it the callback gets no
 * argument.
 */
const withMessage = {passesMessage: true};

/** The lists are saved and never asked for again, so one without the other counts as a failure. */
async function getDeliveryLocationData() {
  // Both go out together, and a rejection of either fails the whole load.
  const answers = await Promise.all([service.fetchProvinces(), service.fetchDistricts()]);
  const useless = answers.find(({status, data}) => status !== 1 || !Array.isArray(data));
  // Status 0 turns even an accepted answer without a list into a refusal. If both are useless, the
  // message is that of the provinces, which come first.
  if (useless) return {status: 0, msg: useless.msg};
  return {status: 1, data: {provinces: answers[0].data, districts: answers[1].data}};
}

async function setDeliveryLocationData({province, district}: actions.Place) {
  const answer = await service.fetchDeliveryEstimate({
    provinceId: province.id,
    districtId: district.id,
  });
  // An answer without data leaves the fee and time undefined but still returns the place. The
  // status is kept from the answer, so a refusal stays one.
  const {fee, time} = answer.data ?? {};
  return {...answer, data: {province, district, shippingFee: fee, shippingTime: time}};
}

/**
 * `operation` strips the callbacks before sending, so the rest `fields` of an address change hold
 * only the address once the id is taken out. Only `watchSetDeliveryLocation` goes without
 * `withMessage`, so its `callbackError` never receives a text.
 */
export const deliveryWorkers = {
  watchGetDeliveryLocation: operation(
    actions.getDeliveryLocation,
    getDeliveryLocationData,
    withMessage,
  ),
  watchGetGeoProvinces: operation(actions.getGeoProvinces, service.fetchProvinces, withMessage),
  watchSetDeliveryLocation: operation(actions.setDeliveryAddress, setDeliveryLocationData),
  watchGetShipmentAddresses: operation(
    actions.getShipmentAddresses,
    service.fetchAddresses,
    withMessage,
  ),
  watchSelectShipmentAddress: operation(
    actions.selectShipmentAddress,
    ({shipmentAddressId, cartId}) => chooseAddressOnce(shipmentAddressId, cartId),
    withMessage,
  ),
  watchCreateShipmentAddress: operation(
    actions.createShipmentAddress,
    service.sendNewAddress,
    withMessage,
  ),
  watchUpdateShipmentAddress: operation(
    actions.updateShipmentAddress,
    ({shipmentAddressId, ...fields}) => service.sendAddressChange(shipmentAddressId, fields),
    withMessage,
  ),
  watchDeleteShipmentAddress: operation(
    actions.deleteShipmentAddress,
    ({shipmentAddressId}) => service.sendAddressRemoval(shipmentAddressId),
    withMessage,
  ),
} satisfies Workers;
