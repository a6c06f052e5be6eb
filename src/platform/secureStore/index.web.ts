/*
 * Reads give null and deletes succeed, but a write rejects rather than lose the secret silently.
 */
import type {SecureStore} from './types';

export const secureStore: SecureStore = {
  isAvailable: false,
  get: async () => null,
  set: async () => {
    throw new Error('A browser has no secure store');
  },
  delete: async () => {},
};
