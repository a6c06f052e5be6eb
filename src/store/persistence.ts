// Sixteen slices survive a restart: they are saved, and laid over the initial state at the next start.
// One whose shape doesn't fit starts anew: a screen that fell over it would do so at every start.
import type {Store} from '@reduxjs/toolkit';
import {AsyncStore} from '@/platform/keyValueStore';
import {restartApp} from '@/platform/restart';
import {takeFreshStart} from '@/session/failedStart';
import {queryClientPersister} from '@/session/queryCache';
import {fits} from '@/utils/fits';
import {sleep} from '@/utils/timing';
import {isRecord} from '@/utils/validators';
import {withoutHoles} from '@/utils/withoutHoles';
import {PREGNANCY} from './family/slices';
import {type RootState, slicesRestored} from './reducer';
import {putTokenBack, stowToken} from './savedToken';

/** Holds the sign-in. */
export const SAVED_STORE_KEY = 'CENTRAL_STORE';
/** Holds all other slices. Android can write an entry of more than 2 MB, but never read it again. */
const OTHERS_KEY = 'CENTRAL_STORE_OTHERS';
export const SAVED_STORE_KEYS = [OTHERS_KEY, SAVED_STORE_KEY];

/** Before version 3 the sign-in and the others were one entry. */
const VERSION = 3;

const PERSISTED_SLICES = [
  'app',
  'cart',
  'courses',
  'permissions',
  'userAssistant',
  'pregnantAssistant',
  'pregnantAssistantTopics',
  'newBornAssistant',
  'newbornAssistantTopics',
  'followingUsers',
  'onBoarding',
  'bubble',
  'productBrowsingHistory',
  'trendingTopics',
  'toolTip',
  'delivery',
] as const satisfies (keyof RootState)[];

type Slices = Record<string, unknown>;

/** What the initial state doesn't tell of a slice's shape. */
const SHAPES: {[Name in keyof RootState]?: Partial<Record<keyof RootState[Name], unknown>>} = {
  userAssistant: {pregnant: PREGNANCY, children: [{info: {}}]},
  pregnantAssistant: {data: PREGNANCY},
  onBoarding: {selectedDate: undefined},
};

/** Saved fields replace the initial ones; what is missing or null there stays. */
function layOver(initial: object, saved: Slices) {
  const told = Object.entries(saved).filter(([, value]) => value !== null);
  return {...initial, ...Object.fromEntries(told)};
}

/** The saved slices as they go into the store; one that has changed since its creation stays. */
function mergeSaved(saved: Slices, state: RootState, created: RootState) {
  const merged = PERSISTED_SLICES.flatMap(name => {
    const slice = saved[name];
    const isUsable = isRecord(slice) && fits(slice, {...created[name], ...SHAPES[name]});
    return isUsable && state[name] === created[name] ? [[name, layOver(state[name], slice)]] : [];
  });
  return Object.fromEntries(merged) as Partial<RootState>;
}

/** The sign-in alone, with what stands directly in the user's record. */
function signInOf({app}: Slices): Slices {
  if (!isRecord(app) || !isRecord(app.user)) return {};
  const plain = Object.entries(app.user).filter(([, value]) => typeof value !== 'object');
  return {app: {...app, user: Object.fromEntries(plain)}};
}

async function readEntry(key: string): Promise<{version?: number; slices: Slices}> {
  try {
    const copy = JSON.parse((await AsyncStore.getItem(key)) ?? '{}');
    return isRecord(copy?.slices) ? {...copy, slices: withoutHoles(copy.slices)} : {slices: {}};
  } catch {
    return {slices: {}};
  }
}

async function readSaved(): Promise<Slices> {
  const {version, slices} = await readEntry(SAVED_STORE_KEY);
  return version === VERSION ? {...(await readEntry(OTHERS_KEY)).slices, ...slices} : slices;
}

/** Writes the slices whenever one of them changes, one write at a time; returns the way to stop. */
function keepSaved(store: Store<RootState>, initiallySaved: Partial<RootState>) {
  let saved = initiallySaved;
  let isSaving = false;
  const texts: Record<string, string> = {};
  const due = new Set(SAVED_STORE_KEYS);

  const hasChanged = () => PERSISTED_SLICES.some(name => store.getState()[name] !== saved[name]);

  async function write(key: string, state: RootState) {
    const names = PERSISTED_SLICES.filter(name => (name === 'app') === (key === SAVED_STORE_KEY));
    for (const name of names) {
      if (texts[name] && state[name] === saved[name]) continue;
      due.add(key);
      texts[name] = ''; // Due again at the next change, should the token not be stowed now.
      texts[name] = JSON.stringify(name === 'app' ? await stowToken(state.app) : state[name]);
    }
    if (!due.has(key)) return;
    const slices = names.map(name => `"${name}":${texts[name]}`).join();
    await AsyncStore.setItem(key, `{"version":${VERSION},"slices":{${slices}}}`);
    due.delete(key);
  }

  async function save() {
    if (isSaving || !hasChanged()) return;
    isSaving = true;
    while (hasChanged()) {
      await sleep(0); // Actions that follow each other at once are saved together.
      const state = store.getState();
      // The sign-in comes last: whoever is signed in finds no data of the user before.
      for (const key of SAVED_STORE_KEYS) {
        await write(key, state)
          .catch(() => {
            // The store is full. The service can tell its data again; nobody else knows this.
            queryClientPersister.removeClient();
            return write(key, state);
          })
          .catch(() => undefined); // Lost; the next change tries again.
      }
      saved = state;
    }
    isSaving = false;
  }

  save();
  return store.subscribe(save);
}

let stopSaving: (() => void) | undefined;
let stopFollowing: (() => void) | undefined;

/**
 * Who signs in or out in one tab of a browser does so in all: a tab that went on as before would save
 * the old session again.
 */
function followOtherTabs(store: Store<RootState>) {
  return AsyncStore.onWrittenElsewhere(SAVED_STORE_KEY, async () => {
    const {app} = (await readEntry(SAVED_STORE_KEY)).slices;
    const {accessToken = ''} = isRecord(app) ? app : {};
    if (accessToken === store.getState().app.accessToken) return;
    stopSaving?.();
    restartApp();
  });
}

/** Merges the saved copy into the store, and from then on keeps the copy up to date. */
export async function restore(store: Store<RootState>, created: RootState) {
  stopSaving?.();
  stopFollowing?.();
  const isFresh = takeFreshStart();
  if (isFresh) queryClientPersister.removeClient();
  const copy = await readSaved();
  const saved = isFresh ? signInOf(copy) : copy;
  const {app, isMoved} = await putTokenBack(saved.app);
  store.dispatch(slicesRestored(mergeSaved({...saved, app}, store.getState(), created)));
  stopSaving = keepSaved(store, isMoved || isFresh ? {} : store.getState());
  stopFollowing = followOtherTabs(store);
}
