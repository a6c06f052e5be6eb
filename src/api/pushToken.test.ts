import {AsyncStore} from '@/platform/keyValueStore';
import {getPushToken} from '@/platform/pushMessaging';
import {Storage} from '@/session/Storage';
import {refreshFCMToken} from './pushToken';
import {request} from './request';

jest.mock('@/platform/pushMessaging', () => ({getPushToken: jest.fn()}));
jest.mock('./request', () => ({request: jest.fn()}));

const send = jest.mocked(request);
const stored = () => AsyncStore.getItem('USER_APP_ID');
const register = async () => {
  await refreshFCMToken();
  await new Promise(resolve => setTimeout(resolve));
};

beforeEach(async () => {
  send.mockReset();
  jest.mocked(getPushToken).mockResolvedValue('device-token');
  await AsyncStore.removeItem('USER_APP_ID');
});

it('registers a new device as 0, and from then on under the id that it was given', async () => {
  Storage.deviceInfo = {deviceId: 'SM-A105F', version: '1.2.0'};
  send.mockResolvedValue({status: 1, data: {user_app_id: 31}});
  await register();
  expect(Storage.fcmToken).toBe('device-token');
  expect(send.mock.calls[0]?.[2]).toMatchObject({
    device_os: 'android',
    device_id: 'SM-A105F',
    appver: '1.2.0',
    token: 'device-token',
    user_app_id: 0,
    installReferrer: '',
  });

  send.mockResolvedValue({status: 0, data: {user_app_id: 99}});
  await register();
  expect(send.mock.calls[1]?.[2]).toMatchObject({user_app_id: '31'});
  expect(await stored()).toBe('31');
});

it('fails quietly', async () => {
  send.mockRejectedValue(undefined);
  await register();
  expect(await stored()).toBeNull();

  send.mockClear();
  jest.mocked(getPushToken).mockRejectedValue(new Error('no push service'));
  await register();
  expect(send).not.toHaveBeenCalled();
});
