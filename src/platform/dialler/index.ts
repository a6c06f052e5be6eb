import {open} from '../opener';

/** Opens the phone's dialler with this number; the user decides whether to call. */
export const dial = (phone: string): Promise<void> =>
  open(`tel:${encodeURIComponent(phone.replace(/[^\d+*#]/g, ''))}`);
