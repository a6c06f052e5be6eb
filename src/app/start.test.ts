/*
 * Runs the application's start against a fake navigation host and checks which root it sets, when
 * the splash goes and what the realtime connection does. A test saves store slices, calls start,
 * fires the captured launch listener and waits a moment. The results are read from the host's
 * calls, from Storage and from the handlers that the fake realtime client has collected. Modules
 * and their state are shared by all tests, so the setup before each one clears the calls, the
 * handlers and the socket.
 */
import {host as fake} from '@/navigation/fakeHost';
import {crashReporter} from '@/platform/crashReporter';
import {readDeviceInfo} from '@/platform/deviceInfo';
import {AsyncStore} from '@/platform/keyValueStore';
import {createRealtimeClient} from '@/platform/realtime';
import {hideSplash} from '@/platform/splash';
import {vibrate} from '@/platform/vibration';
import {Storage} from '@/session/Storage';
import {Services} from '@/session/services';
import {login, logoutSuccess} from '@/store/app/actions';
import {SAVED_STORE_KEY} from '@/store/persistence';
import {start} from './start';

/**
 * Filled when start() registers its listener, so start() has to run before launch().
 */
let launch: () => void;
/**
 * Object.assign changes the fake itself, so the mocked navigation module, which hands out the same
 * object, has these members too.
 */
const host = Object.assign(fake, {
  registerScreen() {},
  setLazyRegistrator() {},
  constants: jest.fn(async () => ({statusBarHeight: 24, topBarHeight: 50, bottomTabsHeight: 0})),
  // Keeps the listener instead of calling it, so that a test decides when the launch happens.
  onAppLaunched: (listener: () => void) => {
    launch = listener;
  },
});

// Jest lifts these mocks above the imports, so a factory cannot use the imported names and calls
// require itself.
jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/deviceInfo', () => ({
  ...jest.requireActual('@/platform/deviceInfo'),
  readDeviceInfo: jest.fn(async () => ({osName: 'Android'})),
}));
jest.mock('@/platform/splash', () => ({hideSplash: jest.fn()}));
jest.mock('@/platform/vibration', () => ({vibrate: jest.fn()}));
jest.mock('@/platform/realtime', () => ({createRealtimeClient: jest.fn()}));
// The icons count as loaded from the beginning, so no test waits for them.
jest.mock('@/theme/iconsMap', () => ({iconsMap: {}, iconsLoader: Promise.resolve(true)}));
// This request never settles, so in these tests the inbox is filled by pushed messages alone.
jest.mock('@/api/chat/requests', () => ({fetchConversations: () => new Promise(() => {})}));
jest.mock('@/api/pushToken', () => ({refreshFCMToken: jest.fn()}));

type Handler = (data: {type: string; data: unknown} | null) => void;
/**
 * Keyed by channel and event, as in 'user.42 SKPushUser'. Listening twice under one key leaves a
 * single entry, so repeated connections show in the client count instead.
 */
const listened = new Map<string, Handler>();
const disconnect = jest.fn();

const rootIds = () =>
  (host.setRoot.mock.calls as unknown as [{id: string}][]).map(([layout]) => layout.id);
/**
 * The launch gives the tests no promise to await, so they wait 30 ms of real time. Under fake
 * timers this would hang unless the clock were moved.
 */
const settle = () => new Promise(resolve => setTimeout(resolve, 30));

/**
 * The slices are saved first because the launch restores the store from them.
 */
async function startWith(slices: object) {
  await AsyncStore.setItem(SAVED_STORE_KEY, JSON.stringify({version: 2, slices}));
  start();
  launch();
  await settle();
}

// Clearing forgets calls but keeps implementations, so the mocks defined above go on working.
beforeEach(() => {
  jest.clearAllMocks();
  listened.clear();
  Services.Socket = {};
  jest.mocked(createRealtimeClient).mockImplementation(() => {
    const listen = <Data>(channel: string, event: string, handler: (data: Data) => void) => {
      listened.set(`${channel} ${event}`, handler as Handler);
      return {listen: jest.fn(), unbind: jest.fn()};
    };
    // These are new for each client, whereas disconnect is shared, so its calls add up over all
    // clients of a test.
    const [revive, onReconnected] = [jest.fn(), jest.fn()];
    return {listen, channel: jest.fn(), leave: jest.fn(), revive, onReconnected, disconnect};
  });
});

const signedIn = {user: {id: 42}, isLogin: true, accessToken: 't'};

describe('the first root', () => {
  // The columns are the case, the saved slices, the expected root and the number of realtime
  // connections. A user without an id gets the login even with isLogin and a token. Onboarding
  // shows for the status idle, not for success or a missing slice, and the connection is opened in
  // both cases.
  it.each([
    ['after installation', {}, 'StackLogin', 0],
    ['for a user without an id', {app: {...signedIn, user: {}}}, 'StackLogin', 0],
    [
      'for a user whose onboarding is due',
      {app: signedIn, onBoarding: {status: 'idle'}},
      'OnBoarding',
      1,
    ],
    [
      'for a user who is through with it',
      {app: signedIn, onBoarding: {status: 'success'}},
      'bottom-tabs-root',
      1,
    ],
    ['for a user who never had it', {app: signedIn}, 'bottom-tabs-root', 1],
  ])('%s', async (_case, slices, rootId, connections) => {
    await startWith(slices);
    // Comparing the whole list also proves that the root was set just once.
    expect(rootIds()).toEqual([rootId]);
    expect(createRealtimeClient).toHaveBeenCalledTimes(connections);
    expect(hideSplash).toHaveBeenCalledTimes(1);
    expect(Storage.deviceInfo).toEqual({osName: 'Android'});
  });

  it.each([
    [
      'the device information fails',
      () => jest.mocked(readDeviceInfo).mockRejectedValueOnce(new Error()),
    ],
    [
      'the crash check fails',
      () =>
        jest.spyOn(crashReporter, 'didCrashOnPreviousExecution').mockRejectedValueOnce(new Error()),
    ],
    ['setting the root fails', () => host.setRoot.mockRejectedValueOnce(new Error())],
  ])('comes, and the splash goes, when %s', async (_case, fail) => {
    // The failure is queued for one call and has to be in place before the launch uses it up. A
    // rejected setRoot is still recorded, so the single root id also shows that there was no
    // second try.
    fail();
    await startWith({app: signedIn});
    expect(rootIds()).toEqual(['bottom-tabs-root']);
    expect(hideSplash).toHaveBeenCalledTimes(1);
  });

  it('does not wait for ever for what it gathers', async () => {
    jest.useFakeTimers();
    // The constants never arrive; the splash must still be gone after 4000 ms. startWith is no use
    // here, as its wait runs on the faked clock.
    host.constants.mockReturnValueOnce(new Promise(() => {}));
    start();
    launch();
    await jest.advanceTimersByTimeAsync(4000);
    jest.useRealTimers();
    expect(hideSplash).toHaveBeenCalledTimes(1);
  });
});

describe('the realtime channel', () => {
  // Does nothing if no one listens on the channel, so the checks for an empty inbox mean something
  // only because a later push gets through.
  const push = (type: string, data: unknown) => listened.get('user.42 SKPushUser')?.({type, data});
  const inbox = () => Storage.CentralStore.getState().conversations.data;

  it('brings chat messages to the inbox, and nothing else', async () => {
    await startWith({app: signedIn});
    const data = {id: 7, chat: {id: 1, sender: {name: 'Lan', image: 'a.png'}}, members: []};
    // First a wrong type with good data, then the right type with an empty chat, with no data, and
    // at last no message at all.
    push('other', data);
    push('chat', {id: 7, chat: {}, members: []});
    push('chat', undefined);
    listened.get('user.42 SKPushUser')?.(null);
    expect(inbox()).toEqual([]);
    expect(vibrate).not.toHaveBeenCalled();
    push('chat', data);
    expect(inbox()).toMatchObject([{id: 7, name: 'Lan', read: false}]);
    expect(vibrate).toHaveBeenCalledWith([50]);

    // The map still holds the handler after the logout, so a late message can be played; the inbox
    // must be empty and stay so.
    Storage.CentralStore.dispatch(logoutSuccess());
    push('chat', data);
    expect(inbox()).toEqual([]);
  });

  it('follows who signs in during the run', async () => {
    await startWith({});
    const {dispatch} = Storage.CentralStore;
    const signIn = (id: number) =>
      dispatch(login.success({user: {id}, token: 't', authType: 'phone_otp'}));
    // The second sign-in of user 42 opens nothing new. The logout disconnects once, and user 43
    // gets the second client: two clients, one disconnect.
    signIn(42);
    signIn(42);
    dispatch(logoutSuccess());
    signIn(43);
    expect([...listened.keys()]).toEqual(['user.42 SKPushUser', 'user.43 SKPushUser']);
    expect(createRealtimeClient).toHaveBeenCalledTimes(2);
    expect(disconnect).toHaveBeenCalledTimes(1);
  });
});
