import {expo as application} from '../../../app.json';
import type {DeviceInfo, PlatformName} from './types';

export type {DeviceInfo} from './types';

// Where the application tells only two platforms apart, a browser is treated as Android.
export const platformName: PlatformName = 'web';
export const isIOS: boolean = false;
export const isAndroid: boolean = true;

type NamePatterns = [name: string, pattern: RegExp][];

const SYSTEMS: NamePatterns = [
  ['Android', /Android ?([\d.]*)/],
  ['iOS', /(?:iPhone|iPad).*? OS ([\d_]*)/],
  ['Windows', /Windows NT ([\d.]*)/],
  ['macOS', /Mac OS X ([\d_.]*)/],
  ['Linux', /Linux/],
];

// Most browsers name others too, so the order counts.
const BROWSERS: NamePatterns = [
  ['Edge', /Edg/],
  ['Opera', /OPR/],
  ['Firefox', /Firefox|FxiOS/],
  ['Chrome', /Chrome|CriOS/],
  ['Safari', /Safari/],
];

function recognise(patterns: NamePatterns): {name: string; version: string} {
  for (const [name, pattern] of patterns) {
    const match = pattern.exec(navigator.userAgent);
    if (match) return {name, version: (match[1] ?? '').replaceAll('_', '.')};
  }
  return {name: '', version: ''};
}

export async function readDeviceInfo(): Promise<DeviceInfo> {
  const system = recognise(SYSTEMS);
  const browser = recognise(BROWSERS).name;
  return {
    osName: system.name,
    osVersion: system.version,
    hasNotch: false,
    version: application.version,
    deviceName: browser,
    deviceManufacturer: '',
    deviceId: browser,
    buildNumber: String(application.android.versionCode),
    packageName: application.android.package,
    androidAPILevel: 0,
  };
}

/** Where the application was installed from; empty where the system doesn't tell. */
export const readInstallReferrer = async (): Promise<string> => '';
