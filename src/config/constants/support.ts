// Whom a user can call or write to.
import {settings} from '@/platform/settings';

export const CUSTOMER_SUPPORT = {
  customerService: settings.customerServicePhone,
  /** Shown with a dot after the fourth digit. */
  contact: settings.contactPhone.replace(/^(\d{4})(?=\d)/, '$1.'),
  time: '(8h15 - 21h30)',
} as const;

export const CUSTOMER_SUPPORT_ACCOUNT = {
  courseCustomerService: {id: 3025, name: 'Chăm sóc Khách hàng Vemalo'},
  ecommerceShop: {id: 879, name: 'Vemalo Shop'},
} as const;

/** Users with these phones see the onboarding's test entries in the settings. */
export const NUMBER_PHONE_TEST_ONBOARDING: readonly string[] = settings.testerPhones;
