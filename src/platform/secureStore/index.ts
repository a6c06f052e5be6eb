import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store';
import type {SecureStore} from './types';

/** An iPhone may start the application while it is locked, and no other phone gets the secrets. */
const RULE = {keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY};

/** A secret keeps the rule of its first write, so those under this rule have names of their own. */
const underRule = (key: string) => `${key}.device`;

export const secureStore: SecureStore = {
  isAvailable: true,
  async get(key) {
    const value = await getItemAsync(underRule(key));
    if (value !== null) return value;
    const earlier = await getItemAsync(key);
    if (earlier !== null) await secureStore.set(key, earlier).catch(() => {});
    return earlier;
  },
  async set(key, value) {
    await setItemAsync(underRule(key), value, RULE);
    await deleteItemAsync(key);
  },
  async delete(key) {
    await deleteItemAsync(underRule(key));
    await deleteItemAsync(key);
  },
};
