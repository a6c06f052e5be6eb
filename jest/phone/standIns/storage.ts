// The phone's three stores, in memory.
import {standInForExpoModule} from './expoModule';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// The fast store keeps its values in memory by itself under Jest; only its bridge is missing.
jest.mock('react-native-nitro-modules', () => ({}));

// A secret keeps the rule of its first write. An iPhone that is locked heeds it.
const AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY = 1;
const WHEN_UNLOCKED = 5;
const secrets = new Map<string, {value: string; rule: number}>();
export const phone = {isLocked: false};

standInForExpoModule('ExpoSecureStore', {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  async getValueWithKeyAsync(key: string) {
    const secret = secrets.get(key);
    if (phone.isLocked && secret?.rule === WHEN_UNLOCKED) {
      throw new Error('User interaction is not allowed.');
    }
    return secret?.value ?? null;
  },
  async setValueWithKeyAsync(
    value: string,
    key: string,
    {keychainAccessible = WHEN_UNLOCKED}: {keychainAccessible?: number},
  ) {
    secrets.set(key, {value, rule: secrets.get(key)?.rule ?? keychainAccessible});
  },
  deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
});
