import type {CartCustomer} from '@/api/cart/records';

/** Street, district and province, as far as they are known. */
export const addressLine = ({address, district, province}: CartCustomer) =>
  [address, district?.name, province?.name].filter(Boolean).join(', ');
