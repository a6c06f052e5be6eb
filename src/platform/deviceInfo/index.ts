import * as Application from 'expo-application';
import * as Device from 'expo-device';
import {Platform} from 'react-native';
import {initialWindowMetrics} from 'react-native-safe-area-context';
import type {DeviceInfo, PlatformName} from './types';

export type {DeviceInfo} from './types';

export const platformName = Platform.OS as PlatformName;
export const isIOS = platformName === 'ios';
export const isAndroid = !isIOS;

// A status bar without a notch below it is 20 points high on iOS and 24 on Android.
const PLAIN_STATUS_BAR = isIOS ? 20 : 24;

export async function readDeviceInfo(): Promise<DeviceInfo> {
  return {
    osName: Device.osName ?? '',
    osVersion: Device.osVersion ?? '',
    hasNotch: Math.floor(initialWindowMetrics?.insets.top ?? 0) > PLAIN_STATUS_BAR,
    version: Application.nativeApplicationVersion ?? '',
    deviceName: Device.deviceName ?? '',
    deviceManufacturer: Device.manufacturer ?? '',
    deviceId: Device.modelId ?? Device.modelName ?? '',
    buildNumber: Application.nativeBuildVersion ?? '',
    packageName: Application.applicationId ?? '',
    androidAPILevel: Device.platformApiLevel ?? 0,
  };
}

/** Where the application was installed from; empty where the system doesn't tell. */
export async function readInstallReferrer(): Promise<string> {
  if (isIOS) return '';
  return Application.getInstallReferrerAsync().catch(() => '');
}
