import {USER_APP_ID_KEY_STORE} from '@/config/constants/storedKeys';
import {isIOS, readInstallReferrer} from '@/platform/deviceInfo';
import {AsyncStore} from '@/platform/keyValueStore';
import {getPushToken} from '@/platform/pushMessaging';
import {settings} from '@/platform/settings';
import {Storage} from '@/session/Storage';
import type {ApiResponse} from './config';
import {request} from './request';
import {uri} from './uri';

/** Tells the service where to send this device's push messages. Never fails. */
export async function refreshFCMToken(): Promise<void> {
  try {
    const token = await getPushToken();
    Storage.fcmToken = token;
    const installReferrer = await readInstallReferrer();
    const userAppId = await AsyncStore.getItem(USER_APP_ID_KEY_STORE);
    const device = Storage.deviceInfo;
    register({
      device_os: isIOS ? 'ios' : 'android',
      device_manufacturer: device.deviceManufacturer,
      device_id: device.deviceId,
      device_name: device.deviceName,
      token,
      user_app_id: userAppId ?? 0,
      appver: device.version,
      buildNumber: device.buildNumber,
      osver: device.osVersion,
      package: device.packageName,
      firebase_project: settings.pushProject,
      installReferrer,
    });
  } catch {
    // Without a token or its stored id there is nothing to register; the next start tries again.
  }
}

async function register(registration: Record<string, unknown>): Promise<void> {
  try {
    const reply = await request<ApiResponse<{user_app_id?: string | number}>>(
      uri.registerFcmToken(),
      'POST',
      registration,
    );
    const id = reply.data?.user_app_id;
    if (reply.status === 1 && id) await AsyncStore.setItem(USER_APP_ID_KEY_STORE, String(id));
  } catch {
    // The id of the last successful registration stays.
  }
}
