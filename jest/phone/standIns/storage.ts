// The phone's three stores, in memory.
import {standInForExpoModule} from './expoModule';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// The fast store keeps its values in memory by itself under Jest; only its bridge is missing.
jest.mock('react-native-nitro-modules', () => ({}));

const secrets = new Map<string, string>();
standInForExpoModule('ExpoSecureStore', {
  getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
  setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
  deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
});
