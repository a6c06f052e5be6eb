// The values of the address form, and what is wrong with them.
import type {
  AddressFields,
  DeliveryDistrict,
  DeliveryProvince,
  ShipmentAddress,
} from '@/api/cart/records';
import {isNullOrEmpty, isPhoneNumber, plainPhone} from '@/utils/validators';

export type TextField = 'name' | 'phone' | 'address' | 'note';
export type AddressForm = Record<TextField, string> & {
  province?: DeliveryProvince;
  district?: DeliveryDistrict;
};
/**
 * Keyed by form field; a field without an entry has nothing to report.
 */
export type Messages = Partial<Record<keyof AddressForm, string>>;

/**
 * Turns an entry, or nothing for a new address, into form values. A province or district whose id
 * is absent or 0 counts as not chosen, so validate asks for it.
 */
export const formOf = (entry?: ShipmentAddress): AddressForm => ({
  name: entry?.name ?? '',
  phone: entry?.phone ?? '',
  address: entry?.address ?? '',
  note: entry?.note ?? '',
  province: entry?.province?.id ? entry.province : undefined,
  district: entry?.district?.id ? entry.district : undefined,
});

/** Has no entries when the form can be saved. */
export function validate({name, phone, province, district, address}: AddressForm): Messages {
  // Spreading false adds no key, so only failing fields appear. An empty phone gets the request to
  // enter one, a malformed phone the "not valid" text.
  return {
    ...(!name && {name: 'Vui lòng nhập tên'}),
    ...(!isPhoneNumber(plainPhone(phone)) && {
      phone: isNullOrEmpty(phone) ? 'Vui lòng nhập số điện thoại' : 'Số điện thoại không hợp lệ',
    }),
    ...(!province && {province: 'Vui lòng chọn tỉnh / thành phố'}),
    ...(!district && {district: 'Vui lòng chọn quận / huyện'}),
    ...(!address && {address: 'Vui lòng nhập địa chỉ'}),
  };
}

/**
 * The phone is sent in the same plain form that validate checked. The ids fall back to 0, which a
 * form that passed validate doesn't reach.
 */
export const getShipmentAddressForConversion = ({
  province,
  district,
  phone,
  ...texts
}: AddressForm): AddressFields => ({
  ...texts,
  phone: plainPhone(phone),
  provinceId: province?.id ?? 0,
  districtId: district?.id ?? 0,
});
