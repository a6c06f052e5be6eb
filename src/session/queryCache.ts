// The one cache of server data, and its saved copy.
import {
  focusManager,
  type InfiniteData,
  onlineManager,
  type Query,
  type QueryCacheNotifyEvent,
  QueryClient,
} from '@tanstack/react-query';
import {
  type PersistedClient,
  type Persister,
  persistQueryClientRestore,
  persistQueryClientSave,
} from '@tanstack/react-query-persist-client';
import {onReturn} from '@/platform/returns';
import {dateOf} from '@/utils/calendarDays';
import {Refusal} from '@/utils/refusal';
import {withoutHoles} from '@/utils/withoutHoles';
import {onSignedInAgain} from './endedSignIn';
import {FastStorage} from './FastStorage';
import {getToday, onNewDay} from './today';

const CACHE_KEY = 'SERVER_DATA_CACHE';
/** A page's answers come one after another: they are written together, after the last. */
const QUIET = 3000;
/** A write holds the screen up, the longer the more there is. */
const MOST_CHARACTERS = 500_000;
/** How many answers may be too large for the room that is left, before it counts as used up. */
const MOST_LEFT_OUT = 3;
const HOUR = 3_600_000;
const DAY = 24 * HOUR;

// Without a connection everything fails at once: a screen says so and offers another try, and a write
// is sent again only by the user.
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      gcTime: DAY,
      // What was read yesterday may say "today".
      staleTime: ({state}) => (dateOf(state.dataUpdatedAt) === getToday() ? 12 * HOUR : 0),
      networkMode: 'always',
      refetchOnReconnect: true,
      retry: (failures, error) =>
        failures < 3 && onlineManager.isOnline() && !(error instanceof Refusal),
    },
    mutations: {networkMode: 'always'},
  },
});

/** What is out of date is read again when she comes back, and when another day begins. */
export function readAgainInTime() {
  focusManager.setEventListener(readAgain => {
    const stops = [onReturn(() => readAgain()), onNewDay(() => readAgain())];
    return () => stops.forEach(stop => void stop());
  });
}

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
  return [isInvalidated, ...(pagesOf(query)?.pages.slice(0, 1) ?? [data, dataUpdatedAt])];
}

type SavedEntry = {marks: unknown[]; text: string};

/** What the device holds, by the hash of each query. Only what has changed is made a text again. */
let savedEntries: Map<string, SavedEntry> | undefined;
let saveTimer: ReturnType<typeof setTimeout> | undefined;

function entryOf(query: SavedQuery): SavedEntry {
  const marks = marksOf(query);
  const saved = savedEntries?.get(query.queryHash);
  if (saved && marks.every((mark, at) => mark === saved.marks[at])) return saved;
  return {marks, text: JSON.stringify(shortened(query))};
}

/**
 * What is on screen or on a tab comes first, then the newest. That holds for the posts of the feed too,
 * whose query reads nothing itself.
 */
const rankOf = ({queryHash, state}: SavedQuery) =>
  queryClient.getQueryCache().get(queryHash)?.getObserversCount() ? Infinity : state.dataUpdatedAt;

function entriesWithinLimit(queries: SavedQuery[]) {
  const entries = new Map<string, SavedEntry>();
  let room = MOST_CHARACTERS;
  let leftOut = 0;
  for (const query of [...queries].sort((one, other) => rankOf(other) - rankOf(one))) {
    const entry = entryOf(query);
    if (entry.text.length <= room) {
      room -= entry.text.length;
      entries.set(query.queryHash, entry);
    } else if (++leftOut === MOST_LEFT_OUT) break;
  }
  return entries;
}

export const queryClientPersister: Persister = {
  persistClient({timestamp, buster, clientState: {queries}}) {
    const entries = entriesWithinLimit(queries);
    const isSaved = ([hash, entry]: [string, SavedEntry]) => savedEntries?.get(hash) === entry;
    if (entries.size === savedEntries?.size && [...entries].every(isSaved)) return;
    const texts = queries.flatMap(({queryHash}) => entries.get(queryHash)?.text ?? []);
    const state = `{"mutations":[],"queries":[${texts.join()}]}`;
    FastStorage.set(
      CACHE_KEY,
      `{"timestamp":${timestamp},"buster":"${buster}","clientState":${state}}`,
    );
    savedEntries = entries;
  },
  restoreClient() {
    const text = FastStorage.getString(CACHE_KEY);
    if (!text) return undefined;
    const copy: PersistedClient = JSON.parse(text);
    for (const {state} of copy.clientState.queries) withoutHoles(state.data);
    return copy;
  },
  removeClient() {
    clearTimeout(saveTimer);
    saveTimer = undefined;
    savedEntries = undefined;
    FastStorage.delete(CACHE_KEY);
  },
};

/** Forgets all server data, in memory and on the device. */
export function clearQueryCache() {
  queryClient.clear();
  queryClientPersister.removeClient();
}

/** Forgets what no open screen shows. */
export function forgetUnshownData() {
  queryClient.removeQueries({type: 'inactive'});
}

// What is on screen stays there meanwhile.
onSignedInAgain(() => queryClient.invalidateQueries());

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
  },
};

let restored = false;
export const isCacheRestored = () => restored;

/** Lays the saved entries under those in memory; an unreadable copy is discarded. */
export async function restoreQueryCache(): Promise<void> {
  await persistQueryClientRestore(persistence).catch(() => undefined);
  restored = true;
}

function save() {
  saveTimer = undefined;
  // When the store is full, the next change tries again.
  persistQueryClientSave(persistence).catch(() => {});
}

function saveSoon({type}: QueryCacheNotifyEvent) {
  if (type.startsWith('observer')) return;
  clearTimeout(saveTimer);
  saveTimer = setTimeout(save, QUIET);
}

let keepers = 0;
let stopSaving: (() => void) | undefined;

/** Saves the cache after changes while at least one caller keeps it; returns the way to stop. */
export function keepQueryCacheSaved(): () => void {
  if (keepers++ === 0) stopSaving = queryClient.getQueryCache().subscribe(saveSoon);
  return () => {
    if (--keepers === 0) stopSaving?.();
  };
}
