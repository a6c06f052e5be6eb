// The synchronous store of the device: the saved server-data cache, and a copy of the entries of
// the asynchronous store.
import {fastStore} from '@/platform/fastStore';
import {AsyncStore} from '@/platform/keyValueStore';

const MIGRATED_KEY = 'MIGRATED_TO_FAST_STORAGE';

export const FastStorage = fastStore;

const BOOLEANS = new Map([
  ['true', true],
  ['false', false],
]);

/** Copies every entry of the asynchronous store; rejects at the first one that can't be read. */
export async function migrateToFastStorage(): Promise<void> {
  for (const key of await AsyncStore.getAllKeys()) {
    const value = await AsyncStore.getItem(key);
    if (value !== null) FastStorage.set(key, BOOLEANS.get(value) ?? value);
  }
  FastStorage.set(MIGRATED_KEY, true);
}

/** Removes an entry from the asynchronous store and its copy from the fast one. */
export async function removeStoredEntry(key: string): Promise<void> {
  FastStorage.delete(key);
  await AsyncStore.removeItem(key);
}
