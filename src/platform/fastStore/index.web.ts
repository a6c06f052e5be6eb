import {browserStorage, browserStorageKeys} from '../browserStorage';
import type {FastStore} from './types';

export const FAST_KEY_PREFIX = 'fast:';

// The browser keeps texts only, so each value starts with a letter for its type.
const TEXT = 't';
const BOOLEAN = 'b';

function read(type: string, key: string): string | undefined {
  const stored = browserStorage.getItem(FAST_KEY_PREFIX + key);
  return stored?.startsWith(type) ? stored.slice(1) : undefined;
}

export const fastStore: FastStore = {
  set(key, value) {
    const type = typeof value === 'boolean' ? BOOLEAN : TEXT;
    browserStorage.setItem(FAST_KEY_PREFIX + key, type + value);
  },
  getString: key => read(TEXT, key),
  getBoolean(key) {
    const value = read(BOOLEAN, key);
    return value === undefined ? undefined : value === 'true';
  },
  delete: key => browserStorage.removeItem(FAST_KEY_PREFIX + key),
  getAllKeys: () =>
    browserStorageKeys()
      .filter(key => key.startsWith(FAST_KEY_PREFIX))
      .map(key => key.slice(FAST_KEY_PREFIX.length)),
};
