export type DeviceInfo = {
  osName: string;
  osVersion: string;
  hasNotch: boolean;
  /** Version name of the application. */
  version: string;
  deviceName: string;
  deviceManufacturer: string;
  /** Identifier of the device's model, not of the single device. */
  deviceId: string;
  buildNumber: string;
  packageName: string;
  androidAPILevel: number;
};

export type PlatformName = 'android' | 'ios' | 'web';
