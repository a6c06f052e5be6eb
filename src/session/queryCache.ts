// The one cache of server data, and its saved copy.
import {type InfiniteData, type Query, QueryClient} from '@tanstack/react-query';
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

export const firstPageOf = <Page>({pages, pageParams}: InfiniteData<Page>): InfiniteData<Page> => ({
  pages: pages.slice(0, 1),
  pageParams: pageParams.slice(0, 1),
});

type SavedQuery = PersistedClient['clientState']['queries'][number];

// A long list is saved with its first page only, and its further pages cause no write: a write
// holds the screen up, just when the user is scrolling.
const pagesOf = ({meta, state}: SavedQuery) =>
  meta?.savesFirstPageOnly ? (state.data as InfiniteData<unknown>) : undefined;

function shortened(query: SavedQuery): SavedQuery {
  const pages = pagesOf(query);
  return pages ? {...query, state: {...query.state, data: firstPageOf(pages)}} : query;
}

/** The values of an entry that are worth a write when they change. */
function marksOf(query: SavedQuery): unknown[] {
  const {data, dataUpdatedAt, isInvalidated} = query.state;
  return [
    query.queryHash,
    isInvalidated,
    ...(pagesOf(query)?.pages.slice(0, 1) ?? [data, dataUpdatedAt]),
  ];
}

let savedMarks: unknown[] | undefined;

function save() {
  saveTimer = undefined;
  if (!latest) return;
  const {queries} = latest.clientState;
  const marks = queries.flatMap(marksOf);
  if (marks.length === savedMarks?.length && marks.every((mark, at) => mark === savedMarks?.[at]))
    return;
  try {
    const clientState = {...latest.clientState, queries: queries.map(shortened)};
    FastStorage.set(CACHE_KEY, JSON.stringify({...latest, clientState}));
    savedMarks = marks;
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
    savedMarks = undefined;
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

const looked = new WeakMap<object, boolean>();

/** Whether something in the data is still on its way to the service, as a comment just written. */
function holdsPlaceholder(data: unknown): boolean {
  if (typeof data !== 'object' || data === null) return false;
  const holds =
    looked.get(data) ??
    (('isDisabled' in data && data.isDisabled === true) ||
      Object.values(data).some(holdsPlaceholder));
  looked.set(data, holds);
  return holds;
}

const persistence = {
  queryClient,
  persister: queryClientPersister,
  dehydrateOptions: {
    // The memory's day begins anew at each start: without an end the copy would grow for ever.
    shouldDehydrateQuery: ({state}: Query) =>
      state.status === 'success' &&
      Date.now() - state.dataUpdatedAt < DAY &&
      // The next run would never send it.
      !holdsPlaceholder(state.data),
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
