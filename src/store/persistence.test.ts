/*
 * Checks the saved copy in both directions: a test writes entries and looks at the slices of a
 * newly started store, or changes the store and reads back what was saved. `save` writes the
 * single entry of version 1, `restart` plays the next start of the app, and `settle` waits for the
 * saving that follows a change. The entries outlive a store, which is what the restarts rely on,
 * so they are removed before each test. The last group adds a secure store, played by a map.
 */
import {AsyncStore} from '@/platform/keyValueStore';
import {secureStore} from '@/platform/secureStore';
import {noteFailure, noteRestart} from '@/session/failedStart';
import {queryClientPersister} from '@/session/queryCache';
import {Storage} from '@/session/Storage';
import {initializeStore, rehydrateStore} from '.';
import {login, logoutSuccess} from './app/actions';
import {setOnBoardingStatus} from './onBoarding';
import {SAVED_STORE_KEY, SAVED_STORE_KEYS} from './persistence';
import {updateProductBrowsingHistory} from './products/slices';

const mai = {id: 42, name: 'Mai'};
const signedIn = {user: mai, isLogin: true, accessToken: 't'};

const save = (slices: unknown) =>
  AsyncStore.setItem(SAVED_STORE_KEY, JSON.stringify({version: 1, slices}));
/**
 * An absent entry reads as an empty object, so its `slices` are undefined and nothing throws.
 */
const readSaved = async (key = SAVED_STORE_KEY) =>
  JSON.parse((await AsyncStore.getItem(key)) ?? '{}');
/**
 * Saving sleeps once before each round and then awaits its writes one after the other, so it needs
 * more than a single turn of the timer.
 */
const settle = () => new Promise(resolve => setTimeout(resolve, 20));

/**
 * Only the store is new; the entries and the state of the imported modules stay as the run before
 * left them.
 */
async function restart() {
  Storage.CentralStore = initializeStore();
  await new Promise<void>(rehydrateStore);
  return Storage.CentralStore;
}

beforeEach(async () => {
  for (const key of SAVED_STORE_KEYS) await AsyncStore.removeItem(key);
});
afterEach(() => {
  jest.restoreAllMocks();
  // Has to come after the restoring, which also takes back replaced properties and would undo it.
  jest.replaceProperty(secureStore, 'isAvailable', false);
});

// Each row names the saved slices, the slice to look at and its state after the start. A slice is
// taken or dropped as a whole by its shape; in one that is taken, each saved field other than null
// replaces the initial one. So {user: mai} alone brings the user back, while `isLogin` stays false
// and `accessToken` stays empty.
it.each([
  [
    'a missing field keeps its initial value',
    {app: {user: mai}},
    'app',
    {...signedIn, isLogin: false, accessToken: ''},
  ],
  [
    'nothing deeper is merged',
    {bubble: {bubbleAds: {visible: true}}},
    'bubble',
    {bubbleAds: {visible: true}, floatingAds: null},
  ],
  [
    'a list is replaced',
    {productBrowsingHistory: {data: [{id: 7}]}},
    'productBrowsingHistory',
    {data: [{id: 7}]},
  ],
  [
    'a slice of another kind is dropped',
    {productBrowsingHistory: [{id: 7}], cart: 'x'},
    'productBrowsingHistory',
    {data: []},
  ],
  [
    'null in the place of a record or a list keeps its initial value',
    {userAssistant: {pregnant: null, children: null, displayablePostIds: [7]}},
    'userAssistant',
    {pregnant: {}, children: [], posts: [], displayablePostIds: [7]},
  ],
  [
    'a slice with a date that is no text starts anew',
    {userAssistant: {pregnant: {dueDate: 18}, displayablePostIds: [7]}},
    'userAssistant',
    {pregnant: {}, children: [], posts: [], displayablePostIds: []},
  ],
  ['so does one with a text for a number', {cart: {itemInCart: '3'}}, 'cart', {itemInCart: 0}],
  [
    'a field that may be missing may be null',
    {userAssistant: {pregnant: {dueDate: null, week: 3}, children: [{id: 1, info: null}, null]}},
    'userAssistant',
    expect.objectContaining({pregnant: {dueDate: null, week: 3}, children: [{id: 1, info: null}]}),
  ],
  [
    'a slice that is never saved stays initial',
    {conversations: {data: [{id: 1}]}},
    'conversations',
    expect.objectContaining({data: []}),
  ],
] as const)('restores: %s', async (_case, slices, name, expected) => {
  await save(slices);
  expect((await restart()).getState()[name]).toEqual(expected);
});

// The first text makes the parsing throw, the next two have no `slices`, and the last has a list
// there. `readEntry` answers each with no slices at all.
it.each(['not JSON', '[]', 'null', '{"slices":[1]}'])(
  'starts with initial slices when the copy is %s',
  async text => {
    await AsyncStore.setItem(SAVED_STORE_KEY, text);
    expect((await restart()).getState().app.isLogin).toBe(false);
  },
);

it('keeps a slice that changed before the copy was read', async () => {
  await save({app: signedIn, cart: {itemInCart: 3}});
  Storage.CentralStore = initializeStore();
  // The login comes between the creation of the store and the reading. `app` is then no longer the
  // object it was created with, so the saved one is left out, while the untouched `cart` still
  // gets its 3.
  Storage.CentralStore.dispatch(
    login.success({user: {id: 7}, token: 'new', authType: 'phone_otp'}),
  );
  await new Promise<void>(rehydrateStore);
  const {app, cart} = Storage.CentralStore.getState();
  expect([app.accessToken, cart.itemInCart]).toEqual(['new', 3]);
});

it('goes on without the copy when reading hangs, and does not overwrite it', async () => {
  await save({app: signedIn});
  jest.useFakeTimers();
  jest.spyOn(AsyncStore, 'getItem').mockReturnValue(new Promise(() => {}));
  const onRestored = jest.fn();
  Storage.CentralStore = initializeStore();
  rehydrateStore(onRestored);
  await jest.advanceTimersByTimeAsync(6000);
  // `restore` still waits for the hanging read and hasn't reached `keepSaved`, so this change
  // isn't written and the old entry survives.
  Storage.CentralStore.dispatch(logoutSuccess());
  await jest.advanceTimersByTimeAsync(100);
  jest.useRealTimers();
  jest.restoreAllMocks();
  expect(onRestored).toHaveBeenCalledTimes(1);
  expect((await readSaved()).slices.app).toEqual(signedIn);
});

it('saves every change of a persisted slice', async () => {
  const store = await restart();
  store.dispatch(login.success({user: mai, token: 'a', authType: 'phone_otp'}));
  await settle();
  const entries = await Promise.all(SAVED_STORE_KEYS.map(readSaved));
  // Only `app` has changed, yet both entries are written, as no slice has a text yet after a
  // start. One holds 1 slice and the other 15, which makes 16.
  const slices = Object.assign({}, ...entries.map(entry => entry.slices));
  expect(slices.app.accessToken).toBe('a');
  expect(Object.keys(slices)).toHaveLength(16);
});

it('takes over the single entry of an older version, and keeps her signed in when the rest has grown too long to be read', async () => {
  await save({app: signedIn, cart: {itemInCart: 3}});
  const store = await restart();
  expect(store.getState()).toMatchObject({app: signedIn, cart: {itemInCart: 3}});
  // This first save splits the old entry in two. The long name goes into the entry of the other
  // slices, and that of the sign-in stays short.
  store.dispatch(updateProductBrowsingHistory({id: 7, name: 'x'.repeat(2_000_000)}));
  await settle();
  expect((await restart()).getState()).toMatchObject({cart: {itemInCart: 3}});

  const read = AsyncStore.getItem;
  // Plays a phone that can't read so long an entry. `readEntry` catches the error, so `cart`
  // starts at 0 while `app` comes from its own entry.
  jest.spyOn(AsyncStore, 'getItem').mockImplementation(async key => {
    const text = await read(key);
    if (text && text.length > 2_000_000) throw new Error('Row too big to fit into CursorWindow');
    return text;
  });
  expect((await restart()).getState()).toMatchObject({app: signedIn, cart: {itemInCart: 0}});
});

it('makes room in a full store, and survives one that stays full', async () => {
  const store = await restart();
  const signIn = async (token: string) => {
    store.dispatch(login.success({user: mai, token, authType: 'phone_otp'}));
    await settle();
    return (await readSaved()).slices?.app.accessToken;
  };
  const full = new Error('full');
  const write = jest.spyOn(AsyncStore, 'setItem');
  const serverData = jest.spyOn(queryClientPersister, 'removeClient');

  // Only the first write fails, that of the other slices. The kept server data is removed once,
  // the second attempt succeeds, and the sign-in follows.
  write.mockRejectedValueOnce(full);
  expect(await signIn('a')).toBe('a');
  expect(serverData).toHaveBeenCalledTimes(1);
  // Now both attempts fail and the error is swallowed, so the entry still holds "a".
  write.mockRejectedValue(full);
  expect(await signIn('b')).toBe('a');
  // The entry is still due after the failures, and the next change writes it.
  write.mockRestore();
  expect(await signIn('c')).toBe('c');
});

it('starts with the sign-in alone after falling over again right after a restart', async () => {
  const user = {...mai, babies: [{info: 5}]};
  await save({app: {...signedIn, user}, cart: {itemInCart: 3}});
  noteFailure();
  expect((await restart()).getState().cart.itemInCart).toBe(3);

  // One failure alone, as above, keeps the whole copy; a failure after a noted restart brings the
  // fresh start. `signInOf` then drops `babies`, because it is an object, and keeps `id` and
  // `name`.
  noteRestart();
  noteFailure();
  const {app, cart} = (await restart()).getState();
  expect([app, cart.itemInCart]).toEqual([signedIn, 0]);
  // After a fresh start `keepSaved` begins with an empty record, so every slice counts as changed
  // and the reduced copy is written without any dispatch.
  await settle();
  expect((await restart()).getState()).toMatchObject({app: signedIn, cart: {itemInCart: 0}});
});

describe('on a phone', () => {
  const secrets = new Map<string, string>();
  beforeEach(() => {
    secrets.clear();
    jest.replaceProperty(secureStore, 'isAvailable', true);
    jest.spyOn(secureStore, 'get').mockImplementation(async key => secrets.get(key) ?? null);
    jest
      .spyOn(secureStore, 'set')
      .mockImplementation(async (key, value) => void secrets.set(key, value));
    jest.spyOn(secureStore, 'delete').mockImplementation(async key => void secrets.delete(key));
  });

  it('takes the token of an older copy over, and removes it there', async () => {
    await save({app: signedIn});
    expect((await restart()).getState().app.accessToken).toBe('t');
    // A moved token makes `restore` begin saving from an empty record, so the entry is written
    // anew at once, now without the token.
    await settle();
    expect([...secrets.values()]).toEqual(['t']);
    expect(await AsyncStore.getItem(SAVED_STORE_KEY)).not.toContain('"t"');
    expect((await restart()).getState().app).toEqual(signedIn);
  });

  it('forgets the token at logout, and a sign-in whose token is lost', async () => {
    await save({app: signedIn});
    const store = await restart();
    await settle();
    // The entry still tells of a sign-in, but its token is gone, so the next start must not count
    // her as signed in.
    secrets.clear();
    expect((await restart()).getState().app.isLogin).toBe(false);
    secrets.set('accessToken', 'old');
    store.dispatch(logoutSuccess());
    Storage.CentralStore.dispatch(login.success({user: mai, token: 'c', authType: 'phone_otp'}));
    await settle();
    Storage.CentralStore.dispatch(logoutSuccess());
    await settle();
    expect(secrets.size).toBe(0);
  });

  it('saves a logout with the next change when the token could not be removed at once', async () => {
    await save({app: signedIn});
    const store = await restart();
    await settle();
    const refusal = new Error('locked');
    // Two refusals, because `keepSaved` tries each write twice; a single one would be made good by
    // the second attempt.
    jest.mocked(secureStore.delete).mockRejectedValueOnce(refusal).mockRejectedValueOnce(refusal);
    store.dispatch(logoutSuccess());
    await settle();
    // This changes another slice, but the text of `app` was left empty by the failed attempts. It
    // is therefore due again, and the token is removed this time.
    store.dispatch(setOnBoardingStatus(true));
    await settle();
    expect((await readSaved()).slices.app.isLogin).toBe(false);
    expect(secrets.size).toBe(0);
  });
});
