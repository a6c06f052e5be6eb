// Action creators of the provinces and districts, and of the address book.
import type {
  AddressFields,
  DeliveryDistrict,
  DeliveryProvince,
  ShipmentAddress,
} from '@/api/cart/records';
import type {NewAddress} from '@/api/cart/requests';
import {asyncAction} from '../actions';
import type {Replies} from './operation';

export type Places = {provinces: DeliveryProvince[]; districts: DeliveryDistrict[]};
export type Place = {province: DeliveryProvince; district: DeliveryDistrict};
/** A place with the service's estimate for it. */
export type DeliveryLocation = Place & {shippingFee?: unknown; shippingTime?: unknown};

/** The results are always of the family DELIVERY, also where the request is not. */
const deliveryAction = <Request, Success = unknown>(family: string, name: string) =>
  asyncAction<Request, Success>(
    `${family}/${name}`,
    `DELIVERY/${name}_SUCCESS`,
    `DELIVERY/${name}_ERROR`,
  );

export const getDeliveryLocation = deliveryAction<Replies<Places>, Places>(
  'DELIVERY',
  'GET_DELIVERY_LOCATION',
);

/** The provinces alone. They are not saved: the pickers need them together with the districts. */
export const getGeoProvinces = deliveryAction<Replies<DeliveryProvince[] | null>>(
  'DELIVERY',
  'GET_GEO_PROVINCES',
);

export const setDeliveryAddress = deliveryAction<Place & Replies, DeliveryLocation>(
  'DELIVERY',
  'SET_DELIVERY_LOCATION',
);

export const getShipmentAddresses = deliveryAction<Replies<ShipmentAddress[] | null>>(
  'SHIPMENT',
  'GET_SHIPMENT_ADDRESSES',
);

export const selectShipmentAddress = deliveryAction<
  {cartId?: number | null; shipmentAddressId: number} & Replies
>('SHIPMENT', 'SELECT_SHIPMENT_ADDRESS');

export const createShipmentAddress = deliveryAction<NewAddress & Replies<ShipmentAddress | null>>(
  'SHIPMENT',
  'CREATE_NEW_SHIPMENT_ADDRESS',
);

export const updateShipmentAddress = deliveryAction<
  AddressFields & {shipmentAddressId: number} & Replies<ShipmentAddress | null>
>('SHIPMENT', 'UPDATE_SHIPMENT_ADDRESS');

export const deleteShipmentAddress = deliveryAction<{shipmentAddressId: number} & Replies>(
  'SHIPMENT',
  'DELETE_SHIPMENT_ADDRESS',
);
