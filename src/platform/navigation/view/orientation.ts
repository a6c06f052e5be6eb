import {lockAsync, OrientationLock} from 'expo-screen-orientation';
import {useEffect} from 'react';
import type {ViewStyle} from 'react-native';
import type {ScreenOptions} from '../types';

type Orientation = NonNullable<ScreenOptions['layout']>['orientation'];

/** Turns the device's picture the way the screen in front wants it, also after one that turned it. */
export function useOrientation(orientation: Orientation, frontKey?: string) {
  const wanted = orientation?.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each screen that comes to the front turns it anew
  useEffect(() => {
    const lock = {
      portrait: OrientationLock.PORTRAIT_UP,
      landscape: OrientationLock.LANDSCAPE,
    }[wanted ?? ''];
    lockAsync(lock ?? OrientationLock.DEFAULT).catch(() => {});
  }, [wanted, frontKey]);
}

export const turnedStyle = (_orientation: Orientation): ViewStyle | undefined => undefined;
