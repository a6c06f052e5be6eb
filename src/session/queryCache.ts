// The one cache of server data, and its saved copy.
import {type Query, QueryClient} from '@tanstack/react-query';
import {
  type PersistedClient,
  type Persister,
  persistQueryClientRestore,
  persistQueryClientSubscribe,
} from '@tanstack/react-query-persist-client';
import {FastStorage} from './FastStorage';

const CACHE_KEY = 'SERVER_DATA_CACHE';
const SAVE_INTERVAL = 1000;
const HOUR = 3_600_000;
const DAY = 24 * HOUR;

export const queryClient = new QueryClient({
  defaultOptions: {queries: {gcTime: DAY, staleTime: 12 * HOUR}},
});

// The newest snapshot, saved or about to be: a screen that mounts needn't parse the text again.
let latest: PersistedClient | undefined;
let saveTimer: ReturnType<typeof setTimeout> | undefined;

function save() {
  saveTimer = undefined;
  try {
    FastStorage.set(CACHE_KEY, JSON.stringify(latest));
  } catch {
    // The store is full: the next change tries again.
  }
}

export const queryClientPersister: Persister = {
  persistClient(snapshot) {
    latest = snapshot;
    saveTimer ??= setTimeout(save, SAVE_INTERVAL);
  },
  restoreClient() {
    if (!latest) {
      const text = FastStorage.getString(CACHE_KEY);
      latest = text ? JSON.parse(text) : undefined;
    }
    return latest;
  },
  removeClient() {
    clearTimeout(saveTimer);
    saveTimer = undefined;
    latest = undefined;
    FastStorage.delete(CACHE_KEY);
  },
};

/** Forgets all server data, in memory and on the device. */
export function clearQueryCache() {
  queryClient.clear();
  queryClientPersister.removeClient();
}

/** Forgets all server data too, but asks again for what is on screen. */
export function renewQueryCache() {
  queryClient.resetQueries();
}

const persistence = {
  queryClient,
  persister: queryClientPersister,
  dehydrateOptions: {
    // The memory's day begins anew at each start: without an end the copy would grow for ever.
    shouldDehydrateQuery: ({state}: Query) =>
      state.status === 'success' && Date.now() - state.dataUpdatedAt < DAY,
    // Every mounting screen restores, and a restored mutation would be added again each time.
    shouldDehydrateMutation: () => false,
  },
};

let restored = false;
export const isCacheRestored = () => restored;

/** Lays the saved entries under those in memory; an unreadable copy is discarded. */
export async function restoreQueryCache(): Promise<void> {
  await persistQueryClientRestore(persistence).catch(() => undefined);
  restored = true;
}

let keepers = 0;
let stopSaving: (() => void) | undefined;

/** Saves the cache on every change while at least one caller keeps it; returns the way to stop. */
export function keepQueryCacheSaved(): () => void {
  if (keepers++ === 0) stopSaving = persistQueryClientSubscribe(persistence);
  return () => {
    if (--keepers === 0) stopSaving?.();
  };
}
