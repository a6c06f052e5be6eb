import {
  addOrientationChangeListener,
  Orientation as DeviceOrientation,
  lockAsync,
  OrientationLock,
} from 'expo-screen-orientation';
import type {Orientation, OrientationService} from './types';

export type {Orientation} from './types';

const names: Partial<Record<DeviceOrientation, Orientation>> = {
  [DeviceOrientation.PORTRAIT_UP]: 'PORTRAIT',
  [DeviceOrientation.PORTRAIT_DOWN]: 'PORTRAIT-UPSIDEDOWN',
  [DeviceOrientation.LANDSCAPE_LEFT]: 'LANDSCAPE-LEFT',
  [DeviceOrientation.LANDSCAPE_RIGHT]: 'LANDSCAPE-RIGHT',
};

const lock = (orientation: OrientationLock) => {
  lockAsync(orientation).catch(() => {});
};

export const orientation: OrientationService = {
  lockToPortrait: () => lock(OrientationLock.PORTRAIT_UP),
  lockToLandscapeLeft: () => lock(OrientationLock.LANDSCAPE_LEFT),
  onTurned(listener) {
    const subscription = addOrientationChangeListener(({orientationInfo}) => {
      const name = names[orientationInfo.orientation];
      if (name) listener(name);
    });
    return () => subscription.remove();
  },
};
