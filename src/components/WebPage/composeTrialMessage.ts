import {isNullOrEmpty} from '@/utils/validators';
import type {PageData} from './messages';

/** Puts all that a registration form holds beside name and phone into words, the user's own first. */
export function composeTrialMessage({name, phone, message, ...fields}: PageData): string {
  const entries = Object.entries(fields)
    .filter(([, value]) => !isNullOrEmpty(value))
    .map(([field, value]) => `${field}: ${value}`);
  return [...(isNullOrEmpty(message) ? [] : [message]), ...entries].join('. ');
}
