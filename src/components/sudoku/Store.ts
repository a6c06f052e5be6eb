import {AsyncStore} from '@/platform/keyValueStore';

async function get(key: string): Promise<unknown> {
  return JSON.parse((await AsyncStore.getItem(key)) ?? 'null');
}

const remove = (key: string) => AsyncStore.removeItem(key);
const multiRemove = (...keys: string[]) => Promise.all(keys.map(remove));

/** Values of any kind in the store of texts, as JSON. A missing one reads as null. */
export const Store = {
  set: (key: string, value: unknown) => AsyncStore.setItem(key, JSON.stringify(value)),
  get,
  multiGet: async (...keys: string[]): Promise<Record<string, unknown>> =>
    Object.fromEntries(await Promise.all(keys.map(async key => [key, await get(key)]))),
  remove,
  multiRemove,
  /** Empties the whole store, not only the game's entries. */
  clear: async () => multiRemove(...(await AsyncStore.getAllKeys())),
};
