import {request} from '@/api/request';
import {host} from '@/navigation/fakeHost';
import {AsyncStore} from '@/platform/keyValueStore';
import {postLocalNotification} from '@/platform/localNotifications';
import {deletePushToken} from '@/platform/pushMessaging';
import {facebook, google} from '@/platform/signInProviders';
import {FastStorage, migrateToFastStorage} from '@/session/FastStorage';
import {keepQueryCacheSaved, queryClient} from '@/session/queryCache';
import {Storage} from '@/session/Storage';
import {Services} from '@/session/services';
import {initializeStore, rehydrateStore} from '..';
import {submitPracticeAction} from '../courses/actions';
import {login, logOut} from '.';

jest.mock('@/api/request');
jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/pushMessaging', () => ({
  ...jest.requireActual('@/platform/pushMessaging'),
  deletePushToken: jest.fn(async () => {}),
}));

const settle = (milliseconds = 20) => new Promise(resolve => setTimeout(resolve, milliseconds));
const fastTexts = () =>
  FastStorage.getAllKeys()
    .map(key => FastStorage.getString(key))
    .join();

it.each([
  ['all goes well', async () => {}],
  ['the push token cannot be deleted', () => Promise.reject(new Error('offline'))],
])(
  'leaves nothing of the user, in memory or on the device, when %s',
  async (_case, deleteToken) => {
    jest.clearAllMocks();
    jest.mocked(deletePushToken).mockImplementation(() => {
      queryClient.setQueryData(['profile'], 'asked for by a screen of the user');
      return deleteToken();
    });
    const leave = jest.fn();
    Services.Socket = {leave};
    Storage.CentralStore = initializeStore();
    await new Promise<void>(rehydrateStore);
    keepQueryCacheSaved();

    const {dispatch} = Storage.CentralStore;
    dispatch(login.success({user: {id: 42}, token: 'secret', authType: 'phone_otp'}));
    Object.assign(Storage, {
      user: {id: 42},
      isLogin: true,
      accessToken: 'secret',
      synchronizing: true,
    });
    queryClient.setQueryData(['feed'], 'a post of the user');
    await AsyncStore.setItem('USER_APP_ID', 'id of the user');
    await AsyncStore.setItem('searchHistoryData', 'searches of the user');
    await AsyncStore.setItem('onBoardingCate', 'category of the user');
    postLocalNotification({id: 1, title: 'a message to the user'});
    expect(document.body.textContent).toContain('a message to the user');
    await settle(1100);
    await migrateToFastStorage();
    expect(fastTexts()).toMatch(/secret.*|of the user/);

    await dispatch(logOut());
    expect(deletePushToken).toHaveBeenCalled();
    await settle(1100);
    expect(Storage).toMatchObject({
      user: {},
      isLogin: false,
      accessToken: '',
      synchronizing: false,
    });
    expect(fastTexts()).not.toMatch(/secret|of the user/);
    for (const key of await AsyncStore.getAllKeys()) {
      expect(await AsyncStore.getItem(key)).not.toContain('of the user');
    }
    expect(document.body.textContent).not.toContain('a message to the user');
    expect(leave).toHaveBeenCalledWith('user.42');
    expect(host.dismissModal).toHaveBeenCalledWith('component-1');
    expect(host.setRoot).toHaveBeenCalledWith(expect.objectContaining({id: 'StackLogin'}));
  },
);

it.each([
  ['google', 1, 0],
  ['facebook', 0, 1],
  ['phone_otp', 0, 0],
] as const)('ends the session at the provider of a %s account', async (authType, ...calls) => {
  const revokeAccess = jest.spyOn(google, 'revokeAccess').mockReset().mockResolvedValue();
  const leaveFacebook = jest.spyOn(facebook, 'logOut').mockReset().mockResolvedValue();
  Storage.CentralStore = initializeStore();
  Storage.user = {id: 42, authType};
  await Storage.CentralStore.dispatch(logOut());
  expect([revokeAccess.mock.calls.length, leaveFacebook.mock.calls.length]).toEqual(calls);
});

it('takes away what is stored of her before it waits for anything', async () => {
  const key = 'searchHistoryData';
  await AsyncStore.setItem(key, 'searches of the user');
  let stored: unknown;
  jest.mocked(deletePushToken).mockImplementation(async () => {
    stored = await AsyncStore.getItem(key);
  });
  await initializeStore().dispatch(logOut());
  expect(stored).toBeNull();
});

it('frees a worker that began to wait while the session ended', async () => {
  const {dispatch} = initializeStore();
  const submit = () => dispatch(submitPracticeAction.request({practiceId: 5, mark: 100}));
  jest.mocked(request).mockReturnValue(new Promise(() => {}));
  jest.mocked(deletePushToken).mockImplementation(async () => void submit());
  await dispatch(logOut());
  submit();
  expect(request).toHaveBeenCalledTimes(2);
});
