// Sixteen slices survive a restart: they are saved together under one key, and laid over the
// initial state at the next start.
import type {Store} from '@reduxjs/toolkit';
import {AsyncStore} from '@/platform/keyValueStore';
import {restartApp} from '@/platform/restart';
import {queryClientPersister} from '@/session/queryCache';
import {sleep} from '@/utils/timing';
import {isRecord} from '@/utils/validators';
import {withoutHoles} from '@/utils/withoutHoles';
import {type RootState, slicesRestored} from './reducer';
import {putTokenBack, stowToken} from './savedToken';

export const SAVED_STORE_KEY = 'CENTRAL_STORE';
const VERSION = 2;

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

/** Saved fields replace current ones and missing ones stay. A copy of another kind is of no use. */
const layOver = (current: object, saved: unknown) =>
  isRecord(saved) ? {...current, ...saved} : current;

/** The saved slices as they go into the store; one that has changed since its creation stays. */
function mergeSaved(saved: Slices, state: RootState, created: RootState) {
  const names = PERSISTED_SLICES.filter(
    name => saved[name] !== undefined && state[name] === created[name],
  );
  return Object.fromEntries(
    names.map(name => [name, layOver(state[name], saved[name])]),
  ) as Partial<RootState>;
}

async function readSaved(): Promise<Slices> {
  try {
    const copy = JSON.parse((await AsyncStore.getItem(SAVED_STORE_KEY)) ?? '{}');
    return isRecord(copy?.slices) ? withoutHoles(copy.slices) : {};
  } catch {
    return {};
  }
}

/** Writes the slices whenever one of them changes, one write at a time; returns the way to stop. */
function keepSaved(store: Store<RootState>, initiallySaved: Partial<RootState>) {
  let saved = initiallySaved;
  let isSaving = false;
  const texts: Record<string, string> = {};

  const hasChanged = () => PERSISTED_SLICES.some(name => store.getState()[name] !== saved[name]);

  async function write(state: RootState) {
    for (const name of PERSISTED_SLICES) {
      if (texts[name] && state[name] === saved[name]) continue;
      texts[name] = ''; // Due again at the next change, should the token not be stowed now.
      texts[name] = JSON.stringify(name === 'app' ? await stowToken(state.app) : state[name]);
    }
    const slices = PERSISTED_SLICES.map(name => `"${name}":${texts[name]}`).join();
    await AsyncStore.setItem(SAVED_STORE_KEY, `{"version":${VERSION},"slices":{${slices}}}`);
  }

  async function save() {
    if (isSaving || !hasChanged()) return;
    isSaving = true;
    while (hasChanged()) {
      await sleep(0); // Actions that follow each other at once are saved together.
      const state = store.getState();
      await write(state)
        .catch(() => {
          // The store is full. The service can tell its data again; nobody else knows this.
          queryClientPersister.removeClient();
          return write(state);
        })
        .catch(() => undefined); // Lost; the next change tries again.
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
    const {app} = await readSaved();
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
  const saved = await readSaved();
  const {app, isMoved} = await putTokenBack(saved.app);
  store.dispatch(slicesRestored(mergeSaved({...saved, app}, store.getState(), created)));
  stopSaving = keepSaved(store, isMoved ? {} : store.getState());
  stopFollowing = followOtherTabs(store);
}
