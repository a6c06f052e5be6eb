// The browser's localStorage, or a stand-in for this run where the browser forbids it.
function memoryStorage(): Storage {
  const entries = new Map<string, string>();
  return {
    get length() {
      return entries.size;
    },
    key: index => [...entries.keys()][index] ?? null,
    getItem: key => entries.get(key) ?? null,
    setItem: (key, value) => void entries.set(key, value),
    removeItem: key => void entries.delete(key),
    clear: () => entries.clear(),
  };
}

function openStorage(): Storage {
  try {
    return window.localStorage ?? memoryStorage();
  } catch {
    return memoryStorage();
  }
}

export const browserStorage = openStorage();

export const browserStorageKeys = (): string[] =>
  Array.from({length: browserStorage.length}, (_, index) => browserStorage.key(index) ?? '');
