import {browserStorage, browserStorageKeys} from '../browserStorage';
import {FAST_KEY_PREFIX} from '../fastStore/index.web';
import type {KeyValueStore} from './types';

export const AsyncStore: KeyValueStore = {
  getItem: async key => browserStorage.getItem(key),
  setItem: async (key, value) => browserStorage.setItem(key, value),
  removeItem: async key => browserStorage.removeItem(key),
  getAllKeys: async () => browserStorageKeys().filter(key => !key.startsWith(FAST_KEY_PREFIX)),
  onWrittenElsewhere(key, listener) {
    const onStorage = (event: StorageEvent) => event.key === key && listener();
    window.addEventListener('storage', onStorage);
    return () => window.removeEventListener('storage', onStorage);
  },
};
